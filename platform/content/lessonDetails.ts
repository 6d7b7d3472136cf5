import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useEffect } from 'react';
import type { Bundle } from '@/platform/api/generated/schema';
import {
  type LessonDetailsFragmentFragment,
  type PartialExtendedEntityTeaserFragment,
  PartialExtendedEntityTeaserFragmentDoc,
  useLessonDetailsLazyQuery,
} from '@/platform/api/operations';
import { platformConfigStore } from '@/platform/config/store';
import { useSessionContext } from '@/platform/storage/SessionContext';
import { getLanguage } from '@/platform/translations/languages';
import { progressListener } from '@/platform/utils/appEvents';
import { NotFoundError } from '@/platform/utils/getErrorCode';
import { orThrow } from '@/platform/utils/orThrow';

type Lesson = LessonDetailsFragmentFragment;

/** A course or learning path with its parts. Nothing is asked for until the caller calls `load`. */
export function useLessonDetails(id: string, bundle?: Bundle | null) {
  const client = useApolloClient();
  const { language } = useSessionContext().sessionState;
  const [load, answer] = useLessonDetailsLazyQuery({
    variables: { id, bundle, brandUuid: platformConfigStore.monobrand?.uuid, clientLanguage: getLanguage(language) },
  });
  const { data, loading, refetch } = orThrow(answer, `Learing path loading error: ${id}`);
  const lesson = data?.data;
  if (lesson === null) throw new NotFoundError(`There is no lesson ${id}`);
  useEffect(() => {
    if (lesson) updateTeaser(client, id, lesson);
  }, [client, id, lesson]);

  return { data: lesson, clientConfig: data?.clientConfig, loading, load, refetch };
}

/** Lets cards and listings show what the lesson itself says of the user's progress. */
function updateTeaser({ cache }: ApolloClient, id: string, { uuid, progress, status }: Lesson) {
  const teaser = { id: `ExtendedEntityTeaser:${id}`, fragment: PartialExtendedEntityTeaserFragmentDoc };
  const known = cache.readFragment({ ...teaser, returnPartialData: true });
  if (known && known.progress === progress && known.status === status) return;
  cache.writeFragment({ ...teaser, data: { __typename: 'ExtendedEntityTeaser', progress, status } as PartialExtendedEntityTeaserFragment });
  if (known && progress && status && uuid) progressListener.notify({ uuid, progress, status });
}
