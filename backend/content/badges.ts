/*
 * Works out a learner's badges from completed lessons whenever they are asked for; nothing is
 * stored here. A badge belongs to the first lesson that names its key, and without such a lesson
 * it stays locked.
 */
import type { BadgeTeaserBff } from '../../platform/api/generated/schema.ts';
import { brandLabel } from './brands.ts';
import { uuidOf } from './identity.ts';
import type { Content, Learner } from './index.ts';
import { badges, type BadgeKey } from './lessons/badges.ts';
import { picture } from './pictures.ts';
import { isCompleted } from './progress.ts';

export const badgesFor = (content: Content, learner: Learner) =>
  (Object.keys(badges) as BadgeKey[]).map((key) => badgeFor(content, learner, key));

export function badgeFor(content: Content, learner: Learner, key: BadgeKey): BadgeTeaserBff {
  const { name, how, praise } = badges[key];
  const lesson = content.lessons.find(({ badge }) => badge === key);
  const isEarned = lesson !== undefined && isCompleted(learner, lesson);
  // A module without a mark counts as 0, and without a lesson the list is empty. The maximum of an
  // empty list is -Infinity, which makes no valid date, so the dates are used just for an earned
  // badge.
  const dates = lesson?.modules.map(({ uuid }) => learner.marks.get(uuid)?.at.getTime() ?? 0) ?? [];
  return {
    __typename: 'BadgeTeaserBFF',
    id: String(9601 + Object.keys(badges).indexOf(key)),
    uuid: uuidOf(`badge ${key}`),
    name,
    bundle: 'Badge',
    brand: lesson?.teaser.brand ?? brandLabel('ZAQ'),
    image: picture(`badges/${key}.jpg`),
    blockedDescription: how,
    unblockedDescription: praise,
    achievementDate: isEarned ? new Date(Math.max(...dates)).toISOString() : null,
    isLocked: !isEarned,
  };
}
