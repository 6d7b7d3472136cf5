/*
 * Gives five main routes the navigation_category that analytics events report, keyed by route
 * constant so that a renamed route keeps its category.
 */
import type { AnalyticsConstants } from '@/platform/config/types/constants/analytics';
import { homeRoutes, routes } from '@/platform/constants/routes';

/**
 * The doubled key is intended: the outer object is spread into platformConstants, where only the
 * inner analytics remains as a name.
 */
export const analytics = {
  analytics: {
    analyticsNavStaticData: {
      [homeRoutes.HOME]: { navigation_category: 'Home' },
      [routes.BRANDS]: { navigation_category: 'Brands' },
      [homeRoutes.LESSONS_LANDING]: { navigation_category: 'Lessons' },
      [homeRoutes.PRODUCTS]: { navigation_category: 'Products' },
      [routes.MORE]: { navigation_category: 'More' },
    },
    'analytics-hocs': { sendSortChangedEvent: true, backButtonEventName: 'back_button' },
    blankScreenParams: {},
  },
} satisfies AnalyticsConstants;
