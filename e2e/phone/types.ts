import type { NativeFunctions } from './nativeSources.ts';
import type { Views } from './views.ts';

/** What outlasts the app's process, and what a test wants to know of the phone */
export type PhoneState = {
  stores: Record<string, Record<string, unknown>>;
  keychain: Record<string, string>;
  /** What the person has answered when the app asked for a right */
  permissions: Record<string, boolean>;
  /** How they turn the next ones down */
  refuses?: 'denied' | 'never_ask_again';
  /** Whether nobody puts a finger on the sensor */
  isFingerAway?: boolean;
  /** Whether the camera leaves the app no room, which the test has to end then */
  isMemoryLow?: boolean;
  /** Whether the camera has taken a photo for an app that was not there any more */
  isPhotoTaken?: boolean;
  isSplashHidden?: boolean;
  hasLeft?: boolean;
};
export type PhoneStart = {
  bundle: string;
  natives: NativeFunctions;
  appConfig: object;
  folder: string;
  state: PhoneState;
  launchLink?: string;
};
export type Phone = PhoneStart & {
  views: Views;
  internet: <Value>(name: string, ...args: unknown[]) => Promise<Value>;
  emit: (event: string, data?: unknown) => void;
  report: (problem: unknown) => void;
  leave: () => void;
  /** Who hears how far each download is, by its id */
  downloads: Map<string, (progress: { bytesWritten: number; totalBytes: number }) => void>;
};
