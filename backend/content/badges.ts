import type { BadgeTeaserBff } from '../../platform/api/generated/schema.ts';
import { brandLabel } from './brands.ts';
import { uuidOf } from './identity.ts';
import type { Content, Learner } from './index.ts';
import { picture } from './pictures.ts';
import { isCompleted } from './progress.ts';

/** Each badge by its picture; a lesson that names it awards it. */
const seeds = {
  'first-steps': { name: 'First Steps', how: 'Complete “The First Hello”.', praise: 'You know how to open a conversation.' },
  'colour-artist': { name: 'Colour Artist', how: 'Complete “Finding the Right Red”.', praise: 'You find the right red for everyone.' },
  'skincare-expert': { name: 'Skincare Expert', how: 'Complete “Skin, Day and Night”.', praise: 'You explain skin in two sentences.' },
  'fragrance-nose': { name: 'Fragrance Nose', how: 'Complete “Telling Scent Stories”.', praise: 'You put perfume into words.' },
  'service-star': { name: 'Service Star', how: 'Complete “The Second Visit”.', praise: 'People come back to you.' },
  storyteller: { name: 'Storyteller', how: 'Write ten posts in the community.', praise: 'Your colleagues read you.' },
  'event-guest': { name: 'Event Guest', how: 'Join three events.', praise: 'You are there when it happens.' },
  'top-of-the-month': { name: 'Top of the Month', how: 'Lead the leaderboard for a month.', praise: 'Nobody learned more this month.' },
};

export type BadgeKey = keyof typeof seeds;

export const badgesFor = (content: Content, learner: Learner) =>
  (Object.keys(seeds) as BadgeKey[]).map((key) => badgeFor(content, learner, key));

export function badgeFor(content: Content, learner: Learner, key: BadgeKey): BadgeTeaserBff {
  const { name, how, praise } = seeds[key];
  const lesson = content.lessons.find(({ badge }) => badge === key);
  const isEarned = lesson !== undefined && isCompleted(learner, lesson);
  const dates = lesson?.modules.map(({ uuid }) => learner.marks.get(uuid)?.at.getTime() ?? 0) ?? [];
  return {
    __typename: 'BadgeTeaserBFF',
    id: String(9601 + Object.keys(seeds).indexOf(key)),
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
