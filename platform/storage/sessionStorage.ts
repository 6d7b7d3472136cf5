import { EventSource } from '@/platform/utils/EventSource';
import type { AuthTokens, BrandSettings } from './types';

type Values = {
  /** Id of the login whose session this is */
  login: string;
  /** Tokens of the session; an empty record after a login whose user failed to load */
  tokens: AuthTokens | Record<string, never>;
  email: string;
  language: string;
  isPublicDevice: boolean;
  /** Whether the session must end with the app: the device is shared, or the user is signing out */
  isUnstored: boolean;
  /** Whether the device has had no room for the session so far */
  hasNoRoom: boolean;
  /** Time of the user's last visit, "0" on the first */
  lastAccess: string;
  /** Id of the user's region */
  location: string;
  userData: { id?: string | null; roles?: readonly string[] | null };
  /** Whether the user signed in by hand during this process */
  shouldCheckUserSettings: boolean;
  brandSettings: BrandSettings;
  bffFeatureToggles: Record<string, unknown>;
  sessionID: string;
  /** Time at which the social feed came into view, in milliseconds, as text */
  socialTimeSpend: string;
};
export type SessionState = { readonly [Key in keyof Values]?: Values[Key] | null };

let state: SessionState = {};
const changes = new EventSource();

function replace(next: SessionState) {
  state = next;
  changes.notify();
}

/** Values of the running process. Import it: the browser has a global of the same name. */
export const sessionStorage = {
  getItem: <Key extends keyof SessionState>(key: Key): SessionState[Key] => state[key],
  setItem: <Key extends keyof SessionState>(key: Key, value: SessionState[Key]): void => replace({ ...state, [key]: value }),
  removeItem: (key: string): void => replace(Object.fromEntries(Object.entries(state).filter(([name]) => name !== key))),
};

export const getSessionState = (): SessionState => state;

export const subscribeToSession = (listener: () => void): (() => void) => changes.add(listener);
