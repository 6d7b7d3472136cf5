import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useCurrentUser } from '@/platform/api/data';
import type { LessonDetailsQuery } from '@/platform/api/operations';
import type { AllRoutes } from '@/platform/constants/routeParams';
import { routes } from '@/platform/constants/routes';
import { notificationEvents } from '@/platform/notifications';
import { makeLessonConfig, useTracker } from '@/platform/tracker';
import { useTranslations } from '@/platform/translations';
import { secureUri } from '@/platform/utils';
import type { Lesson, Module } from './LessonContext';

type Settings = NonNullable<LessonDetailsQuery['clientConfig']>['lrsConfig'];

/** Opens a module, and records that it was begun. */
export function useLaunchModule(lesson: Lesson | undefined, settings: Settings | undefined, startLesson: () => void) {
  const navigation = useNavigation<NavigationProp<AllRoutes>>();
  const { currentUser } = useCurrentUser();
  const { trackProgress } = useTracker();
  const { f } = useTranslations();

  return (module: Module) => {
    if (!lesson) return;
    // Without these the module could not record anything: nothing must be said to have begun.
    if (!currentUser || !settings || !module.url) {
      notificationEvents.emit('show', {
        uid: 'lesson-launch',
        header: f('common.errorMessage.withoutStatusCode'),
        desc: f('search.flyout.suggestion.error'),
      });
      return;
    }
    const { brand, platform, progress } = lesson;
    startLesson();
    if (!progress && module.uuid) void trackProgress('course', module.uuid, 0, brand?.id, platform);
    navigation.navigate(routes.WEB_VIEW, {
      url: secureUri(module.url),
      lessonConfig: makeLessonConfig(module, settings, currentUser, brand?.id, platform),
      unlockOrientations: true,
    });
  };
}
