import type { ExtendedEntityTeaser, LessonProgress, LessonStatus } from '../../platform/api/generated/schema.ts';
import type { State } from '../state.ts';
import type { Content, Learner, Mark } from './index.ts';
import type { Item } from './items.ts';
import type { Lesson } from './lessons/index.ts';

export type Progress = { progress: number | null; status: LessonStatus };

/** Everyone begins with the same sample progress and the same registrations. */
export function learnerOf(content: Content, userId = ''): Learner {
  const known = content.learners.get(userId);
  if (known) return known;
  const finished = content.lessons.flatMap(({ modules, done }) => modules.slice(0, done));
  const learner: Learner = {
    marks: new Map(finished.map(({ uuid }): [string, Mark] => [uuid, { progress: 100 }])),
    events: new Set(content.events.filter(({ isBooked }) => isBooked).map(({ teaser }) => teaser.id)),
  };
  content.learners.set(userId, learner);
  return learner;
}

const isLesson = (item: Item): item is Lesson => 'units' in item;

/** A lesson has come as far as its parts have on average; what has no parts, as far as it was looked at. */
export function progressOf(learner: Learner, item: Item | Lesson): Progress {
  const own = learner.marks.get(item.teaser.uuid)?.progress;
  if (!isLesson(item)) return progressFrom(own === undefined ? [] : [own], own !== undefined);
  const parts =
    item.modules.length > 0
      ? item.modules.map(({ uuid }) => learner.marks.get(uuid)?.progress)
      : item.units.map((unit) => unitProgress(learner, unit));
  return progressFrom(
    parts.map((part) => part ?? 0),
    own !== undefined || parts.some((part) => part !== undefined),
  );
}

function unitProgress(learner: Learner, unit: Item) {
  const { progress, status } = progressOf(learner, unit);
  return status === 'NotStarted' ? undefined : (progress ?? 0);
}

function progressFrom(parts: number[], isStarted: boolean): Progress {
  if (parts.length === 0) return { progress: null, status: isStarted ? 'InProgress' : 'NotStarted' };
  const progress = Math.round(parts.reduce((sum, part) => sum + part, 0) / parts.length);
  return { progress, status: progress === 100 ? 'Completed' : isStarted ? 'InProgress' : 'NotStarted' };
}

export const isCompleted = (learner: Learner, item: Item) => progressOf(learner, item).status === 'Completed';

export const isLocked = (learner: Learner, { prerequisites }: Lesson) => !prerequisites.every((lesson) => isCompleted(learner, lesson));

/** Where the order counts, a part opens when the one before it is completed. */
export const isPartLocked = <Part>(lesson: Lesson, parts: Part[], index: number, isDone: (part: Part) => boolean) =>
  lesson.isOrdered && index > 0 && !isDone(parts[index - 1]!);

export function moduleProgress(learner: Learner, lesson: Lesson) {
  const measure = (uuid: string) => {
    const mark = learner.marks.get(uuid);
    return progressFrom([mark?.progress ?? 0], mark !== undefined);
  };
  return lesson.modules.map((module, index) => ({
    ...measure(module.uuid),
    isLocked: isLocked(learner, lesson) || isPartLocked(lesson, lesson.modules, index, ({ uuid }) => measure(uuid).status === 'Completed'),
  }));
}

/** The teaser as this person sees it. */
export function teaserFor(learner: Learner, item: Item): ExtendedEntityTeaser {
  if (!isLesson(item)) return item.teaser;
  return { ...item.teaser, ...progressOf(learner, item), isLocked: isLocked(learner, item) };
}

export function lessonProgress(learner: Learner, lesson: Lesson): LessonProgress {
  const modules = moduleProgress(learner, lesson);
  return {
    uuid: lesson.teaser.uuid,
    ...progressOf(learner, lesson),
    units: lesson.units.map((unit) => ({ uuid: unit.teaser.uuid, ...progressOf(learner, unit) })),
    modules: lesson.modules.map(({ uuid }, index) => ({ uuid, ...modules[index] })),
  };
}

/** What this reads of a learning-record statement. */
export type Statement = {
  verb?: { id?: string };
  object?: { id?: string };
  context?: { registration?: string };
  result?: { extensions?: Record<string, unknown>; score?: { scaled?: number } };
};

/** Takes a statement into the person's progress, and tells the lessons that moved with it. */
export function recordLearning({ content, messages }: Pick<State, 'content' | 'messages'>, userId: string, statement: Statement) {
  const uuid = statement.context?.registration ?? statement.object?.id?.replace(/^https?:\/\//, '');
  const reached = progressIn(statement);
  if (!uuid || reached === undefined) return;

  const learner = learnerOf(content, userId);
  const before = content.lessons.map((lesson) => JSON.stringify(lessonProgress(learner, lesson)));
  const known = learner.marks.get(uuid);
  const scaled = statement.result?.score?.scaled;
  learner.marks.set(uuid, {
    // Who takes a module again keeps what was reached.
    progress: Math.max(known?.progress ?? 0, reached),
    score: scaled === undefined ? known?.score : Math.round(scaled * 100),
  });
  for (const [index, lesson] of content.lessons.entries()) {
    const after = lessonProgress(learner, lesson);
    if (JSON.stringify(after) !== before[index]) messages.publish('lessonsProgress', userId, after);
  }
}

function progressIn({ verb, result }: Statement): number | undefined {
  switch (verb?.id?.split('/').at(-1)) {
    case 'launched':
      return 0;
    case 'progressed': {
      const [, progress] = Object.entries(result?.extensions ?? {}).find(([name]) => name.endsWith('/progress')) ?? [];
      return typeof progress === 'number' ? Math.min(100, Math.max(0, progress)) : undefined;
    }
    case 'passed':
    case 'completed':
    case 'viewed':
    case 'watched':
      return 100;
    default:
      return undefined;
  }
}
