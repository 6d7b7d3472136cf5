import { type RouteProp, useRoute } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { AnalyticsContextProvider } from '@/platform/analytics/AnalyticsContext';
import { useAE_ScreenViewed } from '@/platform/analytics/screenViews';
import { useAE_SearchResultOpened } from '@/platform/analytics/searchEvents';
import { splitEventValues } from '@/platform/analytics/valueRules';
import { platformConfigStore } from '@/platform/config/store';
import type { AllRoutes } from '@/platform/constants/routeParams';
import type { commonDetailsRoutes } from '@/platform/constants/routes';
import { type Lesson, useLessonContext } from './LessonContext';

export const getLessonScreenParams = ({ sourceName, bundle, categories, brand }: Lesson) => ({
  screen_title: sourceName ?? undefined,
  screen_type: bundle ?? undefined,
  ...(categories &&
    splitEventValues(
      'screen_subtype',
      categories.map((category) => category.sourceName),
    )),
  ...(!platformConfigStore.applicationType.isMonobrand && { content_brand: brand?.name ?? undefined }),
});

/** Around the content of a loaded lesson: reports that it is looked at, and tells the events below where they happen. */
export function LessonScreenWrapper({ children }: { children: ReactNode }) {
  const { bySearchQuery } = useRoute<RouteProp<AllRoutes, typeof commonDetailsRoutes.LESSON_DETAILS>>().params;
  const { lesson } = useLessonContext();
  const screenParams = getLessonScreenParams(lesson);
  const isKnown = Boolean(lesson.sourceName && lesson.bundle && lesson.brand?.name);
  useAE_ScreenViewed(screenParams, isKnown);
  useAE_SearchResultOpened({ ...screenParams, search_term_was: bySearchQuery }, isKnown && Boolean(bySearchQuery));
  return <AnalyticsContextProvider screenParams={screenParams}>{children}</AnalyticsContextProvider>;
}
