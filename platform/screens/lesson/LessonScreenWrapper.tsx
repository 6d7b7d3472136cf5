import { type RouteProp, useRoute } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { getEventCollection } from '@/platform/analytics/contentValues';
import { DetailsAnalytics } from '@/platform/analytics/DetailsAnalytics';
import { getBlankScreenParams } from '@/platform/analytics/screenParams';
import { splitEventValues } from '@/platform/analytics/valueRules';
import { withError } from '@/platform/components/errors/ErrorBoundary';
import { ScrollPage } from '@/platform/components/page/ScrollPage';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import type { AllRoutes } from '@/platform/constants/routeParams';
import type { commonDetailsRoutes } from '@/platform/constants/routes';
import { FloatingHeaderAction } from './FloatingHeaderAction';
import { LaunchRefusal } from './LaunchRefusal';
import { type Lesson, LessonContext } from './LessonContext';
import { useLesson } from './useLesson';

const getLessonScreenParams = ({ sourceName, bundle, categories, brand, collection }: Lesson) => ({
  screen_title: sourceName ?? undefined,
  screen_type: bundle ?? undefined,
  ...(categories &&
    splitEventValues(
      'screen_subtype',
      categories.map((category) => category.sourceName),
    )),
  ...('screen_collection' in getBlankScreenParams() && getEventCollection('screen_collection', { collection })),
  ...(!platformConfigStore.applicationType.isMonobrand && { content_brand: brand?.name ?? undefined }),
});

/** The frame of a lesson's page: the button in its header and those inside launch the same lesson. */
export const LessonScreenWrapper = withError(function LessonFrame({ children }: { children: ReactNode }) {
  const { params } = useRoute<RouteProp<AllRoutes, typeof commonDetailsRoutes.LESSON_DETAILS>>();
  const { context, load, refetch, refusal } = useLesson(params);
  const lesson = context?.lesson;
  return (
    <LessonContext value={context}>
      <ScrollPage
        headerType="lesson-details-header"
        headerContent={lesson ?? { id: params.lessonId, bundle: params.bundle }}
        headerThemeType="primary"
        headerBackButton
        headerAction={lesson && <FloatingHeaderAction testID="lesson-details-floating" />}
        screenBackgroundColor={colors.primaryWhite}
        enableRefresh
        onInit={load}
        onRefresh={refetch}
        testID="lesson-details"
      >
        {lesson && (
          <DetailsAnalytics
            screenParams={getLessonScreenParams(lesson)}
            isKnown={Boolean(lesson.sourceName && lesson.bundle && lesson.brand?.name)}
          >
            {children}
          </DetailsAnalytics>
        )}
      </ScrollPage>
      <LaunchRefusal {...refusal} onRefresh={refetch} />
    </LessonContext>
  );
});
