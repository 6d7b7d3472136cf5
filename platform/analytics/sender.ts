import { platformConfigStore } from '@/platform/config/store';
import type { AnalyticsParams } from '@/platform/config/types/analytics';
import { EmptyValue_AE } from '@/platform/constants/limits';
import { analyticsService, type EventValue } from '@/platform/device/analyticsService';
import { sessionStorage } from '@/platform/storage/sessionStorage';
import { printProperties } from './printProperties';

let nextStep = 1;

const isEnabled = () => platformConfigStore.featureToggle.isAnalyticEnabled;

const isPresent = (entry: [string, EventValue | null | undefined]): entry is [string, EventValue] => entry[1] != null;

/** Every event leaves the app here. The promise is for those who must know that the service has taken it. */
export function sendAnalyticsEvent(name: string, params: AnalyticsParams = {}, withoutStepNumber = false): Promise<void> {
  // The menu is known only to the build's parameter builders.
  const { menu_type: _, ...own } = params;
  const event = {
    ...Object.fromEntries(Object.entries(own).filter(isPresent)),
    session_id: sessionStorage.getItem('sessionID') || EmptyValue_AE,
    ...(withoutStepNumber ? undefined : { step_number: nextStep++ }),
  };
  if (!isEnabled()) {
    console.debug(name, JSON.stringify(event, null, 2));
    return Promise.resolve();
  }
  const sending = analyticsService.logEvent(name, event);
  // Hardly anyone waits for an event, and one that is lost unseen is no crash.
  sending.catch((error: unknown) => console.warn('An analytics event is lost', name, error));
  return sending;
}

export async function setAnalyticsProperties(userId: string, properties: Record<string, string>): Promise<void> {
  if (!isEnabled()) return printProperties(properties);
  await analyticsService.setUserId(userId);
  await analyticsService.setUserProperties(properties);
}

export const clearAnalyticsProperties = (): Promise<void> => analyticsService.reset();
