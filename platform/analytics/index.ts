export { crashlyitscApi } from './crashReports';
export { clearAnalyticsProperties, sendAnalyticsEvent, setAnalyticsProperties } from './sender';
