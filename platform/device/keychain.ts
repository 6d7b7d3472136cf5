import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';

export type Credentials = { username: string; password: string };

/** One pair of credentials for each service. Who may read them is for the caller to ask. */
export type Keychain = {
  /** Stores the credentials, and says whether the device keeps them. */
  setCredentials: (service: string, credentials: Credentials) => Promise<boolean>;
  getCredentials: (service: string) => Promise<Credentials | undefined>;
  resetCredentials: (service: string) => Promise<void>;
};

export const keychain: Keychain = {
  setCredentials: async (service, { username, password }) => {
    await setItemAsync(service, JSON.stringify({ username, password }));
    return true;
  },
  getCredentials: async (service) => {
    const text = await getItemAsync(service);
    return text ? (JSON.parse(text) as Credentials) : undefined;
  },
  resetCredentials: (service) => deleteItemAsync(service),
};
