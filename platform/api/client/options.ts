import type { ApolloClient } from '@apollo/client';
import type { AuthTokens } from '@/platform/storage/types';

/** A place for texts by key; writes return at once and land in order */
export type TextStorage = {
  getItem: (key: string) => Promise<string | undefined>;
  setItem: (key: string, value: string) => void;
  removeItem: (key: string) => void;
};

/** Whose session the app runs, and whose the device keeps. On a shared device, or once another tab has signed somebody in, they differ. */
export type Owners = { getOwner: () => string | undefined; getStoredOwner: () => Promise<string | undefined> };

export type ClientOptions = Owners & {
  /** Whether this is a development build */
  dev: boolean;
  version: string;
  platform: string;
  /** Full address of the GraphQL endpoint */
  bffUri: string;
  wsUrl: string;
  /** Gives the value of the Authorization header, empty while nobody is signed in. */
  getAccessTokenHeader: () => Promise<string>;
  renewToken: (client: ApolloClient, force: boolean) => Promise<AuthTokens | null | undefined>;
  getLanguage: () => string;
  getEmail: () => string | null | undefined;
  /** Gives the id of the login, which changes with the session. */
  getLogin: () => string;
  /** Called with each answer of the backend and the time when it was asked. */
  onAnswer?: (data: unknown, askedAt: number) => void;
  PersistentStorage: new () => TextStorage;
};
