/*
 * Stands between a scroll page and the sections of a lesson: it loads the lesson named by the
 * route, gives it to the sections by context and sets the analytics params around them. The same
 * context value goes into a reactive variable kept per screen, from which a header outside the
 * provider can read it. Load and refetch are offered to the page through the ref.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { type ReactNode, type Ref, useImperativeHandle, useLayoutEffect } from 'react';
import { getEventCollection } from '@/platform/analytics/contentValues';
import { DetailsAnalytics } from '@/platform/analytics/DetailsAnalytics';
import { getBlankScreenParams } from '@/platform/analytics/screenParams';
import { splitEventValues } from '@/platform/analytics/valueRules';
import { usePageItem } from '@/platform/components/page/PageItemContext';
import type { PageHandlers } from '@/platform/components/page/useScrollPageHandlersRef';
import { platformConfigStore } from '@/platform/config/store';
import type { AllRoutes } from '@/platform/constants/routeParams';
import type { commonDetailsRoutes } from '@/platform/constants/routes';
import { LaunchRefusal } from './LaunchRefusal';
import { type Lesson, LessonContextProvider, useLessonOfScreen } from './LessonContext';
import { useLesson } from './useLesson';

/**
 * Spreading undefined or false adds nothing, so categories, collection and brand appear just where
 * they apply. The collection is sent when the blank params have that key, the brand when the app
 * has more than one.
 */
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

/** Loads a lesson for the page around and the parts inside: the button in its header and those inside launch the same. */
export function LessonScreenWrapper({ ref, children }: { ref?: Ref<PageHandlers>; children: ReactNode }) {
  const { params } = useRoute<RouteProp<AllRoutes, typeof commonDetailsRoutes.LESSON_DETAILS>>();
  const { context, load, refetch, refusal } = useLesson(params);
  const lesson = context?.lesson;
  // Called before the lesson is there too, since hooks must run in the same order at each render.
  usePageItem(lesson);
  const lessonOfScreen = useLessonOfScreen();
  // A layout effect runs before the screen is painted, so the header doesn't show a frame with the
  // former lesson state. The void drops the variable's return value, which React would otherwise
  // take for a cleanup.
  useLayoutEffect(() => void lessonOfScreen(context), [lessonOfScreen, context]);
  // Without a dependency list the handlers are renewed at each render, so the page calls the
  // current load and refetch. They exist even while nothing is drawn, which lets the first load
  // start.
  useImperativeHandle(ref, () => ({ onInit: load, onRefresh: refetch }));
  return (
    context &&
    lesson && (
      <LessonContextProvider value={context}>
        <DetailsAnalytics
          screenParams={getLessonScreenParams(lesson)}
          isKnown={Boolean(lesson.sourceName && lesson.bundle && lesson.brand?.name)}
        >
          {children}
        </DetailsAnalytics>
        <LaunchRefusal {...refusal} onRefresh={refetch} />
      </LessonContextProvider>
    )
  );
}
