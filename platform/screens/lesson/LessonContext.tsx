import { makeVar, type ReactiveVar } from '@apollo/client';
import { useNavigation } from '@react-navigation/native';
import type { LessonDetailsFragmentFragment, LessonDetailsQuery } from '@/platform/api/operations';
import { createPageContext } from '@/platform/utils/pageContext';

export type Lesson = LessonDetailsFragmentFragment;
export type Module = NonNullable<Lesson['modules']>[number];

/** How message keys and the learning record call a kind of lesson */
export type LessonKind = 'course' | 'learningPath';

export type LessonContextValue = {
  lesson: Lesson;
  bundle: LessonKind;
  /** Whether the lesson is being asked for again */
  loading: boolean;
  brandUUID?: string | null;
  clientConfig: LessonDetailsQuery['clientConfig'] | undefined;
  launchButtonLabel: { key: string; value: string };
  launchButtonDisabled: boolean;
  /** Opens the next module, or shows the next unit, wherever the user is in the lesson. */
  launchLesson: () => void;
  launchModule: (module: Module) => void;
  /** Records that the user has begun, if they had not. */
  startLesson: () => void;
  /** Takes the function that shows the next unit. */
  updateUnitsHelpers: (showNextUnit: () => void) => void;
};

export const [LessonContextProvider, useLessonContext] = createPageContext<LessonContextValue>('a loaded lesson’s page');

const lessonsOfScreens = new WeakMap<object, ReactiveVar<LessonContextValue | undefined>>();

/** Holds what the calling screen's lesson can do for the header, which stands outside of the lesson's context. */
export function useLessonOfScreen(): ReactiveVar<LessonContextValue | undefined> {
  const screen = useNavigation();
  const lesson = lessonsOfScreens.get(screen) ?? makeVar<LessonContextValue | undefined>(undefined);
  lessonsOfScreens.set(screen, lesson);
  return lesson;
}

export const rootTestID = 'lesson-path';
