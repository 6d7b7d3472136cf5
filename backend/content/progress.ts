/*
 * Works out how far a person has come in lessons, and takes in the statements that move that
 * progress. The only stored state is each learner's map of marks by uuid; percentages, statuses
 * and locks are computed from it on every call. A lesson's number is the average over its modules
 * and units, where units are worked out by the same function in turn. recordLearning compares all
 * lessons before and after a new mark and publishes those that changed, so the mark must be set
 * between the two readings.
 */
import type { ExtendedEntityTeaser, LessonProgress, LessonStatus } from '../../platform/api/generated/schema.ts';
import type { createMessages } from '../messages.ts';
import type { Content, Learner, Mark } from './index.ts';
import { daysBefore, type Item } from './items.ts';
import type { Lesson } from './lessons/index.ts';

/**
 * The number is null only where there is nothing to average; a part that was never touched counts
 * as 0.
 */
export type Progress = { progress: number | null; status: LessonStatus };

/** Who just arrived has learned nothing and booked nothing. */
export const welcomeLearner = (content: Content, userId: string) => content.learners.set(userId, { marks: new Map(), events: new Set() });

/** Everyone else begins with the same sample progress and the same registrations. */
export function learnerOf(content: Content, userId = ''): Learner {
  // Whoever was put in by welcomeLearner is found here with empty marks, and so never receives the
  // sample progress.
  const known = content.learners.get(userId);
  if (known) return known;
  // The first modules of each lesson, up to its done count, start as finished: with done at 2,
  // modules one and two get a mark of 100.
  const finished = content.lessons.flatMap(({ modules, done }) => modules.slice(0, done));
  const learner: Learner = {
    marks: new Map(finished.map(({ uuid }): [string, Mark] => [uuid, { progress: 100, at: daysBefore(content.startedAt, 3) }])),
    events: new Set(content.events.filter(({ isBooked }) => isBooked).map(({ teaser }) => teaser.id)),
  };
  // Stored before it is returned, so later marks land on the same object that the next call finds.
  content.learners.set(userId, learner);
  return learner;
}

/** A lesson or a microlearning; all other content has no parts. */
type Learnable = Item & Pick<Lesson, 'modules'> & Partial<Pick<Lesson, 'units' | 'prerequisites'>>;

/**
 * Tests whether the key is there, not what it holds: an item with an empty list of modules still
 * counts as learnable.
 */
const isLearnable = (item: Item): item is Learnable => 'modules' in item;

/** A lesson has come as far as its parts have on average; what has no parts, as far as it was looked at. */
export function progressOf(learner: Learner, item: Item): Progress {
  // The mark on the item itself, as opposed to the marks on its parts.
  const own = learner.marks.get(item.teaser.uuid)?.progress;
  if (!isLearnable(item)) return progressFrom([own]);
  const parts = item.modules.map(({ uuid }) => learner.marks.get(uuid)?.progress);
  // An untouched unit is passed on as undefined, not as 0, because a 0 would make the whole path
  // look started.
  const units = (item.units ?? []).map((unit) => {
    const { progress, status } = progressOf(learner, unit);
    return status === 'NotStarted' ? undefined : (progress ?? 0);
  });
  // The item's own mark only shows that it was opened and does not enter the average. Of four
  // modules, one at 100, one at 50 and two untouched give 150 / 4 = 37.5, rounded to 38.
  return progressFrom([...parts, ...units], own !== undefined);
}

/** A part that nobody has touched has no number. */
function progressFrom(parts: (number | undefined)[], isLaunched = false): Progress {
  const isStarted = isLaunched || parts.some((part) => part !== undefined);
  // Without this, an empty list would lead to a division by zero below.
  if (parts.length === 0) return { progress: null, status: isStarted ? 'InProgress' : 'NotStarted' };
  // Untouched parts count as 0 but still count in the divisor.
  const progress = Math.round(parts.reduce<number>((sum, part = 0) => sum + part, 0) / parts.length);
  return { progress, status: progress === 100 ? 'Completed' : isStarted ? 'InProgress' : 'NotStarted' };
}

/**
 * A lesson with neither modules nor units has null as its progress and is therefore never
 * completed.
 */
export const isCompleted = (learner: Learner, item: Item) => progressOf(learner, item).status === 'Completed';

/**
 * Without prerequisites the test holds for the empty list, so the item is open.
 */
export const isLocked = (learner: Learner, { prerequisites = [] }: Learnable) =>
  !prerequisites.every((lesson) => isCompleted(learner, lesson));

/** Where the order counts, a part opens when the one before it is completed. */
const waits = ({ isOrdered }: Lesson, before: Progress | undefined) => isOrdered && before !== undefined && before.status !== 'Completed';

export const moduleState = (learner: Learner, uuid: string) => progressFrom([learner.marks.get(uuid)?.progress]);

export function moduleStates(learner: Learner, lesson: Lesson): (Progress & { isLocked: boolean })[] {
  // All states are worked out first, because each module looks at the one before it. The first has
  // no predecessor and never waits. In an ordered lesson at 100, 40 and 0, the second module is
  // open and the third is locked.
  const states = lesson.modules.map(({ uuid }) => moduleState(learner, uuid));
  return states.map((state, index) => ({ ...state, isLocked: isLocked(learner, lesson) || waits(lesson, states[index - 1]) }));
}

export function unitStates(learner: Learner, path: Lesson): (Progress & { isLocked: boolean })[] {
  const states = path.units.map((unit) => progressOf(learner, unit));
  // A unit can be locked for three reasons: the path is locked, the unit before it is unfinished,
  // or its own prerequisites are unmet.
  return path.units.map((unit, index) => ({
    ...states[index]!,
    isLocked: isLocked(learner, path) || waits(path, states[index - 1]) || (isLearnable(unit) && isLocked(learner, unit)),
  }));
}

/** The teaser as this person sees it. */
export function teaserFor(learner: Learner, item: Item): ExtendedEntityTeaser {
  // Progress is spread after the teaser and so replaces fields of the same name. Other content
  // gets back its shared teaser object itself, not a copy.
  return isLearnable(item) ? { ...item.teaser, ...progressOf(learner, item), isLocked: isLocked(learner, item) } : item.teaser;
}

/**
 * Also serves as the fingerprint in recordLearning, so whatever is added here decides what counts
 * as a change.
 */
export function lessonProgress(learner: Learner, lesson: Lesson): LessonProgress {
  const modules = moduleStates(learner, lesson);
  const units = unitStates(learner, lesson);
  return {
    uuid: lesson.teaser.uuid,
    ...progressOf(learner, lesson),
    units: lesson.units.map(({ teaser }, index) => ({ uuid: teaser.uuid, progress: units[index]?.progress, status: units[index]?.status })),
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
export function recordLearning(
  { content, messages }: { content: Content; messages: ReturnType<typeof createMessages> },
  userId: string,
  statement: Statement,
) {
  // The registration goes first; otherwise the object's id is used with its leading scheme cut
  // off.
  const uuid = statement.context?.registration ?? statement.object?.id?.replace(/^https?:\/\//, '');
  const reached = progressIn(statement);
  // A reached value of 0 must pass, since that is what launching a module gives; only undefined
  // means there is nothing to record.
  if (!uuid || reached === undefined) return;

  const learner = learnerOf(content, userId);
  // Kept as text, because the marks are about to change and the comparison needs the state from
  // before.
  const before = content.lessons.map((lesson) => JSON.stringify(lessonProgress(learner, lesson)));
  const known = learner.marks.get(uuid);
  const scaled = statement.result?.score?.scaled;
  // Launching a finished module again gives max(100, 0) = 100. A statement without a score keeps
  // the earlier one, and a scaled score of 0.85 is stored as 85.
  learner.marks.set(uuid, {
    // Who takes a module again keeps what was reached.
    progress: Math.max(known?.progress ?? 0, reached),
    at: new Date(),
    score: scaled === undefined ? known?.score : Math.round(scaled * 100),
  });
  // One mark can move several lessons, such as one that holds the module, a path that contains
  // that lesson and one that was waiting for it.
  for (const [index, lesson] of content.lessons.entries()) {
    const after = lessonProgress(learner, lesson);
    if (JSON.stringify(after) !== before[index]) messages.publish('lessonsProgress', userId, after);
  }
}

function progressIn({ verb, result }: Statement): number | undefined {
  // Only the last segment of the verb's id counts, whatever vocabulary it comes from.
  switch (verb?.id?.split('/').at(-1)) {
    case 'launched':
      return 0;
    case 'progressed': {
      const [, progress] = Object.entries(result?.extensions ?? {}).find(([name]) => name.endsWith('/progress')) ?? [];
      // Held between 0 and 100, so 130 becomes 100. Without a number the statement is ignored.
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
