import { useRef } from 'react';
import { platformConfigStore } from '@/platform/config/store';
import type { AnalyticsParams, ScreenAnalyticsParams } from '@/platform/config/types/analytics';
import { useFocusedScreen } from '@/platform/utils/screenFocus';
import { useAnalyticsContext } from './AnalyticsContext';
import { useEnabled, useReturnToScreen } from './moments';
import { getBlankScreenParams, useScreenBaseParams } from './screenParams';
import { sendAnalyticsEvent } from './sender';

type Options = { routeName?: string };

/** The screen reported last, which the next one names as its predecessor */
let previousScreenRecord: AnalyticsParams | undefined;

function describePrevious(screen: ScreenAnalyticsParams): AnalyticsParams {
  const blank = getBlankScreenParams();
  const subtypes = Object.entries(screen).filter(([name]) => name.startsWith('screen_subtype'));
  return {
    previous_screen_id: screen.screen_id || blank.screen_id,
    previous_screen_title: screen.screen_title || blank.screen_title,
    previous_screen_type: screen.screen_type || blank.screen_type,
    previous_screen_subtype: blank.screen_subtype,
    ...Object.fromEntries(subtypes.map(([name, value]) => [`previous_${name}`, value])),
    ...(!platformConfigStore.applicationType.isMonobrand && { previous_content_brand: screen.content_brand || blank.content_brand }),
    previous_content_language: screen.content_language || blank.content_language,
    previous_content_category: screen.content_category || blank.content_category,
  };
}

function getPreviousScreen(): AnalyticsParams {
  if (previousScreenRecord) return previousScreenRecord;
  const { previous_content_brand: _, ...unknown } = describePrevious({});
  return unknown;
}

/** Gives the function that reports the screen now. */
export function useScreenViewSender(params?: AnalyticsParams, options?: Options) {
  const { getEventParams } = useScreenBaseParams(options?.routeName);
  return () => {
    const screen = getEventParams({ ...getPreviousScreen(), ...params });
    previousScreenRecord = describePrevious(screen);
    void sendAnalyticsEvent('screen_viewed', screen);
  };
}

/** Reports the screen each time that it comes to the front. */
export function useFocusedAE_ScreenViewed(params?: AnalyticsParams, enabled = true, options?: Options): void {
  const send = useScreenViewSender(params, options);
  useFocusedScreen(() => {
    if (enabled) send();
  });
}

/** Reports the screen each time that the flag turns on. */
export function useEffectAE_ScreenViewed(params?: AnalyticsParams, enabled = true, options?: Options): void {
  useEnabled(enabled, useScreenViewSender(params, options));
}

/** Reports the screen once it is ready, and each time that the user comes back to it. */
export function useAE_ScreenViewed(params?: AnalyticsParams, enabled = true, options?: Options): void {
  const send = useScreenViewSender(params, options);
  useEnabled(enabled, send);
  useReturnToScreen(() => {
    if (enabled) send();
  });
}

/** As above, but however often the data are loaded again they count once, and a return from the filters doesn't count. */
export function useAE_ScreenViewedListing(params?: AnalyticsParams, enabled = true, options?: Options): void {
  const send = useScreenViewSender(params, options);
  const { ignoreNextScreenView, setIgnoreNextScreenView } = useAnalyticsContext().innerState;
  const isReported = useRef(false);
  useEnabled(enabled, () => {
    if (!isReported.current) send();
    isReported.current = true;
  });
  useReturnToScreen(() => {
    if (enabled && !ignoreNextScreenView.current) send();
  });
  useFocusedScreen(() => setIgnoreNextScreenView(false));
}

export function useAE_PostDetailsViewed(params?: AnalyticsParams, enabled = true): void {
  useEnabled(enabled, () => void sendAnalyticsEvent('social_view', { ...getPreviousScreen(), ...params }));
}
