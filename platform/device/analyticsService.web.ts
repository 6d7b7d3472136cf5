import { clearAnalyticsLog, writeToAnalyticsLog } from './analyticsLog';
import type { analyticsService as Service } from './analyticsService';

/** In the browser everything goes to the page's own log. */
export const analyticsService: typeof Service = {
  logEvent: async (name, params) => writeToAnalyticsLog('event', name, params),
  setUserId: async (id) => writeToAnalyticsLog('user', 'id', { id }),
  setUserProperties: async (properties) => writeToAnalyticsLog('user', 'properties', properties),
  reset: async () => clearAnalyticsLog(),
};
