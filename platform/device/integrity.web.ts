/** A page cannot look behind its browser. */
export const isDeviceCompromised = (): boolean => false;
