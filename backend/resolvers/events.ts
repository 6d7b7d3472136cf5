/*
 * Answers queries about events and lets a learner sign up for them or withdraw. The tabs an event
 * appears under and the chance to join it hang on one clock, which the settings can shift, so both
 * follow the same moment. Sign-ups are kept as event ids in the learner's `events` set: the
 * mutation changes that set, and the `subscribed` flag and the registered tab read it back on the
 * next query.
 */
import type { EventBff, EventDetailsDto } from '../../platform/api/generated/schema.ts';
import { entriesOf, related } from '../content/entries.ts';
import type { Event } from '../content/events.ts';
import type { Content, Learner } from '../content/index.ts';
import { list } from '../content/listing.ts';
import { learnerOf } from '../content/progress.ts';
import type { Term } from '../content/terms.ts';
import type { State } from '../state.ts';
import { found } from './lists.ts';
import type { Resolvers } from './types.ts';

/** The tabs of the events list; without a choice it shows what is still to come. */
const [upcoming, registered, recorded] = [
  { id: 'all', name: 'All events', translationKey: 'facets.userEvents.all' },
  { id: 'registered', name: 'My events', translationKey: 'facets.userEvents.registered' },
  { id: 'recorded', name: 'Recorded events', translationKey: 'facets.userEvents.recorded' },
] satisfies [Term, Term, Term];

const timeIn = ({ settings }: State) => Date.now() + settings.minutesAhead * 60_000;
const isOver = ({ endsAt }: Event, now: number) => endsAt.getTime() < now;
const hasRecording = ({ details }: Event) => Boolean(details.recording ?? details.recordingLink);

/**
 * An event can sit under several tabs or under none. Once it has ended it leaves the first tab,
 * but a learner who signed up still finds it under the registered one. An ended event with neither
 * a sign-up nor a recording gets no tab at all.
 */
function tabsOf(event: Event, learner: Learner, now: number): Term[] {
  const tabs: Term[] = isOver(event, now) ? [] : [upcoming];
  if (learner.events.has(event.details.id)) tabs.push(registered);
  if (isOver(event, now) && hasRecording(event)) tabs.push(recorded);
  return tabs;
}

function canRegister({ details, startsAt, endsAt }: Event, now: number) {
  const { status, registrationAvailable, registrationClosing } = details;
  // `registrationClosing` counts seconds back from the start: with 3600, an event that starts at
  // 10:00 closes at 09:00. Zero is a real value that closes it at the start, hence the test
  // against null; without a value registration lasts until the event ends.
  const closesAt = registrationClosing == null ? endsAt.getTime() : startsAt.getTime() - registrationClosing * 1000;
  return status === 'Active' && Boolean(registrationAvailable) && now <= closesAt;
}

const eventFor = (learner: Learner, { details }: Event): EventBff => ({
  ...details,
  __typename: 'EventBFF',
  subscribed: learner.events.has(details.id),
});

function detailsFor(content: Content, learner: Learner, event: Event): EventDetailsDto {
  return {
    ...event.details,
    subscribed: learner.events.has(event.details.id),
    relatedLearning: related(learner, event, content.lessons),
    relatedProducts: related(learner, event, content.products),
  };
}

export const events: Resolvers = {
  Query: {
    eventDetailsBFF: (_, { id }, { state: { content }, user }) =>
      detailsFor(content, learnerOf(content, user?.id), found(content.events, id)),
    eventsBFF: (_, { facets, filters, page, sorting }, { state, user }) => {
      const { content } = state;
      const learner = learnerOf(content, user?.id);
      const { dateMin, dateMax } = filters ?? {};
      // Both sides are clock times without a zone, which order as texts.
      const inPeriod = content.events.filter(({ details }) => {
        // Either bound may be missing, and an event that starts exactly on a bound is kept.
        const start = details.date?.start ?? '';
        return (!dateMin || start >= dateMin) && (!dateMax || start <= dateMax);
      });
      // An empty `BFF_FACET` list counts as no choice, just like a missing one; the other facets
      // pass through unchanged.
      return list(
        entriesOf(
          content,
          inPeriod,
          (event) => eventFor(learner, event),
          (event) => ({ BFF_FACET: tabsOf(event, learner, timeIn(state)) }),
        ),
        { facets: { ...facets, BFF_FACET: facets?.BFF_FACET?.length ? facets.BFF_FACET : [upcoming.id] }, page, sorting },
        { fields: ['bundle', 'brand', 'topic'], statuses: [upcoming, registered, recorded] },
      );
    },
  },
  Mutation: {
    subscribeEvent: (_, { id, subscribe }, { state, user }) => {
      const { content } = state;
      const event = found(content.events, id);
      const learner = learnerOf(content, user?.id);
      // Signing up obeys the registration window, while withdrawing only needs an event that has
      // not ended, so a learner can still leave after registration has closed. A refusal comes
      // back as `success: false`, but an unknown id makes `found` throw.
      if (subscribe ? !canRegister(event, timeIn(state)) : isOver(event, timeIn(state))) return { success: false };
      if (subscribe) learner.events.add(event.details.id);
      else learner.events.delete(event.details.id);
      return { success: true };
    },
  },
};
