import { createContext, use } from 'react';
import type { LessonDetailsFragmentFragment } from '@/platform/api/operations';

export type Lesson = LessonDetailsFragmentFragment;
export type Module = NonNullable<Lesson['modules']>[number];

/** How message keys and the learning record call a kind of lesson */
export type LessonKind = 'course' | 'learningPath';

export type LessonContextValue = {
  lesson: Lesson;
  bundle: LessonKind;
  brandUUID?: string | null;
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

/** Empty until the lesson has arrived */
export const LessonContext = createContext<LessonContextValue | undefined>(undefined);

export function useLessonContext(): LessonContextValue {
  const lesson = use(LessonContext);
  if (!lesson) throw new Error('Parts of a lesson page stand only on a loaded one');
  return lesson;
}
