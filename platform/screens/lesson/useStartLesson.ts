import { useEffect, useEffectEvent, useRef } from 'react';
import { LessonStatus } from '@/platform/api/generated/schema';
import { useTracker } from '@/platform/tracker/TrackerContext';
import type { Lesson, LessonKind } from './LessonContext';
import { isCompleted } from './lessonState';

/** Gives the function that records a lesson's beginning: once, however late the backend's answer shows it. */
export function useStartLesson(kind: LessonKind, lesson?: Lesson): () => Promise<void> {
  const { isInitialized, launchLesson } = useTracker();
  const startedLesson = useRef<string>(undefined);
  const { uuid, status, units } = lesson ?? {};

  const start = async () => {
    if (!lesson || !uuid || status !== LessonStatus.NotStarted || startedLesson.current === uuid) return;
    startedLesson.current = uuid;
    await launchLesson(kind, uuid, lesson.brand?.id, lesson.platform);
  };

  // Units can be completed outside their path, which nobody has launched then.
  const hasBegunElsewhere = kind === 'learningPath' && status === LessonStatus.NotStarted && Boolean(units?.some(isCompleted));
  const startNow = useEffectEvent(start);
  useEffect(() => {
    if (hasBegunElsewhere && isInitialized) void startNow();
  }, [hasBegunElsewhere, isInitialized, uuid]);

  return start;
}
