type Params = Record<string, string | number>;

/** Something reported to the analytics: events by their own name, and what became known of the user and to the crash reports */
type AnalyticsLogEntry = { kind: 'event' | 'user' | 'crashReports'; name: string; params: Params };

declare global {
  /** Everything reported since the page was opened or somebody signed out, in order; only in the browser */
  var analyticsLog: AnalyticsLogEntry[] | undefined;
}

export function writeToAnalyticsLog(kind: AnalyticsLogEntry['kind'], name: string, params: Params = {}): void {
  (globalThis.analyticsLog ??= []).push({ kind, name, params: { ...params } });
}

export const clearAnalyticsLog = (): void => void (globalThis.analyticsLog = []);
