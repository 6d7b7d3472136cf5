import { PageType } from '@/platform/api/generated/schema';
import { platformConfigStore } from '@/platform/config/store';
import type { AnalyticsParams } from '@/platform/config/types/analytics';
import { PERIOD_OPTIONS, type PeriodOption } from '@/platform/constants/filters';
import { EmptyValue_AE } from '@/platform/constants/limits';
import { allRoutes, productsRoutes, routes } from '@/platform/constants/routes';
import { useTranslations } from '@/platform/translations/useTranslations';
import { DATE_FORMAT, formatDate } from '@/platform/utils/dates/format';
import { analyticsStaticData } from './catalogue';
import { useCurrentScreen, useScreenBaseParams } from './screenParams';
import { sendAnalyticsEvent } from './sender';

type FilterRouteParams = { previousRoute?: string; pageType?: string };
type Period = { dateMin?: string | null; dateMax?: string | null };

/** The listings that share one route, by the page type that tells them apart */
const collectionListings: Partial<Record<string, string>> = {
  [PageType.VideoListing]: allRoutes.VIDEOS_LIST,
  [PageType.ResourceListing]: allRoutes.RESOURCES_LISTING,
  [PageType.LessonListing]: allRoutes.LESSONS_LIST,
  [PageType.ProductListing]: productsRoutes.PRODUCTS,
};

const topFilters = 'pages.lessonsLanding.sections.topFilters.card.filter';

function formatPeriod({ dateMin, dateMax }: Period, option: PeriodOption): string {
  const dates = option === PERIOD_OPTIONS.DAY ? [dateMin] : [dateMin, dateMax];
  return (
    dates
      .filter((date) => !!date)
      .map((date) => formatDate(date, DATE_FORMAT))
      .join(' — ') || EmptyValue_AE
  );
}

export function useAnalyticsFilterEvents() {
  const { getEventParams } = useScreenBaseParams();
  const { sourceF } = useTranslations();
  const { route } = useCurrentScreen();

  /** Gives what the catalogue knows of the listing that opened the filter screen. */
  function getFilteredListing() {
    const { previousRoute = '', pageType = '' } = (route?.params ?? {}) as FilterRouteParams;
    const listing = previousRoute === routes.COLLECTION_LISTING ? collectionListings[pageType] : previousRoute;
    return analyticsStaticData[listing ?? '']?.screenParams;
  }

  return {
    sendAE_FilterCleared: (params?: AnalyticsParams) => sendAnalyticsEvent('filter_cleared', { ...getEventParams(), ...params }),

    sendAE_FilterButtonUsed: (params: AnalyticsParams) =>
      sendAnalyticsEvent('filter_button', {
        ...getEventParams(),
        ...params,
        screen_subtype: params.screen_subtype || EmptyValue_AE,
        filter_button: params.filter_button || EmptyValue_AE,
      }),

    sendAE_FilterUsed(filters: AnalyticsParams) {
      const listing = getFilteredListing();
      return sendAnalyticsEvent('filter_used', {
        ...getEventParams(),
        ...filters,
        screen_subtype: filters.screen_subtype || EmptyValue_AE,
        screen_type: listing?.screen_type || EmptyValue_AE,
        content_category: listing?.content_category || EmptyValue_AE,
      });
    },

    sendAE_SortTypeChanged: (titleKey?: string | null) =>
      sendAnalyticsEvent('sort_changed', { ...getEventParams(), sort_type: sourceF(titleKey) || EmptyValue_AE }),

    sendAE_LiveEventDateSortChanged: (period: Period, option: PeriodOption) =>
      sendAnalyticsEvent('sort_datelive', { sort_type: sourceF(option), sort_period: formatPeriod(period, option) }),

    sendAE_LessonsSortChanged(params: AnalyticsParams) {
      const anyType = `${topFilters}.about.default${platformConfigStore.applicationType.isMonobrand ? '.mono' : ''}` as const;
      return sendAnalyticsEvent('sort_lessons', {
        ...params,
        sort_type: params.sort_type || sourceF(anyType),
        sort_brand: params.sort_brand || sourceF(`${topFilters}.from.default`),
      });
    },
  };
}
