import { getSimulatedAnswer } from './biometrics.web';
import type { Credentials, Keychain } from './keychain';
import { secureStore } from './secureStore';

const simulated = { sharedPreferencesName: 'simulatedKeychain', keychainService: 'simulatedKeychain' };

/** A browser has no keychain: credentials are kept only where a journey plays a sensor in front of them. */
export const keychain: Keychain = {
  setCredentials: async (service, credentials) => {
    if (getSimulatedAnswer()) await secureStore.setItem(service, JSON.stringify(credentials), simulated);
  },
  getCredentials: async (service) => {
    const text = getSimulatedAnswer() && (await secureStore.getItem(service, simulated));
    return text ? (JSON.parse(text) as Credentials) : undefined;
  },
  resetCredentials: async (service) => {
    if (getSimulatedAnswer()) await secureStore.removeItem(service, simulated);
  },
};
