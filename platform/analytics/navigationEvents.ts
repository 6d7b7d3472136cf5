/*
 * Decides which navigation steps become analytics events and describes them by the screen around
 * the calling component. A step goes out from an overlay, from the only screen of a stack with
 * static navigation data, or from anywhere when its action is 'back_button'. The arrival hooks
 * feed the same sender after comparing a return with the back target kept in the navigation
 * context.
 */
import { platformConfigStore } from '@/platform/config/store';
import type { AnalyticsParams } from '@/platform/config/types/analytics';
import { EmptyValue_AE } from '@/platform/constants/limits';
import { NAV_OVERLAYS, type RouteName } from '@/platform/constants/routes';
import { useAnalyticsNavigationContext } from './AnalyticsNavigationContext';
import { useAppearance, useReturnToScreen } from './moments';
import { useCurrentScreen, useScreenBaseParams } from './screenParams';
import { sendAnalyticsEvent } from './sender';

const overlayRoutes: (string | undefined)[] = Object.values(NAV_OVERLAYS);

export function useAnalyticsNavigationEvents() {
  const { getEventParams } = useScreenBaseParams();
  const { navigation, analyticsRoute = '' } = useCurrentScreen();

  // Read at each event, not at render; undefined means that the build doesn't list the route.
  const getNavigationData = () => platformConfigStore.platformConstants.analytics.analyticsNavStaticData[analyticsRoute as RouteName];

  /** Reports steps from the app's main places: the overlays, and the stack roots that the build lists. */
  function sendAE_NavigationUsed(target?: RouteName | null, params?: AnalyticsParams | null, callSite?: AnalyticsParams): Promise<void> {
    const navigationData = getNavigationData();
    const isMainPlace =
      overlayRoutes.includes(analyticsRoute) || (navigationData !== undefined && navigation?.getState().routes.length === 1);
    // Outside the overlays, a screen with another below it in the stack sends only back steps; the
    // rest resolve without an event.
    if (!isMainPlace && params?.navigation_action !== 'back_button') return Promise.resolve();

    const { navigationUsed, navigationUsedStepNumberDisabled } = platformConfigStore.platformAnalytics;
    const event = navigationUsed(params ?? {}, getEventParams(navigationData), analyticsRoute, target, callSite);
    return sendAnalyticsEvent('app_navigation', event, navigationUsedStepNumberDisabled);
  }

  // The subtype is set last, so screen_subtype is the caller's or the empty mark, never the
  // screen's own.
  const sendAE_ClickedBackButton = (params?: AnalyticsParams): Promise<void> =>
    sendAnalyticsEvent('back_button', {
      ...getEventParams(getNavigationData()),
      ...params,
      screen_subtype: params?.screen_subtype || EmptyValue_AE,
    });

  return { sendAE_NavigationUsed, sendAE_ClickedBackButton };
}

/** Gives the function that reports the user's arrival at the screen, at first or again. */
export function useArrivalReport(params?: AnalyticsParams) {
  const { sendAE_NavigationUsed } = useAnalyticsNavigationEvents();
  const { backNavigationTarget, setBackNavigationTarget } = useAnalyticsNavigationContext();
  const { route } = useCurrentScreen();

  return (isReturn: boolean) => {
    const isBackStep = isReturn && route !== undefined && backNavigationTarget.current === route.name;
    void sendAE_NavigationUsed(null, isBackStep ? { ...params, navigation_action: 'back_button' } : params);
    // Has to follow the comparison above, which needs the target as it stood on arrival.
    setBackNavigationTarget();
  };
}

/** Reports that the user has come to the screen, at first and again. */
export function useAE_NavigationUsed1(params?: AnalyticsParams, enabled = true): void {
  // The flag counts at the moment of arrival: turning it on later reports nothing until the next
  // return.
  const report = useArrivalReport(params);
  useAppearance(() => {
    if (enabled) report(false);
  });
  useReturnToScreen(() => {
    if (enabled) report(true);
  });
}
