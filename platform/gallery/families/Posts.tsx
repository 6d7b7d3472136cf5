/*
 * Shows a filter button, a full post, a deleted feed item and an editable picture. The last three
 * all draw on one sample post, which is exported so that other gallery parts can build on it too.
 */
import { FilterButton, Post, SocialFeedItem } from '@/platform/components';
import { Media } from '@/platform/components/social/Media';
import { Bundle, EntityType } from '@/platform/api/generated/schema';
import type { FeedPost } from '@/platform/community/posts/useSocialFeed';
import { DEFAULT_OPTION, FILTERS_OPTIONS } from '@/platform/constants/filters';
import { ContentFrame } from '@/platform/gallery/ContentFrame';
import { Example } from '@/platform/gallery/Example';
import { picture } from '@/platform/gallery/sampleContent';

/**
 * Counted in seconds, created lies 90,000 seconds, or 25 hours, before the module loaded; it is
 * not worked out again on later renders. The text has a line break and a second line in Arabic,
 * which runs from right to left. The picture must stay first in media, because the Media example
 * takes entry 0.
 */
export const post: FeedPost = {
  id: '1',
  uuid: '1',
  bundle: Bundle.Post,
  sourceName: null,
  post: 'Gift table done! Which ribbon would you take?\nالأحمر أم الأزرق؟',
  created: Date.now() / 1000 - 90_000,
  author: {
    id: '7',
    uuid: '7',
    bundle: Bundle.User,
    firstName: 'Ana',
    lastName: 'Silva',
    photo: null,
    brand: null,
    city: null,
    retailer: null,
    door: null,
  },
  tags: ['Seasonal', 'Service'].map((name) => ({ id: name, uuid: name, name, platform: null, points: null })),
  commentCount: 3,
  media: [
    { __typename: 'ImageDTO', id: 'table', type: EntityType.Image, url: picture('scenes/gift-table.jpg').url, style: null },
    { __typename: 'PostVideo', id: '1', type: EntityType.Video },
  ],
};

/**
 * The deleted item is a copy with one more field, so the shared post stays undeleted for the other
 * examples. The assertions on media hold only while the sample post has at least one entry.
 */
export const Posts = () => (
  <ContentFrame>
    <Example name="FilterButton" onDark>
      <FilterButton selectedFilter={DEFAULT_OPTION} filters={FILTERS_OPTIONS} onLocationChanged={() => undefined} testID="filter" />
    </Example>
    <Example name="Post" note="two lines, two tags, a picture and a video">
      <Post item={post} testID="post" />
    </Example>
    <Example name="SocialFeedItem" note="deleted">
      <SocialFeedItem item={{ ...post, isDeleted: true }} testID="deleted" />
    </Example>
    <Example name="Media" note="editable">
      <Media item={post.media![0]!} index={0} editable style={{ height: 200 }} />
    </Example>
  </ContentFrame>
);
