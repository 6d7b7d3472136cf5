import { getApps } from '@react-native-firebase/app';
import {
  getCrashlytics,
  deleteUnsentReports,
  log,
  recordError,
  setAttributes,
  setCrashlyticsCollectionEnabled,
  setUserId,
} from '@react-native-firebase/crashlytics';

/** Nothing in a build that has no account for crash reports */
const service = () => (getApps().length ? getCrashlytics() : undefined);

export const crashService = {
  async start(): Promise<void> {
    const crashlytics = service();
    if (crashlytics) await setCrashlyticsCollectionEnabled(crashlytics, true);
  },
  log(line: string): void {
    const crashlytics = service();
    if (crashlytics) log(crashlytics, line);
  },
  /** For what the app has caught, which the service doesn't hear by itself. */
  report(error: Error): void {
    const crashlytics = service();
    if (crashlytics) recordError(crashlytics, error);
  },
  async setUserId(id: string): Promise<void> {
    const crashlytics = service();
    if (crashlytics) await setUserId(crashlytics, id);
  },
  async setAttributes(attributes: Record<string, string>): Promise<void> {
    const crashlytics = service();
    if (crashlytics) await setAttributes(crashlytics, attributes);
  },
  async deleteUnsentReports(): Promise<void> {
    const crashlytics = service();
    if (crashlytics) await deleteUnsentReports(crashlytics);
  },
};
