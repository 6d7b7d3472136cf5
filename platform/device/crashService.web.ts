import { writeToAnalyticsLog } from './analyticsLog';
import type { crashService as Service } from './crashService';

/** A browser tells of crashes only whoever listens in the page. What else the reports would say stands in the page's own log. */
export const crashService: typeof Service = {
  start: async () => undefined,
  log: (line) => writeToAnalyticsLog('crashReports', 'line', { line }),
  report: (error) => reportError(error),
  setUserId: async (id) => writeToAnalyticsLog('crashReports', 'userId', { id }),
  setAttributes: async (attributes) => writeToAnalyticsLog('crashReports', 'attributes', attributes),
  deleteUnsentReports: async () => writeToAnalyticsLog('crashReports', 'deleteUnsent'),
};
