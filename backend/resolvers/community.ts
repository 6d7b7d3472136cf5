/*
 * Answers and stores what people do with each other: comments, posts, likes, bookmarks and
 * following. Stored comments and posts hold just the id of their author; the show functions look
 * the person up and shape the answer. Likes, bookmarks and following are all flags that a user id
 * holds on a uuid, so one mutation sets them all. New likes, follows, comments and replies also
 * send news to the person concerned, unless that is the one who acted. Editing or deleting a
 * comment or post goes through find, which checks the author.
 */
import { GraphQLError } from 'graphql';
import type {
  Comment as CommentDto,
  EntityType,
  FlagType,
  NotificationType,
  PostDto,
  PostInput,
  UserDetailsDto,
} from '../../platform/api/generated/schema.ts';
import type { GraphQLContext } from '../context.ts';
import { teaserEntries } from '../content/entries.ts';
import { uuidOf } from '../content/identity.ts';
import { everything } from '../content/index.ts';
import { list, pageOf } from '../content/listing.ts';
import { learnerOf } from '../content/progress.ts';
import { terms } from '../content/terms.ts';
import { accountOf, members, type Account } from '../people/accounts.ts';
import { addComment, inThread, isAbout, repliesTo, threadOf, topLevel, type Comment } from '../people/comments.ts';
import { teaserOf, tell } from '../people/news.ts';
import { postFields, sorted, type Post } from '../people/posts.ts';
import type { State } from '../state.ts';
import { self } from './signedIn.ts';
import type { Resolvers } from './types.ts';

const unixSeconds = (moment: Date) => Math.round(moment.getTime() / 1000);

/** By id, and only for the one who wrote it where somebody wants to change it. */
function find<Kind extends { id: string | number; authorId: string }>(all: Kind[], id: string | number, author?: Account): Kind {
  // Compared as text, because comments have numbers as ids while posts have strings.
  const found = all.find((one) => String(one.id) === String(id));
  if (!found) throw new GraphQLError(`Nothing has the id ${id}`, { extensions: { code: '404' } });
  // Without an author nobody is checked, which is what reading and replying need. Changing
  // something must pass the account.
  if (author && found.authorId !== author.user.id) throw new GraphQLError('Somebody else wrote this', { extensions: { code: '403' } });
  return found;
}

function showComment(state: State, comment: Comment): CommentDto {
  const { accounts, comments } = state.people;
  const { id, uuid, body, authorId, created, changed } = comment;
  // The replies are shown by this same function, so a comment brings its whole branch along, down
  // to comments without replies.
  const replies = repliesTo(comments, comment);
  return {
    __typename: 'Comment',
    ...{ id: String(id), uuid, body },
    thread: threadOf(comment),
    created: unixSeconds(created),
    changed: unixSeconds(changed ?? created),
    isChanged: Boolean(changed),
    author: teaserOf(accountOf(accounts, authorId)!),
    replyCount: replies.length,
    replies: replies.map((reply) => showComment(state, reply)),
  };
}

function showPost({ people }: State, post: Post): PostDto {
  // Reads the author at the moment of showing, so a new name or photo appears on old posts too.
  // The account has to stay in the list as long as its posts do, or this throws.
  const { user } = accountOf(people.accounts, post.authorId)!;
  const { id, uuid, firstName, lastName, photo, brand, city, retailer, door } = user;
  return {
    ...postFields(post),
    author: {
      __typename: 'PostAuthorDTO',
      ...{ id, uuid, firstName, lastName, photo, brand, retailer, door },
      bundle: 'User',
      city: city && { __typename: 'EntityTeaserDTO', id: city.id, uuid: city.uuid, name: city.name, sourceName: city.name },
    },
  };
}

const showUser = ({ user }: Account): UserDetailsDto => {
  // Names the fields one by one, so that others in the user record, such as the mail address, are
  // not sent to other people.
  const { id, uuid, firstName, lastName, language, description, city, photo, heroImage, roles } = user;
  return { __typename: 'UserDetailsDTO', ...{ id, uuid, firstName, lastName, language, description, city, photo, heroImage, roles } };
};

const followersOf = ({ people }: State, followed?: Account) => {
  // The flag lies on the uuid of the person followed, and its holders are the ids of the
  // followers. An unknown person has no followers, which gives an empty list and no error.
  const ids = followed ? people.flags.holders('FollowUser', followed.user.uuid) : new Set();
  return members(people.accounts).filter(({ user }) => ids.has(user.id));
};

/**
 * The opposite direction: flags are looked up by the person followed, so each member is asked
 * whether this follower is among the holders.
 */
const followedBy = ({ people }: State, follower?: Account) =>
  members(people.accounts).filter(({ user }) => follower && people.flags.holders('FollowUser', user.uuid).has(follower.user.id));

/**
 * Makes a resolver for one entity type. Replies are not counted: 3 comments with 4 replies between
 * them give 3.
 */
const countOf =
  (type: EntityType) =>
  (about: { id: string }, _: unknown, { state }: GraphQLContext) =>
    topLevel(state.people.comments.filter(isAbout(type, about.id))).length;

/** Whom a new flag concerns, and what that person is told. */
function toldOf(
  { people }: State,
  type: FlagType,
  uuid: string,
): { to: string; news: { type: NotificationType; id?: string } } | undefined {
  // The type decides whether the uuid means a person, a post or a comment. News goes out by user
  // id, so the uuid has to be traced to its owner.
  if (type === 'FollowUser') {
    const followed = accountOf(people.accounts, uuid);
    return followed && { to: followed.user.id, news: { type: 'UserFollowed' } };
  }
  if (type === 'LikePost') {
    const post = people.posts.find((one) => one.uuid === uuid);
    return post && { to: post.authorId, news: { type: 'PostLiked', id: post.id } };
  }
  // Other flags, such as bookmarks, concern nobody else.
  if (type !== 'LikeComment') return undefined;
  const comment = people.comments.find((one) => one.uuid === uuid);
  return (
    comment && {
      to: comment.authorId,
      news: { type: comment.entityType === 'SocialPost' ? 'PostCommentLiked' : 'ContentCommentLiked', id: String(comment.id) },
    }
  );
}

/**
 * Looks ids up and drops those that match nothing. Left out tags or media become empty lists, so
 * an update without them clears what the post had.
 */
function written({ post, tags, media }: PostInput, { people }: State): Pick<Post, 'text' | 'tags' | 'media'> {
  return {
    text: post,
    tags: terms.topics.filter(({ id }) => tags?.includes(id)),
    media: people.posts.flatMap((one) => one.media).filter(({ id }) => media?.includes(id)),
  };
}

export const community: Resolvers = {
  Query: {
    comments: (_, { entityId, entityType, thread, page }, { state }) => {
      const about = state.people.comments.filter(isAbout(entityType, entityId));
      // Only the outer comments are paged; their replies come along whole.
      const { items, meta } = pageOf(thread ? inThread(about, thread) : topLevel(about), page);
      return { items: items.map((comment) => showComment(state, comment)), meta };
    },
    // The user is sure to be there, because requireSignIn refuses anonymous callers for every
    // field outside its open set, and this one is not in it.
    flagStatus: (_, { uuid, type }, { state: { people }, user }) => people.flags.status(type, uuid, user!.id),
    bookmarks: (_, { facets, page, sorting }, { state: { content, people }, user }) => {
      const kept = everything(content).filter(({ teaser }) => people.flags.holders('Bookmark', teaser.uuid).has(user!.id));
      return list(
        teaserEntries(content, learnerOf(content, user!.id), kept),
        { facets, page, sorting, language: user?.language },
        { fields: ['bundle', 'brand'] },
      );
    },
    socialFeed: (_, { filters, page }, context) => {
      const { state } = context;
      const { location, brand, tagIds, userIds, followingOnly } = filters ?? {};
      // Undefined means no such filter, while an empty list means that the person follows nobody
      // and so sees an empty feed.
      const followed = followingOnly ? followedBy(state, self(context)).map(({ user }) => user.id) : undefined;
      // An unset or empty filter lets everything through. Within one filter a single match is
      // enough, so the tags 1 and 2 admit a post with only 2; the different filters must all hold.
      const holds = (wanted: string[] | null | undefined, own: string[]) => !wanted?.length || own.some((id) => wanted.includes(id));
      const found = sorted(state.people.posts).filter((post) => {
        const { user } = accountOf(state.people.accounts, post.authorId)!;
        const ids = (some?: { id: string }[] | null) => some?.map(({ id }) => id) ?? [];
        return (
          holds(userIds, [user.id]) &&
          holds(tagIds, ids(post.tags)) &&
          holds(brand, ids(user.brand)) &&
          holds(location, ids(user.location)) &&
          (!followed || followed.includes(user.id))
        );
      });
      const { items, meta } = pageOf(found, page);
      return { items: items.map((post) => showPost(state, post)), facets: [], meta };
    },
    post: (_, { id }, { state }) => showPost(state, find(state.people.posts, id)),
    userById: (_, { id }, { state: { people } }) => {
      // Searches the members only, so an account outside them counts as not found here.
      const account = accountOf(members(people.accounts), id);
      if (!account) throw new GraphQLError(`Nobody has the id ${id}`, { extensions: { code: '404' } });
      return showUser(account);
    },
    followers: (_, { userId, page }, { state }) => {
      const { items, meta } = pageOf(followersOf(state, accountOf(state.people.accounts, userId)), page);
      return { items: items.map(showUser), facets: [], meta };
    },
    following: (_, { userId, page }, { state }) => {
      const { items, meta } = pageOf(followedBy(state, accountOf(state.people.accounts, userId)), page);
      return { items: items.map(showUser), facets: [], meta };
    },
  },
  Mutation: {
    updateFlag: (_, { uuid, type, flagged }, { state, user }) => {
      const { flags } = state.people;
      // Has to be read before the flag is set, or the person would already be among the holders
      // and nobody would ever be told. Liking something twice thus sends news once.
      const isNew = flagged && !flags.holders(type, uuid).has(user!.id);
      flags.set(type, uuid, user!.id, flagged);
      const told = isNew ? toldOf(state, type, uuid) : undefined;
      if (told && told.to !== user!.id) tell(state, told.to, { ...told.news, author: user!.id });
      return flags.status(type, uuid, user!.id);
    },
    createComment: (_, { entityId, entityType, comment: body, parentId }, { state, user }) => {
      const { comments, posts } = state.people;
      // Trimming serves the check alone; the comment is stored as it was typed.
      if (!body.trim()) throw new GraphQLError('A comment needs words', { extensions: { code: '422' } });
      const parent = parentId == null ? undefined : find(comments, parentId);
      // A reply must be about the same thing as its parent, or it would hang in the thread of
      // another page.
      if (parent && !isAbout(entityType, entityId)(parent))
        throw new GraphQLError('This comment stands elsewhere', { extensions: { code: '422' } });
      const comment = addComment(state.people, { entityId, entityType, authorId: user!.id, body, parent });
      const isOnPost = entityType === 'SocialPost';
      const post = isOnPost ? posts.find(({ id }) => id === String(entityId)) : undefined;
      // One person at most is told. A reply is news for the author of the parent and not for the
      // author of the post; a first-level comment is news for the author of the post. Replying to
      // oneself tells nobody.
      if (parent && parent.authorId !== user!.id) {
        tell(state, parent.authorId, {
          type: isOnPost ? 'PostCommentReplied' : 'ContentCommentReplied',
          id: String(comment.id),
          author: user!.id,
        });
      } else if (!parent && post && post.authorId !== user!.id) {
        tell(state, post.authorId, { type: 'PostCommented', id: post.id, author: user!.id });
      }
      return showComment(state, comment);
    },
    // Changes the stored comment in place. Setting changed is what makes showComment report it as
    // edited.
    editComment: (_, { commentId, comment: body }, context) =>
      showComment(
        context.state,
        Object.assign(find(context.state.people.comments, commentId, self(context)), { body, changed: new Date() }),
      ),
    deleteComment: (_, { commentId }, context) => {
      const { people } = context.state;
      const comment = find(people.comments, commentId, self(context));
      // Comments that have this one as their top go with it. A new array takes the place of the
      // old, so code must read people.comments afresh and not hold on to it.
      people.comments = people.comments.filter((one) => one !== comment && one.top !== comment);
      return { success: true };
    },
    createPost: (_, { post }, { state, user }) => {
      // The counter is raised first and then used: from 41 the new post gets the id "42", and its
      // uuid is derived from "post 42".
      const id = String((state.people.lastId += 1));
      state.people.posts.push({ id, uuid: uuidOf(`post ${id}`), authorId: user!.id, created: new Date(), ...written(post, state) });
      return { id };
    },
    updatePost: (_, { id, post }, context) => {
      // Only text, tags and media are replaced; id, author and creation date stay. For a wrong id
      // or author find throws before anything changes.
      Object.assign(find(context.state.people.posts, id, self(context)), written(post, context.state));
      return { id };
    },
    deletePost: (_, { id }, context) => {
      const { people } = context.state;
      const post = find(people.posts, id, self(context));
      people.posts = people.posts.filter((one) => one !== post);
      return true;
    },
    deleteFollower: (_, { userId }, { state: { people }, user }) => {
      const follower = accountOf(people.accounts, userId);
      if (!follower) return { success: false };
      // The same flag that following sets, taken away from the other side: it lies on the uuid of
      // the signed-in person, and the follower is its holder.
      people.flags.set('FollowUser', user!.uuid!, follower.user.id, false);
      return { success: true };
    },
  },
  PostDTO: { commentCount: countOf('SocialPost') },
  BlogDetailsBFF: { commentCount: countOf('Node') },
  ExtendedEntityTeaser: { commentCount: countOf('Node') },
  LessonDetailsBFF: { commentCount: countOf('Node') },
  ProductDetailsBFF: { commentCount: countOf('Node') },
  ResourceDetailsBFF: { commentCount: countOf('Node') },
};
