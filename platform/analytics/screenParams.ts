/*
 * Builds the description of a screen that analytics events carry. It merges blank defaults, the
 * catalogue entry found by route name, and what the context and the caller know, later sources
 * going first. The route, the open menu and the blanks are looked up when getEventParams is
 * called, so an event describes the screen as it is at that moment. Titles, types and subtypes
 * pass through the formatting rules on the way out.
 */
import { getFocusedRouteNameFromRoute, NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { use } from 'react';
import { platformConfigStore } from '@/platform/config/store';
import type { AnalyticsParams, ScreenAnalyticsParams } from '@/platform/config/types/analytics';
import { EmptyValue_AE } from '@/platform/constants/limits';
import { routes, tabs } from '@/platform/constants/routes';
import { useTranslations } from '@/platform/translations/useTranslations';
import { stringToHash } from '@/platform/utils/text';
import { useAnalyticsContext } from './AnalyticsContext';
import { useAnalyticsNavigationContext } from './AnalyticsNavigationContext';
import { analyticsStaticData } from './catalogue';
import { EVENT_LIVE, EVENT_VIRTUAL } from './eventTypes';
import { formatFieldValue, formatMenuName, formatScreenTitle, formatScreenType } from './valueRules';

/** What stands for everything that a screen does not know about itself */
export const getBlankScreenParams = (): ScreenAnalyticsParams => ({
  screen_id: EmptyValue_AE,
  screen_title: EmptyValue_AE,
  screen_type: EmptyValue_AE,
  screen_subtype: EmptyValue_AE,
  content_brand: EmptyValue_AE,
  content_language: EmptyValue_AE,
  content_category: EmptyValue_AE,
  menu_type: EmptyValue_AE,
  ...platformConfigStore.platformConstants.analytics.blankScreenParams,
});

/** Lays parameters over each other; one without a value hides nothing. */
export const layer = (...layers: (AnalyticsParams | undefined)[]): ScreenAnalyticsParams =>
  Object.assign({}, ...layers.map((params) => Object.fromEntries(Object.entries(params ?? {}).filter(([, value]) => value != null))));

/**
 * Live and virtual event types go out exactly as given; the formatter sees only the others.
 */
const formatGivenType = (type: string) => (type === EVENT_LIVE || type === EVENT_VIRTUAL ? type : formatScreenType(type));

/**
 * The || chains skip empty strings too, while layer skips only null and undefined. Language and
 * menu type come from the caller or the blank, never from the catalogue.
 */
export function prepareScreenBaseParams(
  blank: ScreenAnalyticsParams,
  catalogue: ScreenAnalyticsParams,
  caller: ScreenAnalyticsParams,
): ScreenAnalyticsParams {
  // Title and subtype are left out here and added again once formatted. A long subtype returns as
  // screen_subtype1 and screen_subtype2, and the raw one would otherwise stand beside them.
  const { screen_title: _, screen_subtype: __, ...params } = layer(blank, catalogue, caller);
  const { isMonobrand, isZaqBrand } = platformConfigStore.applicationType;
  // The merge has already copied a brand in, so the key must be deleted, not just left unset.
  if (isMonobrand && !isZaqBrand) delete params.content_brand;
  else params.content_brand = caller.content_brand || catalogue.content_brand || blank.content_brand;
  return {
    ...params,
    content_language: caller.content_language || blank.content_language,
    screen_type: (caller.screen_type && formatGivenType(caller.screen_type)) || catalogue.screen_type || blank.screen_type,
    screen_title: formatScreenTitle(caller.screen_title || catalogue.screen_title || blank.screen_title || EmptyValue_AE),
    ...formatFieldValue(caller.screen_subtype || catalogue.screen_subtype || blank.screen_subtype || EmptyValue_AE, 'screen_subtype'),
    menu_type: caller.menu_type || blank.menu_type,
  };
}

/** The screen around the caller. Dialogs beside the navigators have none, and their events say so. */
export function useCurrentScreen() {
  // Reading the contexts directly gives undefined outside a screen, where useRoute and
  // useNavigation would throw.
  const route = use(NavigationRouteContext);
  const navigation = use(NavigationContext);
  const { routeName } = useAnalyticsContext();
  return { route, navigation, analyticsRoute: routeName || route?.name };
}

/** Describes the screen around the caller to an event. A route name given here goes before all others. */
export function useScreenBaseParams(routeName?: string) {
  const context = useAnalyticsContext();
  const navigationContext = useAnalyticsNavigationContext();
  const { sourceF, locale } = useTranslations();
  const { route, navigation, analyticsRoute } = useCurrentScreen();

  function getAnalyticsRoute() {
    // One route shows several kinds of list, so its pageType decides before any other name: with
    // 'VideoListing' there, a context that says 'Events' is passed over.
    if (route?.name === routes.COLLECTION_LISTING) return (route.params as { pageType?: string } | undefined)?.pageType;
    const name = routeName || analyticsRoute;
    // The dashboard is described by its focused child route, or by its own name while the nested
    // navigator has no state yet.
    return name === routes.DASHBOARD && route ? (getFocusedRouteNameFromRoute(route) ?? name) : name;
  }

  function getMenuType() {
    const { activeTab } = navigationContext;
    // Under the More tab the second route of the stack names the menu. At the stack's root there
    // is none, and the tab itself is used.
    const openedFromMenu = activeTab === tabs.MORE_TAB ? navigation?.getState().routes[1]?.name : undefined;
    const menu = openedFromMenu ?? activeTab;
    return menu && formatMenuName(menu);
  }

  const getEventParams = (extra?: AnalyticsParams): ScreenAnalyticsParams => {
    const blank = getBlankScreenParams();
    const entry = analyticsStaticData[getAnalyticsRoute() ?? ''];
    const screen = entry?.screenParams;
    const title = sourceF(entry?.screenTitleKey) || screen?.screen_title || screen?.screen_type || blank.screen_title;
    // Extra parameters cover those of the context, but the locale and the menu come last and
    // replace what either says: a context with 'fr' still gives 'en' in an English app.
    return prepareScreenBaseParams(
      blank,
      { ...screen, screen_title: title && formatScreenTitle(title) },
      { ...layer(context.screenParams, extra), content_language: locale, menu_type: getMenuType() },
    );
  };
  return { getEventParams };
}

/**
 * Takes the route name as it stands, without looking into shared lists or the dashboard, and
 * returns the type unformatted.
 */
export function useAnalyticsScreenType(): string {
  const { screenParams } = useAnalyticsContext();
  const { analyticsRoute } = useCurrentScreen();
  return screenParams?.screen_type || analyticsStaticData[analyticsRoute ?? '']?.screenParams.screen_type || EmptyValue_AE;
}

export const getScreenID = (name: string): string => `screen-${stringToHash(name)}`;
