/*
 * Lists, counts, marks and deletes the notifications of the signed-in user, and streams news to
 * them. Everything works on the one `people.notifications` list that all users share, so each
 * access is narrowed by user id, and each resolver needs a signed-in user. Listing sorts a fresh
 * array by date text, which leaves the stored order alone.
 */
import { map, pipe, type Repeater } from 'graphql-yoga';
import type { NotificationType, Subscription } from '../../platform/api/generated/schema.ts';
import type { GraphQLContext } from '../context.ts';
import { pageOf } from '../content/listing.ts';
import type { Resolvers } from './types.ts';

/** The newest first. */
const ofUser = ({ state: { people }, user }: GraphQLContext, without?: NotificationType[] | null) =>
  people.notifications
    .filter(({ userId, notification: { type } }) => userId === user!.id && !(type && without?.includes(type)))
    .map(({ notification }) => notification)
    .toSorted((one, other) => (other.date ?? '').localeCompare(one.date ?? ''));

/**
 * Without `ids` all of the user's notifications go; an empty `ids` array removes none. Ids that
 * belong to someone else are ignored and missing from the result.
 */
function remove({ state: { people }, user }: GraphQLContext, ids?: string[]) {
  const isRemoved = ({ userId, notification }: (typeof people.notifications)[number]) =>
    userId === user!.id && (!ids || ids.includes(notification.id));
  // The ids must be collected before the next statement replaces the list, or there would be
  // nothing left to report.
  const removed = people.notifications.filter(isRemoved).map(({ notification }) => notification.id);
  people.notifications = people.notifications.filter((one) => !isRemoved(one));
  return removed;
}

/**
 * `lessonsProgress` is left out because the learning resolvers serve it with a filter of their
 * own.
 */
type News = Exclude<keyof Subscription, '__typename' | 'lessonsProgress'>;

/** What is said to the signed-in person under this name. */
const live = <Name extends News>(name: Name) => ({
  [name]: {
    subscribe: (_: unknown, __: unknown, { state, user }: GraphQLContext) =>
      pipe(
        (state.messages.subscribe as (name: News, userId: string) => Repeater<Subscription[Name]>)(name, user!.id),
        map((message) => ({ [name]: message })),
      ),
  },
});

export const notifications: Resolvers = {
  Query: {
    notifications: (_, { excludeType, page }, context) => pageOf(ofUser(context, excludeType), page),
    // Counts before any paging, so the number covers all unread notifications of the types not
    // excluded.
    unreadNotificationsCount: (_, { excludeType }, context) =>
      ofUser(context, excludeType).filter(({ status }) => status === 'Unread').length,
  },
  Mutation: {
    readNotifications: (_, { ids }, context) => {
      const read = ofUser(context).filter(({ id }) => ids.includes(id));
      // `ofUser` hands out the stored objects themselves, so setting the status here changes the
      // shared state.
      for (const notification of read) notification.status = 'Read';
      return { ids: read.map(({ id }) => id) };
    },
    deleteNotificationsById: (_, { ids }, context) => ({ ids: remove(context, ids) }),
    deleteAllNotifications: (_, __, context) => {
      remove(context);
      return { success: true };
    },
  },
  Subscription: {
    ...live('lessonCreated'),
    ...live('eventNotification'),
    ...live('commentNotification'),
    ...live('postNotification'),
    ...live('followerNotification'),
    ...live('badgesReceived'),
    ...live('certificateReceived'),
    ...live('rankAchieved'),
    ...live('giftAchieved'),
  },
};
