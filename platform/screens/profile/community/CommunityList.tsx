/*
 * Lists the posts of one user, as full feed items or as gallery tiles, and loads more on a press.
 * Both views draw on the same feed state; the gallery merely filters what has been loaded. The
 * spinner, the empty text and the link for more depend on the loading flag, the posts shown and
 * the paging data.
 */
import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useSocialFeed } from '@/platform/community/posts/useSocialFeed';
import { LinkAE } from '@/platform/components/elementary/Link';
import { Loading } from '@/platform/components/elementary/Loading';
import { SocialFeedItem } from '@/platform/components/social/SocialFeedItem';
import { OFFSET } from '@/platform/constants/limits';
import { socialRoutes } from '@/platform/constants/routes';
import { EmptyState } from '@/platform/screens/profile/EmptyState';
import { useUserProfileContext } from '@/platform/screens/profile/UserProfileContext';
import { useTranslations } from '@/platform/translations/useTranslations';
import { GalleryTile } from './GalleryTile';

type Props = { userId: string; isGallery: boolean; testID: string };

export function CommunityList({ userId, isGallery, testID }: Props) {
  const { f } = useTranslations();
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { isCurrentUser, firstName } = useUserProfileContext();
  const { state, loading, loadMore } = useSocialFeed({ userIds: [userId] }, OFFSET);
  const { items, meta } = state;
  // Posts with missing or empty `media` drop out. If ten posts are loaded and two have media, the
  // gallery has two tiles.
  const shown = isGallery ? items.filter(({ media }) => media?.length) : items;
  const openTag = (tagId: string) => navigation.navigate(socialRoutes.SOCIAL_FEED_BY_TAG, { tagId });
  // Speaks to the owner directly and names the person otherwise; a missing first name becomes an
  // empty string.
  const nothing = isCurrentUser
    ? f('pages.profile.communitySection.posts.noData')
    : f('pages.profile.communitySection.posts.noData.withFirstName', { firstName: firstName ?? '' });
  // The link for more follows the paging of the feed, not the number of posts shown. With offset
  // 20, limit 10 and total 45 it stays, as 30 < 45; at offset 40 it goes, as 50 < 45 is false. In
  // the gallery it can stand below the empty text, when no loaded post has media but more posts
  // remain.
  return (
    <View>
      <View style={isGallery && styles.gallery}>
        {shown.map((post) =>
          isGallery ? (
            <GalleryTile key={post.id} post={post} testID={`${testID}-image`} />
          ) : (
            <SocialFeedItem key={post.id} item={post} onTagPress={openTag} testID={testID} />
          ),
        )}
      </View>
      {loading && <Loading style={styles.loading} testID={`${testID}-loading`} />}
      {!loading && shown.length === 0 && <EmptyState titleText={nothing} testID={testID} />}
      {!loading && meta.offset + meta.limit < meta.total && (
        <LinkAE
          label={f('common.lists.loadMore')}
          analyticsID="products-more"
          onPress={() => void loadMore()}
          containerStyle={styles.more}
          testID={`${testID}-more-button`}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  gallery: { flexDirection: 'row', flexWrap: 'wrap' },
  loading: { flexGrow: 0, paddingVertical: 48 },
  more: { alignSelf: 'center', marginVertical: 24 },
});
