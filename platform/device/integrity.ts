import JailMonkey from 'jail-monkey';

/** Whether the system's own protection is broken, as on a rooted phone */
export const isDeviceCompromised = (): boolean => JailMonkey.isJailBroken();
