/*
 * Answers what a person has achieved: points, badges, ranks, lesson counts, the welcome banner and
 * the leaderboard. Two counts of points are in use: the total decides the rank, while the points
 * of this month decide the place among the leaders. The leaders are picked and sorted anew for
 * each request from the shared accounts, so no place is stored anywhere.
 */
import type { LeaderboardLocations, UserBff } from '../../platform/api/generated/schema.ts';
import type { GraphQLContext } from '../context.ts';
import { badgesFor } from '../content/badges.ts';
import { list, pageOf } from '../content/listing.ts';
import { brandTerm } from '../content/items.ts';
import { isCompleted, learnerOf, progressOf } from '../content/progress.ts';
import type { Account } from '../people/accounts.ts';
import { earnedBadges } from '../people/learning.ts';
import { rankAt, rankInfo, ranks } from '../people/ranks.ts';
import { countryOf, isRegion } from '../people/workplaces.ts';
import { self } from './signedIn.ts';
import type { Resolvers } from './types.ts';

/** Two people compete where they have the same of this. */
const scopes: Record<LeaderboardLocations, (user: UserBff) => string | undefined> = {
  Global: () => 'everywhere',
  // A region is a location whose parent is "0". Somebody with several regions competes in the
  // first one only.
  Region: ({ location }) => location?.find(isRegion)?.id,
  Market: (user) => countryOf(user)?.id,
  Retailer: ({ retailer }) => retailer?.id,
  Door: ({ door }) => door?.id,
};

function leadersFor({ state }: GraphQLContext, { user }: Account, location: LeaderboardLocations): Account[] {
  const scope = scopes[location];
  // The filter makes a new array, so the shared accounts keep their order. Equal points also keep
  // that order and still get different places: two people with 80 points each can be first and
  // second.
  return state.people.accounts
    .filter((one) => one.status === 'Registered' && one.pointsThisMonth > 0 && scope(one.user) === scope(user))
    .toSorted((one, other) => other.pointsThisMonth - one.pointsThisMonth);
}

function lessonsOf({ state: { content } }: GraphQLContext, { user }: Account) {
  const learner = learnerOf(content, user.id);
  // A completed lesson without units counts as a course, one with units as a learning path, so the
  // two add up to lessonsCompleted: 5 completed, 2 of them with units, make 3 courses and 2 paths.
  const completed = content.lessons.filter((lesson) => isCompleted(learner, lesson));
  return {
    courses: completed.filter(({ units }) => units.length === 0).length,
    learningPaths: completed.filter(({ units }) => units.length > 0).length,
    lessonsCompleted: completed.length,
    lessonsInProgress: content.lessons.filter((lesson) => progressOf(learner, lesson).status === 'InProgress').length,
    totalLessons: content.lessons.length,
  };
}

/** A person's own place, or nothing for whoever has no points this month. */
const positionIn = (leaders: Account[], account: Account) => leaders.indexOf(account) + 1 || null;

export const achievements: Resolvers = {
  Query: {
    achievements: (_, __, context) => {
      const account = self(context);
      const { courses, learningPaths, lessonsCompleted, totalLessons } = lessonsOf(context, account);
      return {
        points: account.points,
        badges: earnedBadges(context.state, account.user.id).length,
        courses,
        learningPaths,
        lessonsCompleted,
        totalLessons,
      };
    },
    // The badges are wrapped as entries that list can filter and page. They share one creation
    // date, and a badge without a brand has no brand term.
    badgesBFF: (_, { facets, page }, { state: { content }, user }) =>
      list(
        badgesFor(content, learnerOf(content, user!.id)).map((badge) => ({
          value: badge,
          title: badge.name ?? '',
          created: content.startedAt,
          terms: { brand: badge.brand ? [brandTerm(badge.brand)] : [] },
        })),
        { facets, page },
        { fields: ['brand'] },
      ),
    // Copies each rank before marking it, because the list of ranks is shared by everybody. With
    // 600 points Garnet, Quartz and Sapphire are completed.
    ranks: (_, __, context) => ({ items: ranks.map((rank) => ({ ...rank, isCompleted: self(context).points >= rank.threshold })) }),
    userRankInfo: (_, __, context) => rankInfo(self(context).points),
    welcomeBanner: (_, __, context) => {
      const account = self(context);
      const { lessonsCompleted, lessonsInProgress, totalLessons } = lessonsOf(context, account);
      const { notifications } = context.state.people;
      // Whoever is missing from the leaders gets the index -1, which plus 1 is 0 and so becomes
      // null.
      return {
        rank: positionIn(leadersFor(context, account, 'Global'), account),
        currentRankName: rankAt(account.points)?.name ?? null,
        badges: earnedBadges(context.state, account.user.id).length,
        notifications: notifications.filter(({ userId, notification }) => userId === account.user.id && notification.status === 'Unread')
          .length,
        ...{ lessonsCompleted, lessonsInProgress, totalLessons },
      };
    },
    leaderboard: (_, { location, page }, context) => {
      const account = self(context);
      const leaders = leadersFor(context, account, location);
      const { items, meta } = pageOf(leaders, page);
      // Places are looked up in the whole list and not in the page: with ten on a page, the second
      // page starts at 11.
      return {
        items: items.map((one) => {
          const { id, uuid, firstName, lastName, photo } = one.user;
          return {
            ...{ id, uuid, firstName, lastName, photo },
            points: one.pointsThisMonth,
            position: positionIn(leaders, one),
            isDeleted: one.isDeleted ?? false,
          };
        }),
        meta,
        user: {
          userUuid: account.user.uuid,
          position: positionIn(leaders, account),
          points: account.pointsThisMonth,
          totalPoints: account.points,
        },
      };
    },
  },
};
