import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';

export type Credentials = {
  username: string;
  password: string;
  /** The user whom they sign in, as the session names them */
  owner?: string;
  /** Whether the user wants to sign in by fingerprint; absent until they have chosen */
  isBiometryUsed?: boolean;
};

/** One record of credentials for each service. Who may read it is for the caller to ask. */
export type Keychain = {
  setCredentials: (service: string, credentials: Credentials) => Promise<void>;
  getCredentials: (service: string) => Promise<Credentials | undefined>;
  resetCredentials: (service: string) => Promise<void>;
};

export const keychain: Keychain = {
  setCredentials: (service, credentials) => setItemAsync(service, JSON.stringify(credentials)),
  getCredentials: async (service) => {
    const text = await getItemAsync(service);
    return text ? (JSON.parse(text) as Credentials) : undefined;
  },
  resetCredentials: (service) => deleteItemAsync(service),
};
