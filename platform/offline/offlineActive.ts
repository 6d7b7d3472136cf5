/*
 * Holds the wish for offline copies in a reactive variable that components follow, and changes it
 * in a fixed order: device settings, then the variable, then the listeners.
 */
import { makeVar } from '@apollo/client';
import { useReactiveVar } from '@apollo/client/react';
import { setDeviceSettings } from '@/platform/storage/secureStorage';
import { offlineListener } from './listeners';

/** Whether the user wants copies on this device; nothing until the settings are read */
export const isOfflineActiveVar = makeVar<boolean | undefined>(undefined);

export const useIsOfflineActive = (): boolean | undefined => useReactiveVar(isOfflineActiveVar);

export const setOfflineActive = (isActive: boolean): void => void isOfflineActiveVar(isActive);

export async function turnOn(): Promise<void> {
  // A failed write rejects here, so the variable and the listeners keep to what is stored.
  await setDeviceSettings({ isOfflineActive: true });
  setOfflineActive(true);
  offlineListener.notifyOfflineTurnOn();
}

export async function turnOff(): Promise<void> {
  await setDeviceSettings({ isOfflineActive: false });
  setOfflineActive(false);
  offlineListener.notifyOfflineTurnOff();
}
