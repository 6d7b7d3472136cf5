import type { AnalyticsParams } from '@/platform/config/types/analytics';
import { EmptyValue_AE } from '@/platform/constants/limits';
import { useFocusedScreen } from '@/platform/utils/screenFocus';
import { useEnabled, useReturnToScreen } from './moments';
import { getBlankScreenParams, useScreenBaseParams } from './screenParams';
import { sendAnalyticsEvent } from './sender';

function useSearchResultSender(params?: AnalyticsParams) {
  const { getEventParams } = useScreenBaseParams();
  return () =>
    void sendAnalyticsEvent('search_result', { search_term_was: EmptyValue_AE, ...getBlankScreenParams(), ...getEventParams(params) });
}

/** Reports a page found by searching, each time that the flag turns on. */
export function useEffectAE_SearchResultOpened(params?: AnalyticsParams, enabled = true): void {
  useEnabled(enabled, useSearchResultSender(params));
}

/** Reports a page found by searching, each time that it comes to the front. */
export function useFocusedAE_SearchResultOpened(params?: AnalyticsParams, enabled = true): void {
  const send = useSearchResultSender(params);
  useFocusedScreen(() => {
    if (enabled) send();
  });
}

/** Reports a page found by searching once it is ready, and each time that the user comes back to it. */
export function useAE_SearchResultOpened(params?: AnalyticsParams, enabled = true): void {
  const send = useSearchResultSender(params);
  useEnabled(enabled, send);
  useReturnToScreen(() => {
    if (enabled) send();
  });
}
