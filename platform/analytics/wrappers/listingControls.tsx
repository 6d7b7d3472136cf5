import { type ComponentType, useEffect } from 'react';
import { useAnalyticsContext } from '@/platform/analytics/AnalyticsContext';
import { analyticsStaticData } from '@/platform/analytics/catalogue';
import { useAnalyticsFilterEvents } from '@/platform/analytics/filterEvents';
import { useAppearance, useEnabled, useReturnToScreen } from '@/platform/analytics/moments';
import { useArrivalReport } from '@/platform/analytics/navigationEvents';
import { useCurrentScreen } from '@/platform/analytics/screenParams';
import { useScreenViewSender } from '@/platform/analytics/screenViews';
import { platformConfigStore } from '@/platform/config/store';
import { routes } from '@/platform/constants/routes';
import { useFocusedScreen } from '@/platform/utils/screenFocus';
import { beforeHandler } from './beforeHandler';
import type { NameParams } from './buttons';

type Pressable = { onPress?: () => void };

/** The selected category counts as a screen of its own, whose name every later event of the listing carries. */
export function withCategoryButtonAnalyticsContext<Props extends { isSelected?: boolean }>(Component: ComponentType<Props>) {
  return function CategoryWithAnalytics(props: Props & { analyticsParams?: NameParams }) {
    const { isSelected = false, analyticsParams } = props;
    const name = analyticsParams?.sourceName ?? undefined;
    const { innerState, updateScreenParams } = useAnalyticsContext();
    const sendView = useScreenViewSender({ screen_subtype: name });
    const reportArrival = useArrivalReport({ screen_subtype: name });

    useAppearance(() => {
      if (isSelected && !innerState.ignoreNextScreenView.current) reportArrival(false);
    });
    useEnabled(isSelected, sendView);
    useReturnToScreen(() => {
      if (!isSelected || innerState.ignoreNextScreenView.current) return;
      reportArrival(true);
      sendView();
    });
    useFocusedScreen(() => innerState.setIgnoreNextScreenView(false));
    useEffect(() => {
      if (isSelected) updateScreenParams({ screen_subtype: name });
    }, [isSelected, name, updateScreenParams]);
    return <Component {...props} />;
  };
}

export function withCategoryFilterAnalyticsContext<Props extends Pressable>(Component: ComponentType<Props>) {
  return function CategoryFilterWithAnalytics(props: Props & { analyticsParams?: NameParams; sourceName?: string | null }) {
    const { sendAE_FilterButtonUsed } = useAnalyticsFilterEvents();
    const name = (props.analyticsParams ?? props).sourceName;
    const report = () => sendAE_FilterButtonUsed({ filter_button: name, screen_subtype: name });
    return <Component {...props} onPress={beforeHandler(report, props.onPress)} />;
  };
}

type SortOption = { titleKey?: string | null };

export function withSortButtonAnalyticsContext<Option extends SortOption, Props extends { onPress?: (option: Option) => void }>(
  Component: ComponentType<Props>,
) {
  return function SortButtonWithAnalytics(props: Props) {
    const { sendAE_SortTypeChanged } = useAnalyticsFilterEvents();
    function report({ titleKey }: Option) {
      if (platformConfigStore.platformConstants.analytics['analytics-hocs'].sendSortChangedEvent) void sendAE_SortTypeChanged(titleKey);
    }
    return <Component {...props} onPress={beforeHandler(report, props.onPress)} />;
  };
}

type Collections = { items?: readonly { name?: string | null; active?: boolean | null }[] | null };

export function withClearAllAnalyticsContext<Props extends Pressable>(Component: ComponentType<Props>) {
  return function ClearAllWithAnalytics(props: Props & { collections_AE?: Collections | null }) {
    const { sendAE_FilterCleared } = useAnalyticsFilterEvents();
    const { route } = useCurrentScreen();

    function report() {
      const collection = props.collections_AE?.items?.find(({ active }) => active)?.name;
      const reportsCollection = 'screen_collection' in platformConfigStore.platformConstants.analytics.blankScreenParams;
      const { previousRoute = '' } = (route?.name === routes.FILTER ? (route.params ?? {}) : {}) as { previousRoute?: string };
      const category = analyticsStaticData[previousRoute]?.screenParams.content_category;
      return sendAE_FilterCleared({
        ...(reportsCollection && collection && { screen_collection: collection }),
        ...(category && { content_category: category }),
      });
    }
    return <Component {...props} onPress={beforeHandler(report, props.onPress)} />;
  };
}

/** For buttons that open a screen which is no place of its own: the return from there is no new view of the listing. */
export function withFakeRouteAnalyticsContext<Props extends Pressable>(Component: ComponentType<Props>) {
  return function FakeRouteWithAnalytics(props: Props) {
    const { setIgnoreNextScreenView } = useAnalyticsContext().innerState;
    return <Component {...props} onPress={beforeHandler(() => setIgnoreNextScreenView(true), props.onPress)} />;
  };
}
