/*
 * Puts the lesson page together: it takes the route's params, gets the lesson and its actions from
 * useLesson, and shares them with the sections through context. The scroll page receives the
 * functions for the first load and for a refresh. Until the lesson arrives the context is
 * undefined, and the sections and the header's button are left out, since they can't work without
 * it.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { withError } from '@/platform/components/errors/ErrorBoundary';
import { MarkdownFootnotes } from '@/platform/components/markdown/footnotes/MarkdownFootnotes';
import { ScrollPage } from '@/platform/components/page/ScrollPage';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import type { AllRoutes } from '@/platform/constants/routeParams';
import type { commonDetailsRoutes } from '@/platform/constants/routes';
import { FloatingHeaderAction } from './FloatingHeaderAction';
import { LaunchRefusal } from './LaunchRefusal';
import { LessonComments } from './LessonComments';
import { LessonContext } from './LessonContext';
import { LessonMainContent } from './LessonMainContent';
import { LessonRelatedSection } from './LessonRelatedSection';
import { LessonScreenWrapper } from './LessonScreenWrapper';
import { useLesson } from './useLesson';

/** The page of a course or a learning path */
export function LessonDetails() {
  const { params } = useRoute<RouteProp<AllRoutes, typeof commonDetailsRoutes.LESSON_DETAILS>>();
  // The same refetch serves the pull to refresh and the refusal dialog, so both renew the lesson
  // in the same way.
  const { context, load, refetch, refusal } = useLesson(params);
  // The header is there from the start: before the lesson arrives it gets just the ID and bundle
  // from the route. The refusal dialog stands beside the scroll page, so it doesn't scroll with
  // the content.
  return (
    <LessonContext value={context}>
      <ScrollPage
        headerType="lesson-details-header"
        headerContent={context?.lesson ?? { id: params.lessonId, bundle: params.bundle }}
        headerThemeType="primary"
        headerBackButton
        headerAction={context && <FloatingHeaderAction testID="lesson-details-floating" />}
        screenBackgroundColor={colors.primaryWhite}
        enableRefresh
        onInit={load}
        onRefresh={refetch}
        testID="lesson-details"
      >
        {context && (
          <LessonScreenWrapper>
            <LessonMainContent />
            <LessonRelatedSection />
            {platformConfigStore.featureToggle.showComments && <LessonComments />}
            <MarkdownFootnotes containerStyle={{ paddingBottom: 48 }} testID="lesson-path-footnotes" />
          </LessonScreenWrapper>
        )}
      </ScrollPage>
      <LaunchRefusal {...refusal} onRefresh={refetch} />
    </LessonContext>
  );
}

/**
 * Navigation should use this export and not the bare component, so that an error thrown while
 * rendering, such as by a section without its context, meets the error boundary.
 */
export const LessonDetailsScreen = withError(LessonDetails);
