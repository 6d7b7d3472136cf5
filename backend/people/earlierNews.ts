/*
 * Fills the notification centre of the first account with a dated past by sending news through
 * `tell`. Its subjects are lessons, events, a post and a comment that exist already, so content
 * and people must be complete before it runs. The ids have to lead somewhere, because `tell`
 * throws for a subject that it can't find.
 */
import { daysBefore } from '../content/items.ts';
import { tell, type News } from './news.ts';
import type { Society } from './society.ts';

/** What Mia finds in her notification centre; the last days are still unread. */
export function tellEarlierNews(society: Society) {
  const { content, people } = society;
  const { startedAt } = content;
  // Taking the first account out shifts the rest: `colleague(12)` is the account at index 13.
  const [mia, ...others] = people.accounts;
  const colleague = (place: number) => others.at(place)!.user.id;
  const ownPost = people.posts.find(({ authorId }) => authorId === mia!.user.id);
  const ownComment = people.comments.find(({ authorId, entityType, top }) => authorId === mia!.user.id && entityType === 'Node' && !top);
  const course = content.lessons.find(({ units }) => units.length === 0);
  const path = content.lessons.find(({ units }) => units.length > 0);
  const news: [daysAgo: number, News][] = [
    [40, { type: 'UserFollowed', author: colleague(12) }],
    [33, { type: 'RankAchieved', id: '4271' }],
    [33, { type: 'GiftAchieved', id: '4271' }],
    [21, { type: 'LearningPathCreated', id: path?.teaser.id }],
    [9, { type: 'PostLiked', id: ownPost?.id, author: colleague(15) }],
    [6, { type: 'EventRecordingAvailable', id: content.events.find(({ endsAt }) => endsAt < startedAt)?.details.id }],
    [3, { type: 'BadgeAssigned', id: '9601' }],
    [2, { type: 'CourseCreated', id: course?.teaser.id }],
    [1, { type: 'ContentCommentReplied', id: String(ownComment?.id), author: colleague(17) }],
    [0.1, { type: 'VirtualEventReminder', id: content.events[0]?.details.id }],
  ];
  // A long memory, with something overlooked on a later page.
  const old = [
    ...content.lessons.map(({ teaser, units }): News => ({ type: units.length ? 'LearningPathCreated' : 'CourseCreated', id: teaser.id })),
    ...content.events.map(({ details }): News => ({ type: 'EventCreated', id: details.id })),
  ];
  // Days 45 to 154, going round the list of old news as often as needed.
  for (let place = 0; place < 110; place += 1) news.push([45 + place, old[place % old.length]!]);

  // `tell` returns the stored object itself, so setting `status` here changes what the centre
  // holds. What is 2 days old or less stays unread, and so does day 70, place 25 of the long list.
  for (const [days, one] of news)
    tell(society, mia!.user.id, one, daysBefore(startedAt, days)).status = days > 2 && days !== 70 ? 'Read' : 'Unread';
}
