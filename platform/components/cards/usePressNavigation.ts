import { useApolloClient } from '@apollo/client/react';
import { type NavigationProp, type ParamListBase, useNavigation, useRoute } from '@react-navigation/native';
import { useAnalyticsContext } from '@/platform/analytics/AnalyticsContext';
import { useAnalyticsScreenType } from '@/platform/analytics/screenParams';
import { useOpenVideoLazy } from '@/platform/components/video/useOpenVideo';
import type { Page } from '@/platform/constants/routeParams';
import { commonDetailsRoutes, moreRoutes, type RouteName, routes } from '@/platform/constants/routes';
import { mapBundleForTracker } from '@/platform/content/bundles';
import { getItemPage } from '@/platform/navigation/itemPages';
import { pushPage } from '@/platform/navigation/openPage';
import { getUnitResource } from '@/platform/offline/getUnitResource';
import type { CardItem } from './cardItem';
import { rememberPressedItem } from './pressedItem';
import { usePressAnalytics } from './usePressAnalytics';

export type PressableItem = { data: CardItem; screenType?: string; onPress?: (id: string) => void };

type Navigation = NavigationProp<ParamListBase>;

let latestPress = 0;

/** Tells whether the user still waits for what this press is to open: they have neither left the screen nor pressed anything else. */
function startWaiting(navigation: Navigation) {
  const press = ++latestPress;
  let hasLeft = false;
  const stopListening = navigation.addListener('blur', () => {
    hasLeft = true;
  });
  return () => {
    stopListening();
    return !hasLeft && press === latestPress;
  };
}

/** Opens the page of an item, or the document or video behind an item without a page. */
export function usePressNavigation({ data, screenType, onPress }: PressableItem): () => Promise<void> {
  const navigation = useNavigation<Navigation>();
  const route = useRoute();
  const client = useApolloClient();
  const { screenParams } = useAnalyticsContext();
  const openVideo = useOpenVideoLazy(screenParams, useAnalyticsScreenType());
  const report = usePressAnalytics(data);
  const reportSoon = (route: RouteName) => void setTimeout(() => report(route));

  const push = (page: Page, reportedRoute: RouteName = page.route) => {
    if (pushPage(navigation, page)) reportSoon(reportedRoute);
  };

  /** Whether there was something to open */
  async function openUnit(): Promise<boolean> {
    const isAwaited = startWaiting(navigation);
    const unit = await getUnitResource(data.id, data.bundle, client).catch(() => undefined);
    if (!isAwaited()) return true;
    if (!unit) return false;
    const { document, video, brandId, analytics } = unit;
    const trackingParams = { uuid: unit.trackingUuid ?? data.uuid, brands: brandId, platform: analytics.platform };
    if (document) {
      const params = { document, analytics, trackingParams: { ...trackingParams, bundle: 'resource' } };
      push({ route: routes.PDF_SIMPLE_VIEW, params }, commonDetailsRoutes.RESOURCE_DETAILS);
    } else if (video) {
      void openVideo(video, { screenType, trackingParams: { ...trackingParams, bundle: mapBundleForTracker(data.bundle) } });
      reportSoon(routes.VIDEO_PLAYER);
    } else return false;
    onPress?.(data.id);
    return true;
  }

  return async () => {
    if (data.searchExclude && (await openUnit())) return;
    latestPress++;
    const { query } = (route.params ?? {}) as { query?: string };
    const isRetailOperations = route.name === moreRoutes.RETAIL_OPERATIONS;
    const page = getItemPage(data, { brandUUID: data.brand?.uuid, bySearchQuery: query, isRetailOperations });
    rememberPressedItem(data);
    if (page) push(page);
    else console.warn(`Unhandled card bundle: ${data.bundle}`);
    onPress?.(data.id);
  };
}
