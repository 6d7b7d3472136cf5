/*
 * Compares somebody's standing before and after one statement, then gives out and announces what
 * is new. `learn` takes a snapshot, records the statement, and works through lessons, badges and
 * rank in that order, since the points from lessons decide the rank.
 */
import { badgesFor } from '../content/badges.ts';
import { isCompleted, learnerOf, recordLearning, type Statement } from '../content/progress.ts';
import type { Account } from './accounts.ts';
import { certificateFor, certificateKeys } from './certificates.ts';
import { tell } from './news.ts';
import { rankAt } from './ranks.ts';
import type { Society } from './society.ts';

export const earnedBadges = ({ content }: Pick<Society, 'content'>, userId: string) =>
  badgesFor(content, learnerOf(content, userId)).filter(({ isLocked }) => !isLocked);

/** Takes a statement into somebody's progress, with all that a completed lesson brings: points, badges, certificates and ranks. */
export function learn(society: Society, learner: Account, statement: Statement) {
  const { content } = society;
  const userId = learner.user.id;
  const lessons = [...content.lessons, ...content.microlearnings];
  const completed = () => lessons.filter((lesson) => isCompleted(learnerOf(content, userId), lesson));
  // Must be taken before `recordLearning`: `completed` reads the progress anew at the moment it is
  // called.
  const before = { lessons: completed(), badges: earnedBadges(society, userId), rank: rankAt(learner.points) };

  recordLearning(society, userId, statement);

  // A statement that repeats a finished lesson finds it in the snapshot and brings no second
  // points.
  for (const lesson of completed().filter((one) => !before.lessons.includes(one))) {
    learner.points += lesson.teaser.points ?? 0;
    learner.pointsThisMonth += lesson.teaser.points ?? 0;
    const { name } = lesson.teaser;
    if (lesson.teaser.bundle === 'LearningPath' && certificateKeys.includes(name) && !learner.certificates.has(name)) {
      learner.certificates.set(name, new Date());
      tell(society, userId, { type: 'UserCertificateAssigned', id: certificateFor(learner, name).id });
    }
  }
  for (const badge of earnedBadges(society, userId)) {
    if (!before.badges.some(({ id }) => id === badge.id)) tell(society, userId, { type: 'BadgeAssigned', id: badge.id });
  }
  const rank = rankAt(learner.points);
  // Ranks are compared as objects, and just once at the end, so a jump over two ranks announces
  // the higher one alone.
  if (rank && rank !== before.rank) {
    tell(society, userId, { type: 'RankAchieved', id: rank.id });
    tell(society, userId, { type: 'GiftAchieved', id: rank.id });
  }
}
