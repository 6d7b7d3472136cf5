import { writeToAnalyticsLog } from './analyticsLog';
import type { crashService as Service } from './crashService';

/** A browser reports no crashes; what the reports would tell stands in the page's own log. */
export const crashService: typeof Service = {
  start: async () => undefined,
  log: (line) => writeToAnalyticsLog('crashReports', 'line', { line }),
  setUserId: async (id) => writeToAnalyticsLog('crashReports', 'userId', { id }),
  setAttributes: async (attributes) => writeToAnalyticsLog('crashReports', 'attributes', attributes),
  deleteUnsentReports: async () => writeToAnalyticsLog('crashReports', 'deleteUnsent'),
};
