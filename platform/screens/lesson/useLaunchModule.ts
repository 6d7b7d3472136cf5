import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import type { LessonDetailsQuery } from '@/platform/api/operations';
import type { AllRoutes } from '@/platform/constants/routeParams';
import { routes } from '@/platform/constants/routes';
import { useCurrentUser } from '@/platform/profile/currentUser';
import { makeLessonConfig } from '@/platform/tracker/lessonConfig';
import { useTracker } from '@/platform/tracker/TrackerContext';
import { secureUri } from '@/platform/utils/text';
import { within } from '@/platform/utils/within';
import type { Lesson, Module } from './LessonContext';

type Settings = NonNullable<LessonDetailsQuery['clientConfig']>['lrsConfig'];

/** Milliseconds that a module waits for the device to keep its beginning */
const PATIENCE = 1000;

/** Opens a module, and records that it was begun. */
export function useLaunchModule(lesson: Lesson | undefined, settings: Settings | undefined, startLesson: () => Promise<void>) {
  const navigation = useNavigation<NavigationProp<AllRoutes>>();
  const { currentUser, refetch: refetchUser } = useCurrentUser();
  const { trackProgress } = useTracker();
  const [isRefused, setRefused] = useState(false);

  const launchModule = async (module: Module) => {
    if (!lesson) return;
    // Without these the module could not record anything: nothing must be said to have begun.
    if (!currentUser || !settings || !module.url) return setRefused(true);
    const { brand, platform, progress } = lesson;
    const isFirst = !progress && module.uuid;
    const recorded = Promise.all([startLesson(), isFirst && trackProgress('course', module.uuid!, 0, brand?.id, platform)]);
    // The module reports steps of its own: an app that ends now must not have them without the beginning.
    await within(PATIENCE, recorded).catch((error: unknown) => console.warn('The beginning is not recorded', error));
    // Nothing opens over the page of somebody who has left meanwhile.
    if (!navigation.isFocused()) return;
    navigation.navigate(routes.WEB_VIEW, {
      url: secureUri(module.url),
      lessonConfig: makeLessonConfig(module, settings, currentUser, brand?.id, platform),
      unlockOrientations: true,
    });
  };
  const closeRefusal = () => {
    setRefused(false);
    if (!currentUser) void refetchUser();
  };
  return { launchModule, isRefused, closeRefusal };
}
