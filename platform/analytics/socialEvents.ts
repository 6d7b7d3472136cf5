/*
 * Sends the events for social posts that are published, deleted or liked, each with the id, kind
 * and author of the post. The senders sit in one module-level object, so the hook returns the same
 * functions on every render.
 */
import { EmptyValue_AE } from '@/platform/constants/limits';
import { sessionStorage } from '@/platform/storage/sessionStorage';
import { sendAnalyticsEvent } from './sender';

type Post = {
  id?: string | null;
  /** Id of the author */
  author?: string | null;
  post?: string | null;
  media?: readonly unknown[] | null;
  tags?: readonly string[] | null;
};
type LikedPost = Post & { like?: boolean; postTitle?: string | null };

/**
 * Without media the answer is "text" even when the text is missing too.
 */
export function getSocialPostType({ post, media }: Pick<Post, 'post' | 'media'>): 'text' | 'image' | 'text+image' {
  if (!media?.length) return 'text';
  return post ? 'text+image' : 'image';
}

/**
 * `||` lets empty strings fall through as well: a post without an author is put down to the stored
 * user, then to the empty marker.
 */
const describe = (post: Post) => ({
  post_id: post.id || EmptyValue_AE,
  post_type: getSocialPostType(post),
  post_author: post.author || sessionStorage.getItem('userData')?.id || EmptyValue_AE,
});

const describeWithTags = (post: Post) => ({ ...describe(post), post_tags: post.tags?.join(', ') || EmptyValue_AE });

/**
 * A press on a liked post takes the like back, so `like: true` sends -1, and false or missing
 * sends 1.
 */
const senders = {
  sendAE_SocialPost: (post: Post) => sendAnalyticsEvent('social_post', describeWithTags(post)),
  sendAE_SocialDeleted: (post: Post) => sendAnalyticsEvent('social_deleted', describeWithTags(post)),
  /** `like` says whether the post was liked before the press. */
  sendAE_SocialLike: ({ like, postTitle, ...post }: LikedPost) =>
    sendAnalyticsEvent('social_like', { post_like: like ? -1 : 1, post_title: postTitle || EmptyValue_AE, ...describe(post) }),
};

export const useSocialEvents = () => senders;
