/*
 * Builds the starting state of everybody who uses the app: accounts first, then posts, then
 * comments on content and posts, and last the flags. The order matters, since a step needs the ids
 * or uuids of those before it. Likes and followers come from arithmetic on places and not from
 * chance, so the same accounts and content give the same numbers.
 */
import type { EntityType, Notification } from '../../platform/api/generated/schema.ts';
import { everything, type Content } from '../content/index.ts';
import type { Statement } from '../content/progress.ts';
import { createAccounts, members, type Account } from './accounts.ts';
import { createComments, type Comment, type Written } from './comments.ts';
import { Flags } from './flags.ts';
import type { Letter } from './letters.ts';
import { createPosts, type Post } from './posts.ts';
import { Sessions } from './sessions.ts';

/** Everyone who uses the app, and what they did there. */
export type People = Written & {
  accounts: Account[];
  sessions: Sessions;
  letters: Letter[];
  /** Uploaded pictures by their id. */
  photos: Map<string, { type: string; content: ArrayBuffer }>;
  flags: Flags;
  posts: Post[];
  notifications: { userId: string; notification: Notification }[];
  /** What the record store holds, by statement id. */
  statements: Map<string, { statement: Statement; userId: string; stored: Date }>;
};

export function createPeople(startedAt: Date, content: Content): People {
  const accounts = createAccounts(startedAt);
  const active = members(accounts);
  // Those who write are Mia and her colleagues.
  const authorIds = active.filter(({ points }) => points > 0).map(({ user }) => user.id);
  const posts = createPosts(startedAt, authorIds);
  const commented = everything(content).map(({ teaser }): [EntityType, number] => ['Node', Number(teaser.id)]);
  const written = createComments(startedAt, authorIds, [
    ...commented,
    ...posts.map(({ id }): [EntityType, number] => ['SocialPost', Number(id)]),
  ]);
  // Spreading `written` puts `comments` and `lastId` on the result itself, which lets `addComment`
  // take the whole of it and count on from there.
  return {
    accounts,
    sessions: new Sessions(),
    letters: [],
    photos: new Map(),
    flags: createFlags(content, posts, written.comments, active),
    posts,
    ...written,
    notifications: [],
    statements: new Map(),
  };
}

/** Who likes and follows what, spread so that every thing has its own number. Newcomers have not liked anything yet. */
function createFlags(content: Content, posts: Post[], comments: Comment[], active: Account[]): Flags {
  const flags = new Flags();
  // 7 and 23 share no factor, so 23 neighbouring places give 23 different remainders, and `share`
  // of them pass. With seed 1 and share 3, place 2 gives (14 + 11) % 23 = 2 and is in; place 3
  // gives 9 and is out.
  const some = (seed: number, share: number) => active.filter(({ points }, place) => points > 0 && (place * 7 + seed * 11) % 23 < share);
  for (const [place, { teaser }] of everything(content).entries()) {
    for (const { user } of some(place, place % 9)) flags.set('Like', teaser.uuid, user.id, true);
  }
  for (const [place, post] of posts.entries())
    for (const { user } of some(place, 4 + (place % 12))) flags.set('LikePost', post.uuid, user.id, true);
  for (const { id, uuid } of comments) for (const { user } of some(id, id % 4)) flags.set('LikeComment', uuid, user.id, true);
  for (const [place, followed] of active.entries()) {
    // The share runs from 3 to 10, and the person is taken out, so nobody follows themselves.
    const followers = some(place + 3, 3 + (place % 8)).filter((one) => one !== followed);
    for (const { user } of followers) flags.set('FollowUser', followed.user.uuid, user.id, true);
  }
  const kept = [content.lessons[1], content.products[0], content.articles[0], content.products[4], content.videos[0], content.resources[0]];
  // The first active account holds the bookmarks; an index beyond the end of a list gives
  // undefined and is skipped.
  for (const item of kept) if (item) flags.set('Bookmark', item.teaser.uuid, active[0]!.user.id, true);
  return flags;
}
