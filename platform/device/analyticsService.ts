import { getAnalytics } from '@react-native-firebase/analytics';
import { getApps } from '@react-native-firebase/app';

/** Nothing in a build that has no analytics account */
const service = () => (getApps().length ? getAnalytics() : undefined);

export type EventValue = string | number;

export const analyticsService = {
  logEvent: async (name: string, params: Record<string, EventValue>): Promise<void> => service()?.logEvent(name, params),
  setUserId: async (id: string): Promise<void> => service()?.setUserId(id),
  setUserProperties: async (properties: Record<string, string>): Promise<void> => service()?.setUserProperties(properties),
  /** Forgets the user and what was collected of them on this device. */
  reset: async (): Promise<void> => service()?.resetAnalyticsData(),
};
