import type { BrandKey } from '../../../platform/constants/brands.ts';
import type { BadgeKey } from './badges.ts';
import { brandLabel } from '../brands.ts';
import { uuidOf } from '../identity.ts';
import { cycle, daysBefore, item, type Item, type Terms } from '../items.ts';
import { pictureMedia } from '../media.ts';
import { term, terms, type Term } from '../terms.ts';
import { introduced, paths, patterns, topics, type PathSeed } from './catalogue.ts';
import { courses, type CourseSeed, type ModuleSeed } from './courses.ts';

/** A small interactive page of its own, opened in a web view. */
export type Module = { id: string; uuid: string; name: string; slides: string[] };

export type Lesson = Item & {
  description: string;
  highlights: string[];
  /** A course has modules, a learning path has units: other pieces of content. */
  modules: Module[];
  units: Item[];
  isOrdered: boolean;
  /** What must be completed before it opens. */
  prerequisites: Lesson[];
  badge?: BadgeKey;
  /** How many modules everyone has behind them when they first sign in. */
  done: number;
};

const noCourse: Omit<CourseSeed, 'name' | 'category' | 'topic' | 'picture' | 'description'> = { minutes: 10, highlights: [], modules: [] };

const courseSeeds: CourseSeed[] = [
  ...courses,
  ...topics.map(([name, category, topic, brand], place) => fromPattern({ name, category, topic, brand }, place)),
  ...introduced.map((brand, place) =>
    fromPattern({ name: `Meet ${brandLabel(brand).name}`, category: 'Product knowledge', topic: 'Ingredients', brand }, place + 3),
  ),
  {
    ...noCourse,
    name: 'Next Season, First Look',
    category: 'Product knowledge',
    topic: 'Seasonal',
    picture: 'scenes/podium-arches.jpg',
    description: 'This course opens as soon as the new season is here. **Bookmark it** and be the first to know.',
  },
];

function fromPattern(own: { name: string; category: string; topic: string; brand: BrandKey }, place: number): CourseSeed {
  const { picture, description, highlights, modules } = patterns[own.category]!;
  const after = place === 7 ? ['Finding the Right Red'] : place === 16 ? ['Skin, Day and Night', 'Ingredients Everybody Asks About'] : [];
  return {
    ...own,
    picture,
    description,
    highlights,
    minutes: cycle([8, 12, 15, 24, 10], place),
    modules: modules.map(([name, idea]) => ({
      name,
      slides: [idea, cycle(highlights, place), 'Now put it to use: choose one moment of today’s shift.'],
    })),
    isOrdered: place % 6 === 2,
    done: after.length > 0 ? 0 : cycle([0, 0, 3, 0, 1, 0, 0], place),
    after,
  };
}

/** Films and guides become units of learning paths. */
export function createLessons(startedAt: Date, extras: Record<'film' | 'guide', Item[]>): Lesson[] {
  const found = new Map<string, Lesson>();
  for (const [place, seed] of courseSeeds.entries()) found.set(seed.name, course(seed, place, startedAt, found));
  const made = [...found.values()];
  const learningPaths = paths.map((seed, place) => path(seed, place, startedAt, found, extras));
  // The first listing page shows both kinds.
  return [...made.slice(0, 3), ...learningPaths.slice(0, 2), ...made.slice(3, 9), ...learningPaths.slice(2), ...made.slice(9)];
}

const moduleOf = (owner: number, { name, slides }: ModuleSeed, index: number): Module => {
  const id = owner * 10 + index;
  return { id: String(id), uuid: uuidOf(`module ${id}`), name, slides };
};

function durationTerm(minutes: number): Term {
  return term('duration', minutes <= 10 ? 'Up to 10 minutes' : minutes <= 20 ? '10 to 20 minutes' : 'More than 20 minutes');
}

/** The curated lists in which a lesson appears. */
function audience(place: number): Terms {
  return {
    consumer: [cycle(terms.consumer, place)],
    sellingTips: [cycle(terms.sellingTips, place)],
    ...(place % 4 === 0 && { leadership: [cycle(terms.leadership, place / 4)] }),
  };
}

function course(seed: CourseSeed, place: number, startedAt: Date, earlier: Map<string, Lesson>): Lesson {
  const id = 2001 + place;
  return {
    ...item({
      id,
      kind: 'Course',
      name: seed.name,
      subtitle: seed.subtitle,
      brand: seed.brand,
      created: daysBefore(startedAt, place * 5 + 2),
      preview: pictureMedia(seed.picture),
      duration: `${seed.minutes} min`,
      points: seed.minutes * 5,
      categoryField: 'lessonCategory',
      retailOperations: place % 9 === 4,
      terms: {
        lessonCategory: [term('lessonCategory', seed.category)],
        topics: [term('topics', seed.topic)],
        duration: [durationTerm(seed.minutes)],
        ...(place % 5 === 1 && { collection: [cycle(terms.collection, place)] }),
        ...(seed.importance && { importance: [term('importance', seed.importance)] }),
        ...audience(place),
      },
    }),
    description: seed.description,
    highlights: seed.highlights,
    modules: seed.modules.map((module, index) => moduleOf(id, module, index)),
    units: [],
    isOrdered: seed.isOrdered ?? false,
    prerequisites: (seed.after ?? []).map((name) => earlier.get(name)!),
    badge: seed.badge,
    done: seed.done ?? 0,
  };
}

function path(seed: PathSeed, place: number, startedAt: Date, all: Map<string, Lesson>, extras: Record<'film' | 'guide', Item[]>): Lesson {
  const units = [...seed.courses.map((name) => all.get(name)!), ...seed.extras.map((kind) => cycle(extras[kind], place))];
  const minutes = units.length * 15;
  return {
    ...item({
      id: 2501 + place,
      kind: 'LearningPath',
      name: seed.name,
      brand: 'ZAQ',
      created: daysBefore(startedAt, place * 11 + 1),
      preview: pictureMedia(seed.picture),
      duration: `${minutes} min`,
      points: minutes * 5,
      categoryField: 'lessonCategory',
      terms: {
        lessonCategory: units[0]!.terms.lessonCategory,
        topics: units[0]!.terms.topics,
        duration: [durationTerm(minutes)],
        ...audience(place),
      },
    }),
    description: seed.description,
    highlights: units.map(({ teaser }) => teaser.name),
    modules: [],
    units,
    isOrdered: seed.isOrdered ?? false,
    prerequisites: [],
    done: 0,
  };
}
