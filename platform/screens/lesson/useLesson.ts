/*
 * Gathers loading, live progress, refetching and launching into the one value that the lesson page
 * shares as its context. The hooks run on every render, with or without a lesson, and the context
 * is built only once there is one. A launch goes to a module if getModuleForLaunch finds one, and
 * otherwise to the next unit on the page.
 */
import { useRef } from 'react';
import { Bundle, LessonStatus } from '@/platform/api/generated/schema';
import type { RouteParams } from '@/platform/constants/routeParams';
import { useLessonDetails } from '@/platform/content/lessonDetails';
import { useLessonProgressSub } from '@/platform/content/lessonProgress';
import { useTranslations } from '@/platform/translations/useTranslations';
import { useInternetContext } from '@/platform/utils/InternetContext';
import type { LessonContextValue } from './LessonContext';
import { getModuleForLaunch, isCompleted } from './lessonState';
import { useLaunchModule } from './useLaunchModule';
import { useRefetchOnReturn } from './useRefetchOnReturn';
import { useStartLesson } from './useStartLesson';

/** The lesson of a page, kept current, with all that its buttons do. Nothing is loaded before `load` is called. */
export function useLesson({ lessonId, bundle, brandUUID }: RouteParams['Lesson details']) {
  const { data, clientConfig, loading, load, refetch } = useLessonDetails(lessonId, bundle);
  const lesson = data ?? undefined;
  useLessonProgressSub(lessonId, bundle, lesson);
  useRefetchOnReturn(Boolean(lesson), refetch);

  const { isInternetReachable } = useInternetContext();
  const { f } = useTranslations();
  // The loaded lesson's bundle beats the one from the route, which serves until the lesson is
  // there.
  const kind = (lesson?.bundle ?? bundle) === Bundle.LearningPath ? 'learningPath' : 'course';
  const startLesson = useStartLesson(kind, lesson);
  const { launchModule, ...refusal } = useLaunchModule(lesson, clientConfig?.lrsConfig, startLesson);
  // Filled through updateUnitsHelpers. As a ref it can be replaced without a new render, and
  // launchLesson reads whatever it holds at the time of the press.
  const showNextUnit = useRef<() => void>(undefined);

  // `refusal` holds isRefused and closeRefusal, and is returned in both cases.
  if (!lesson) return { load, refetch, refusal };

  const { modules, units, status, isLocked } = lesson;
  // With modules 'CC' and units 'CN' (C completed, N not started) no module is found, so the path
  // is recorded as begun and the page shows the next unit. With no modules and all units completed
  // nothing is recorded, but the unit is still shown.
  const launchLesson = () => {
    const module = getModuleForLaunch(lesson);
    if (module) return void launchModule(module);
    if (units?.some((unit) => !isCompleted(unit))) void startLesson();
    showNextUnit.current?.();
  };
  // A missing or unknown status counts as not begun and gives 'launch'. The result is part of the
  // translation key below, so a new word here needs a text for both kinds.
  const action = status === LessonStatus.InProgress ? 'resume' : status === LessonStatus.Completed ? 'retake' : 'launch';
  const labelKey = `pages.lessonDetails.actions.${action}.${kind}`;
  const context: LessonContextValue = {
    lesson,
    bundle: kind,
    loading,
    clientConfig,
    brandUUID: lesson.brand?.uuid ?? brandUUID,
    launchButtonLabel: { key: labelKey, value: f(labelKey) },
    launchButtonDisabled: !(modules?.length || units?.length) || Boolean(isLocked) || !isInternetReachable,
    launchLesson,
    launchModule,
    startLesson,
    updateUnitsHelpers: (show) => {
      showNextUnit.current = show;
    },
  };
  return { context, load, refetch, refusal };
}
