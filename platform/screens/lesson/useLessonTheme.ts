/*
 * Chooses the theme screen by the kind of lesson in the context and returns that brand's colours
 * for it, so callers pass nothing themselves.
 */
import { useOnlyColorTheme } from '@/platform/components/elementary/useColorTheme';
import { ThemeScreenID } from '@/platform/constants/screens';
import { useLessonContext } from './LessonContext';

/** The colours of the page */
export function useLessonTheme() {
  const { bundle, brandUUID } = useLessonContext();
  const screen = bundle === 'learningPath' ? ThemeScreenID.LearningPathDetails : ThemeScreenID.CourseDetails;
  return useOnlyColorTheme(brandUUID, screen).themed;
}
