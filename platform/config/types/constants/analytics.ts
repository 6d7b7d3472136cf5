import type { RouteName } from '@/platform/constants/routes';

export type AnalyticsConstants = {
  analytics: {
    /** Routes that start a navigation step, and the category each stands for */
    analyticsNavStaticData: Partial<Record<RouteName, { navigation_category: string }>>;
    'analytics-hocs': { sendSortChangedEvent: boolean; backButtonEventName: 'back_button' | 'app_navigation' };
    /** Parameters reported for a screen that has none of its own */
    blankScreenParams: Record<string, string>;
    exploreAllAnalyticsEnabled?: boolean;
    trapdoorsAnalyticsEnabled?: boolean;
    linksAnalyticsEnabled?: boolean;
  };
};
