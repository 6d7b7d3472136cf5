/*
 * Checks what reaches the analytics and crash report log, and what is only printed while analytics
 * is off. The log and the toggle are set afresh before each test, but the step counter lives in
 * the sender module and keeps counting. The tests therefore depend on their order.
 */
import { setFeatureToggle } from '@/platform/config/store';
import { sessionStorage } from '@/platform/storage/sessionStorage';
import { crashlyitscApi } from './crashReports';
import { clearAnalyticsProperties, sendAnalyticsEvent, setAnalyticsProperties } from './sender';

const switchAnalytics = (isAnalyticEnabled: boolean) => setFeatureToggle({ isAnalyticEnabled } as Parameters<typeof setFeatureToggle>[0]);

beforeEach(() => {
  globalThis.analyticsLog = [];
  switchAnalytics(true);
});

// Expects step 1 for its first event, so no counted event may be sent before it in this file.
test('every event carries the session and a step number that only grows', async () => {
  const debug = jest.spyOn(console, 'debug').mockImplementation();
  // The sender writes its own session and step over 'mine' and 99, and drops the menu type and the
  // undefined value.
  await sendAnalyticsEvent('first', { menu_type: 'More', session_id: 'mine', step_number: 99, label: 'a', unknown: undefined });
  sessionStorage.setItem('sessionID', 'session-7');
  await sendAnalyticsEvent('uncounted', {}, true);
  switchAnalytics(false);
  // Only printed, yet it uses up step 2, so the last event carries 3. The uncounted one used none.
  await sendAnalyticsEvent('printed', { label: 'b' });
  switchAnalytics(true);
  await sendAnalyticsEvent('last', {});

  expect(analyticsLog).toEqual([
    { kind: 'event', name: 'first', params: { label: 'a', session_id: '_empty_', step_number: 1 } },
    { kind: 'event', name: 'uncounted', params: { session_id: 'session-7' } },
    { kind: 'event', name: 'last', params: { session_id: 'session-7', step_number: 3 } },
  ]);
  expect(debug).toHaveBeenCalledWith('printed', expect.stringContaining('  "step_number": 2'));
});

test('the user is known to analytics and crash reports until the logout, and to neither while analytics is off', async () => {
  jest.spyOn(console, 'log').mockImplementation();
  const user = { id: '5', roles: ['manager', 'education'], language: null, isSso: true, city: { id: '3' } };
  await setAnalyticsProperties('5', { user_uid: '5' });
  await crashlyitscApi.onSignIn({ ...user, location: [{ id: '12' }, { id: '34' }] });
  switchAnalytics(false);
  // Neither user '6' nor the second sign-in may show in the log below.
  await setAnalyticsProperties('6', {});
  await crashlyitscApi.onSignIn({ ...user, location: [] });
  crashlyitscApi.onLogOut();

  // Fields that the user lacks become the empty mark, and the ids of several locations are joined,
  // as in '12,34'.
  const attributes = { role: 'manager,education', language: '_empty_', door: '_empty_', retailer: '_empty_', city: '3' };
  expect(analyticsLog).toEqual([
    { kind: 'user', name: 'id', params: { id: '5' } },
    { kind: 'user', name: 'properties', params: { user_uid: '5' } },
    { kind: 'crashReports', name: 'line', params: { line: 'User signed in.' } },
    { kind: 'crashReports', name: 'userId', params: { id: '5' } },
    { kind: 'crashReports', name: 'attributes', params: { ...attributes, location: '12,34', state: '_empty_', isSso: 'sso' } },
  ]);
  // The reset doesn't look at the toggle, so it empties the log even while analytics is off.
  await clearAnalyticsProperties();
  expect(analyticsLog).toEqual([]);
  expect(console.log).toHaveBeenLastCalledWith(
    expect.any(String),
    '[analytics-properties]',
    expect.objectContaining({ location: '_empty_' }),
  );
});
