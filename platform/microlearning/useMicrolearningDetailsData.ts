import { LessonStatus } from '@/platform/api/generated/schema';
import { type MicrolearningDetailsQuery, useLrsConfigQuery, useMicrolearningDetailsQuery } from '@/platform/api/operations';
import { useCurrentUser } from '@/platform/profile/currentUser';
import { makeLessonConfig } from '@/platform/tracker/lessonConfig';

export type MicrolearningModule = NonNullable<NonNullable<MicrolearningDetailsQuery['microlearningDetails']>['modules']>[number];

/** The first module that is still to be taken; after the last one comes the outcome. */
export function getInitialSlide(modules: readonly Pick<MicrolearningModule, 'status'>[]): number {
  const next = modules.findIndex(({ status }) => status !== LessonStatus.Completed);
  return next < 0 ? modules.length : next;
}

/** The modules of a short lesson, and what they need to record learning. Without both, nothing begins. */
export function useMicrolearningDetailsData(id: string) {
  const details = useMicrolearningDetailsQuery({ variables: { id } });
  const { currentUser: user, loading: isUserLoading, refetch: refetchUser } = useCurrentUser();
  const settings = useLrsConfigQuery();
  const modules = details.data?.microlearningDetails?.modules;
  const lrsConfig = settings.data?.clientConfig?.lrsConfig;

  return {
    loading: details.loading || settings.loading || isUserLoading,
    lesson:
      modules && lrsConfig && user
        ? {
            items: modules,
            initialSlide: getInitialSlide(modules),
            getConfig: (module: MicrolearningModule) => makeLessonConfig(module, lrsConfig, user),
          }
        : undefined,
    // The results carry the failures.
    reload: () => void Promise.allSettled([details.refetch(), settings.refetch(), ...(user ? [] : [refetchUser()])]),
  };
}
