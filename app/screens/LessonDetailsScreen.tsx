import { platformConfigStore } from '@/platform/config/store';
import { LessonComponents as Lesson } from '@/platform/screens/lesson/LessonComponents';
import { LessonScreenWrapper } from '@/platform/screens/lesson/LessonScreenWrapper';

const { showComments } = platformConfigStore.featureToggle;

/** The page of a course or a learning path: what it teaches, with its modules or units, and what to learn next */
export const LessonDetailsScreen = () => (
  <LessonScreenWrapper>
    <Lesson.LessonMainContent />
    <Lesson.LessonRelatedSection />
    {showComments && <Lesson.LessonComments />}
    <Lesson.Footnotes />
  </LessonScreenWrapper>
);
