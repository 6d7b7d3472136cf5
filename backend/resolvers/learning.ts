/*
 * Answers queries about lessons, learning paths, microlearnings and surveys, and streams lesson
 * progress to the learner. Most resolvers follow the same path: look up the learner, narrow the
 * content, turn it into teaser entries carrying that learner's progress, and let `list` apply
 * facets, sorting and paging. Detail queries start from the teaser and add modules and units,
 * whose states are worked out per learner. Nothing here changes progress; it is only read.
 */
import { createHash } from 'node:crypto';
import { filter, map, pipe } from 'graphql-yoga';
import type { ArticulateFileBff, UnitBff, UserBff } from '../../platform/api/generated/schema.ts';
import { badgeFor } from '../content/badges.ts';
import { lessonStatuses, related, statusOf, teaserEntries } from '../content/entries.ts';
import type { Learner } from '../content/index.ts';

import type { Lesson, Module } from '../content/lessons/index.ts';
import { list, pageOf, type FacetField } from '../content/listing.ts';
import { isCompleted, learnerOf, moduleState, moduleStates, progressOf, teaserFor, unitStates } from '../content/progress.ts';
import { surveys } from '../content/surveys.ts';
import { filtered, found } from './lists.ts';
import type { Resolvers } from './types.ts';

/**
 * An xAPI agent is identified by exactly one property. With a mail address that is the SHA-1 of
 * the address including its `mailto:` prefix, as the standard demands; without one it is an
 * account named by the uuid under this server's address.
 */
const identify = ({ mail, uuid }: Pick<UserBff, 'mail' | 'uuid'>, homePage: string) =>
  mail ? { mbox_sha1sum: createHash('sha1').update(`mailto:${mail}`).digest('hex') } : { account: { homePage, name: uuid } };

const offered: FacetField[] = ['lessonCategory', 'brand', 'topics', 'bundle', 'duration', 'collection'];

export const learning: Resolvers = {
  Query: {
    // `lrsConfig` is null for visitors who are not signed in and when the settings switch the
    // record store off.
    clientConfig: (_, { clientLanguage }, { state, user }) => ({
      hasNotEnoughTranslations: false,
      lrsConfig:
        user && state.settings.hasRecordStore
          ? {
              auth: '',
              endpoint: `${state.address}/lrs`,
              actor: JSON.stringify({ objectType: 'Agent', ...identify(user, state.address) }),
              language: clientLanguage ?? 'en',
              registration: user.uuid,
            }
          : null,
    }),
    // The teaser is spread first so that the fields after it win. Prerequisites the learner has
    // already completed are left out, so an empty list means nothing stands in the way.
    lessonDetailsBFF: (_, { id }, { state: { content }, user }) => {
      const lesson = found(content.lessons, id);
      const learner = learnerOf(content, user?.id);
      const { teaser, prerequisites, badge } = lesson;
      return {
        ...teaserFor(learner, lesson),
        __typename: 'LessonDetailsBFF',
        description: lesson.description,
        highlights: lesson.highlights,
        isModuleOrderLocked: lesson.isOrdered,
        prerequisites: prerequisites.filter((one) => !isCompleted(learner, one)).map((one) => teaserFor(learner, one)),
        relatedLearning: related(learner, lesson, content.lessons),
        modules: modulesOf(learner, lesson),
        units: unitsOf(learner, lesson),
        badges: badge ? [badgeFor(content, learner, badge)] : [],
        categories: teaser.categories,
      };
    },
    lessonsBFF: (_, { facets, filters, ids, page, sorting, withStatusCounters }, { state: { content }, user }) => {
      const learner = learnerOf(content, user?.id);
      // Both id lists are merged into one restriction. If neither holds an id, nothing is
      // restricted: asking for an empty list of completed lessons returns all lessons that pass
      // the filters, not none.
      const asked = [ids?.inProgress, ids?.completed].flatMap((some) => some ?? []);
      const lessons = filtered(content.lessons, filters).filter(({ teaser }) => asked.length === 0 || asked.includes(teaser.id));
      const entries = teaserEntries(content, learner, lessons, (lesson) => statusOf(learner, lesson));
      // Looks through the whole catalogue rather than the filtered lessons, so the returned ids
      // stay the same whatever filters, facets or page were asked for.
      const withStatus = (status: string) =>
        content.lessons.filter((lesson) => progressOf(learner, lesson).status === status).map(({ teaser }) => teaser.id);
      return {
        ...list(
          entries,
          { facets, page, sorting, language: user?.language },
          { fields: offered, statuses: withStatusCounters ? lessonStatuses : undefined },
        ),
        ids: { inProgress: withStatus('InProgress'), completed: withStatus('Completed') },
      };
    },
    zaqList: (_, { facets, filters, page, sorting }, { state: { content }, user }) => {
      const learner = learnerOf(content, user?.id);
      const lessons = content.lessons.filter(({ terms }) => !filters.leadershipExists || terms.leadership);
      const entries = teaserEntries(content, learner, lessons, (lesson) => statusOf(learner, lesson));
      const chosen = { consumer: filters.consumer, sellingTips: filters.sellingTips };
      // Within one field a single matching term is enough, but both fields must fit: with consumer
      // [a, b] and sellingTips [c], an entry needs a or b, and also c. A field without wanted ids
      // lets every entry through.
      const fitting = entries.filter(({ terms }) =>
        Object.entries(chosen).every(
          ([field, wanted]) => !wanted?.length || terms[field as keyof typeof chosen]?.some(({ id }) => wanted.includes(id)),
        ),
      );
      return list(
        fitting,
        { facets, page, sorting, language: user?.language },
        { fields: ['leadership', 'lessonCategory', 'brand', 'bundle'], statuses: lessonStatuses },
      );
    },
    microlearnings: (_, { page }, { state: { content, settings }, user }) => {
      const learner = learnerOf(content, user?.id);
      const open = content.microlearnings.filter((microlearning) => !isCompleted(learner, microlearning));
      // Completed ones are dropped before the cut, so finishing one lets the next move up: with
      // two on offer and the first of five completed, the second and third are shown.
      return list(teaserEntries(content, learner, open.slice(0, settings.offeredMicrolearnings)), { page });
    },
    microlearningDetails: (_, { id }, { state: { content }, user }) => {
      const microlearning = found(content.microlearnings, id);
      const learner = learnerOf(content, user?.id);
      return {
        ...teaserFor(learner, microlearning),
        __typename: 'MicrolearningDetails',
        modules: microlearning.modules.map((module) => fileOf(learner, module)),
      };
    },
    // An unknown uuid gives null here, unlike `microlearningDetails`, where `found` throws.
    microlearningProgress: (_, { uuid }, { state: { content }, user }) => {
      const microlearning = content.microlearnings.find(({ teaser }) => teaser.uuid === uuid);
      if (!microlearning) return null;
      const learner = learnerOf(content, user?.id);
      // Modules without a score vanish, because an empty array flattens to nothing, while a score
      // of 0 is kept and counts. Scores of 80, none and 91 give 171 / 2 = 85.5, rounded to 86;
      // without any score the result is null.
      const scores = microlearning.modules.flatMap((module) => learner.marks.get(module.uuid)?.score ?? []);
      return {
        id: microlearning.teaser.id,
        status: progressOf(learner, microlearning).status,
        score: scores.length > 0 ? Math.round(scores.reduce((sum, score) => sum + score, 0) / scores.length) : null,
      };
    },
    surveys: (_, { page }) =>
      pageOf(
        surveys.map(({ id, uuid, name, description }) => ({ id, uuid, name, description, survey: `/surveys/${id}` })),
        page,
      ),
  },
  Subscription: {
    lessonsProgress: {
      // Messages are addressed by user id, so this needs a signed-in user; the filter then keeps
      // only those about the requested uuid.
      subscribe: (_, { uuid }, { state, user }) =>
        pipe(
          state.messages.subscribe('lessonsProgress', user!.id),
          filter((message) => message.uuid === uuid),
          map((message) => ({ lessonsProgress: message })),
        ),
    },
  },
};

/**
 * `isLocked` comes after the spread state and therefore always ends up false here. Microlearnings
 * use this as it is; lessons go through `modulesOf`, which lays its own states on top.
 */
const fileOf = (learner: Learner, { id, uuid, name, slides }: Module): ArticulateFileBff => ({
  __typename: 'ArticulateFileBFF',
  id,
  uuid,
  bundle: 'ArticulateFile',
  name,
  language: 'en',
  tincanId: `http://${uuid}`,
  url: `/modules/${uuid}`,
  slidesCount: slides.length,
  ...moduleState(learner, uuid),
  isLocked: false,
});

function modulesOf(learner: Learner, lesson: Lesson): ArticulateFileBff[] {
  // States are matched to modules by position, so both lists must keep the same order.
  const states = moduleStates(learner, lesson);
  return lesson.modules.map((module, index) => {
    // A state with progress 3 gives `/modules/<uuid>?progress=3`, and a module without progress
    // starts at 0. The state is spread last so that its values replace those from `fileOf`.
    const file = fileOf(learner, module);
    // Whoever resumes a course goes on with the card that was read last.
    return { ...file, url: `${file.url}?progress=${states[index]?.progress ?? 0}`, ...states[index] };
  });
}

function unitsOf(learner: Learner, path: Lesson): UnitBff[] {
  const states = unitStates(learner, path);
  return path.units.map((unit, index) => {
    // Having a `units` property is what marks a unit as a course. Other units get no modules and
    // are kept out of search.
    const isCourse = 'units' in unit;
    return {
      ...unit.teaser,
      ...states[index],
      __typename: 'UnitBFF',
      modules: isCourse ? modulesOf(learner, unit as Lesson) : [],
      searchExclude: !isCourse,
    };
  });
}
