import { type RouteProp, useRoute } from '@react-navigation/native';
import { withError } from '@/platform/components/errors/ErrorBoundary';
import { MarkdownFootnotesContextProvider } from '@/platform/components/markdown/footnotes/MarkdownFootnotesContext';
import { ScrollPage } from '@/platform/components/page/ScrollPage';
import { useScrollPageHandlersRef } from '@/platform/components/page/useScrollPageHandlersRef';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import type { AllRoutes } from '@/platform/constants/routeParams';
import type { commonDetailsRoutes } from '@/platform/constants/routes';
import { FloatingHeaderAction } from '@/platform/screens/lesson/FloatingHeaderAction';
import { LessonComponents as Lesson } from '@/platform/screens/lesson/LessonComponents';
import { LessonScreenWrapper } from '@/platform/screens/lesson/LessonScreenWrapper';

const { showComments } = platformConfigStore.featureToggle;
const { headerTextColor } = platformConfigStore.platformConstants['screen-headers'].primary;

/** The page of a course or a learning path: what it teaches, with its modules or units, and what to learn next */
export function LessonDetails() {
  const { lessonId, bundle } = useRoute<RouteProp<AllRoutes, typeof commonDetailsRoutes.LESSON_DETAILS>>().params;
  const [content, { onInit, onRefresh }] = useScrollPageHandlersRef();
  return (
    <ScrollPage
      headerType="lesson-details-header"
      headerContent={{ id: lessonId, bundle }}
      headerThemeType="primary"
      headerBackButton
      headerAction={<FloatingHeaderAction color={headerTextColor} testID="lesson-details-floating" />}
      screenBackgroundColor={colors.primaryWhite}
      enableRefresh
      onInit={onInit}
      onRefresh={onRefresh}
      testID="lesson-details"
    >
      <LessonScreenWrapper ref={content}>
        <MarkdownFootnotesContextProvider>
          <Lesson.LessonMainContent />
          <Lesson.LessonRelatedSection />
          {showComments && <Lesson.LessonComments />}
          <Lesson.Footnotes />
        </MarkdownFootnotesContextProvider>
      </LessonScreenWrapper>
    </ScrollPage>
  );
}

export const LessonDetailsScreen = withError(LessonDetails);
