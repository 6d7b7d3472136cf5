import { useApolloClient } from '@apollo/client/react';
import { useEffect } from 'react';
import { Bundle, LessonStatus, type Maybe } from '@/platform/api/generated/schema';
import {
  CourseProgressChangedDocument,
  type CourseProgressChangedSubscription,
  type LessonDetailsFragmentFragment,
  LessonDetailsFragmentFragmentDoc,
} from '@/platform/api/operations';
import { subscribeOnEvents } from '@/platform/notifications/subscribeOnEvents';
import { useSessionContext } from '@/platform/storage/SessionContext';

type Lesson = LessonDetailsFragmentFragment;
type Message = NonNullable<CourseProgressChangedSubscription['lessonsProgress']>;
type Part = { uuid: Maybe<string>; progress: Maybe<number>; status: Maybe<LessonStatus>; isLocked: Maybe<boolean> };

/** The parts of a lesson with the news of a message. A part that the message doesn't mention has no news. */
export function getLessonUnits<Item extends Part>(
  parts: Maybe<Item[]>,
  news: Maybe<ReadonlyArray<Omit<Part, 'isLocked'> & { isLocked?: boolean | null }>>,
): Maybe<Item[]> {
  return (
    parts &&
    parts.map((part) =>
      withNews(
        part,
        news?.find(({ uuid }) => uuid && uuid === part.uuid),
      ),
    )
  );
}

const withNews = <Item extends Partial<Part>>(item: Item, news: Partial<Part> = {}): Item => ({
  ...item,
  progress: news.progress ?? item.progress,
  status: news.status ?? item.status,
  isLocked: news.isLocked ?? item.isLocked,
});

const mergeMessage = (lesson: Lesson, message: Message): Lesson => ({
  ...withNews(lesson, { progress: message.progress, status: message.status }),
  ...(lesson.bundle === Bundle.LearningPath && { units: getLessonUnits(lesson.units, message.units) }),
  ...(lesson.bundle === Bundle.Course && { modules: getLessonUnits(lesson.modules, message.modules) }),
});

/** The messages to ask for. A locked or completed lesson has none to come. */
function toRequest(bundle: Bundle | null | undefined, lesson?: Lesson | null) {
  if (!lesson || lesson.isLocked || lesson.status === LessonStatus.Completed) return undefined;
  const toUnits = (parts: Maybe<ReadonlyArray<{ uuid: Maybe<string>; bundle: Maybe<Bundle> }>>) =>
    parts?.map((part) => ({ uuid: part.uuid ?? '', bundle: part.bundle }));
  return {
    uuid: lesson.uuid ?? '',
    isLockModuleOrder: Boolean(lesson.isModuleOrderLocked),
    bundle: lesson.bundle ?? bundle ?? Bundle.Course,
    units: toUnits(lesson.units),
    modules: toUnits(lesson.modules),
  };
}

/** Keeps the lesson on the screen in step with the progress that the backend tells of. */
export function useLessonProgressSub(id: string, bundle: Bundle | null | undefined, lesson?: Lesson | null): void {
  const client = useApolloClient();
  const { language, tokens } = useSessionContext().sessionState;
  // As text, since each message makes a new lesson: the connection stays open while it asks for the same.
  const request = JSON.stringify(toRequest(bundle, lesson));

  useEffect(() => {
    if (!request || !tokens?.access_token) return;
    const cached = { id: `LessonDetailsBFF:${id}`, fragment: LessonDetailsFragmentFragmentDoc, fragmentName: 'LessonDetailsFragment' };
    const variables = JSON.parse(request) as NonNullable<ReturnType<typeof toRequest>>;
    const subscription = subscribeOnEvents(client, { language, tokens }, CourseProgressChangedDocument, {}, variables).subscribe({
      next: ({ data }) => {
        const message = data?.lessonsProgress;
        if (message) client.cache.updateFragment(cached, (known: Lesson | null) => known && mergeMessage(known, message));
      },
      error: () => undefined,
    });
    return () => subscription.unsubscribe();
  }, [client, id, request, language, tokens]);
}
