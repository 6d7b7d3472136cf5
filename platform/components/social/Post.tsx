/*
 * Shows a post with its author, text, tags, media, like button and comment count, and lets the
 * author edit or delete it. Being online governs nearly all of it: without a connection the
 * presses are off and the colours turn grey. Deleting goes from the popup to the isDeleting state,
 * then to the confirm dialog, then to useDeletePost, which asks the backend and reports back
 * through onDone. The parent hears of it through onDeletePost and decides what takes the post's
 * place, as SocialFeedItem does.
 */
import { type NavigationProp, useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSocialEvents } from '@/platform/analytics/socialEvents';
import { EntityType } from '@/platform/api/generated/schema';
import { useDeletePostMutation } from '@/platform/api/operations';
import { CommentsCount } from '@/platform/components/comments/CommentsCount';
import { ActionPopup } from '@/platform/components/dialogs/ActionPopup';
import { ConfirmDialog } from '@/platform/components/dialogs/ConfirmDialog';
import { Text } from '@/platform/components/elementary/Text';
import { TouchableOpacity } from '@/platform/components/elementary/TouchableOpacity';
import type { FeedPost } from '@/platform/community/posts/useSocialFeed';
import { colors } from '@/platform/config/assets';
import type { AllRoutes } from '@/platform/constants/routeParams';
import { routes } from '@/platform/constants/routes';
import { postPage } from '@/platform/navigation/itemPages';
import { pushPage } from '@/platform/navigation/openPage';
import { useSessionContext } from '@/platform/storage/SessionContext';
import { useTranslations } from '@/platform/translations/useTranslations';
import { useInternetContext } from '@/platform/utils/InternetContext';
import { PostAuthor } from './PostAuthor';
import { SocialLike } from './SocialLike';
import { SocialMediaCarousel } from './SocialMediaCarousel';

export type PostProps = {
  item: FeedPost;
  /**
   * Without this callback the tags still look the same, but pressing one does nothing.
   */
  onTagPress?: (id: string, name?: string | null) => void;
  /**
   * Runs after the backend has confirmed the deletion, not when the user confirms the dialog.
   */
  onDeletePost?: (id: string) => void;
  /** Whether presses don't lead to the post's own page, as on that page itself */
  disableGoToPostDetails?: boolean;
  wrapperStyle?: StyleProp<ViewStyle>;
  testID: string;
};

/** What somebody wrote for everybody, with pictures, likes and comments */
export function Post({ item, onTagPress, onDeletePost, disableGoToPostDetails = false, wrapperStyle, testID }: PostProps) {
  const { f } = useTranslations();
  const navigation = useNavigation<NavigationProp<AllRoutes>>();
  const route = useRoute();
  const { isInternetReachable } = useInternetContext();
  const { userData } = useSessionContext().sessionState;
  // Set by the popup and cleared on cancel or success, so after a failed deletion the dialog stays
  // open for another try. Losing the connection hides the dialog without clearing this, so it
  // comes back once the connection does.
  const [isDeleting, setDeleting] = useState(false);
  // The dialog is closed before the parent is told, because the parent may then remove this
  // component.
  const { deletePost, loading } = useDeletePost(item, (id) => {
    setDeleting(false);
    onDeletePost?.(id);
  });

  const { id, uuid, post, author, tags, media, created, commentCount } = item;
  // The Boolean check matters when both ids are missing: undefined === undefined would otherwise
  // make an authorless post the user's own and show the edit and delete menu.
  const isOwn = Boolean(author?.id) && author?.id === userData?.id;
  // An unknown connection state (null or undefined) counts as offline. When this is false, the
  // text and the carousel get no press handler at all, and the comments button is disabled.
  const canOpen = !disableGoToPostDetails && Boolean(isInternetReachable);
  const open = () => void pushPage(navigation, postPage(id, { author: author?.firstName }));
  // Shared by the like and comment counts, so both turn grey together when offline.
  const color = isInternetReachable ? colors.primaryBlack : colors.inactive1;

  return (
    <View style={[styles.post, wrapperStyle]} testID={testID}>
      <View style={styles.row}>
        <View style={styles.author}>
          <PostAuthor
            authorId={author?.id}
            authorFirstName={author?.firstName}
            authorLastName={author?.lastName}
            smallImage={author?.photo?.style?.sm}
            fullImage={author?.photo?.url}
            created={created}
            testID={testID}
          />
        </View>
        {isOwn && (
          <ActionPopup
            disabled={!isInternetReachable}
            onEdit={() => navigation.navigate(routes.CREATE_POST, { postId: id, prevScreenName: route.name })}
            onDelete={() => setDeleting(true)}
            testID={testID}
          />
        )}
      </View>
      {post && (
        <Text type="body-small" onPress={canOpen ? open : undefined} testID={`${testID}-text`}>
          {post}
        </Text>
      )}
      {tags && tags.length > 0 && (
        <View style={styles.tags}>
          {tags.map((tag) => (
            <Text
              key={tag.uuid ?? tag.id}
              type="body-small"
              color={isInternetReachable ? 'accent1' : 'inactive1'}
              disabled={!isInternetReachable}
              onPress={() => onTagPress?.(tag.id, tag.name)}
            >
              {`#${tag.name} `}
            </Text>
          ))}
        </View>
      )}
      {media && media.length > 0 && <SocialMediaCarousel media={media} onPress={canOpen ? open : undefined} testID={`${testID}-media`} />}
      <View style={styles.row}>
        {author?.id && uuid && (
          <SocialLike
            type="post"
            uuid={uuid}
            postId={id}
            post={post}
            media={media}
            authorId={author.id}
            postTitle={f('pages.postDetails.title', { authorName: author.firstName })}
            color={color}
            testID={testID}
          />
        )}
        <TouchableOpacity accessibilityRole="link" accessibilityLabel={f('pages.comments.title')} disabled={!canOpen} onPress={open}>
          <CommentsCount
            entityId={id}
            entityType={EntityType.SocialPost}
            commentCount={commentCount}
            color={color}
            testID={`${testID}-comments`}
          />
        </TouchableOpacity>
      </View>
      <ConfirmDialog
        visible={isDeleting && Boolean(isInternetReachable)}
        title={f('common.dialog.confirmation')}
        subTitle={f('pages.socialFeed.post.deleteDialog.subtitle')}
        confirmLabel={f('actions.delete')}
        onConfirm={() => void deletePost()}
        cancelLabel={f('actions.cancel')}
        onCancel={() => setDeleting(false)}
        loading={loading}
        testID={`${testID}-delete`}
      />
    </View>
  );
}

/**
 * Wraps the delete mutation so that onDone runs on real success alone. Every failure ends in the
 * catch below, so callers need no error handling of their own and learn of a failure just by
 * onDone not being called.
 */
function useDeletePost({ id, post, tags }: FeedPost, onDone: (id: string) => void) {
  const [remove, { loading }] = useDeletePostMutation();
  const { sendAE_SocialDeleted } = useSocialEvents();
  const deletePost = async () => {
    try {
      const { data } = await remove({ variables: { id } });
      // A reply can arrive without an error and still not confirm the deletion. Throwing sends
      // that case down the same path as a failed request, which skips both the analytics event and
      // onDone.
      if (!data?.deletePost) throw new Error('The backend keeps the post');
      // Not awaited, so analytics can't delay the update of the screen. A tag without a name is
      // reported as an empty string, which keeps the list as long as the post's tags.
      void sendAE_SocialDeleted({ id, post, tags: tags?.map(({ name }) => name ?? '') });
      onDone(id);
    } catch (error) {
      // The error stops here; the promise of deletePost still resolves, which is why the dialog
      // can call it with `void`.
      console.warn('The post is not deleted', error);
    }
  };
  return { deletePost, loading };
}

/**
 * The author takes all the free width of the row, which pushes the popup button to the far end.
 */
const styles = StyleSheet.create({
  post: { gap: 16, padding: 24 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  author: { flex: 1 },
  tags: { flexDirection: 'row', flexWrap: 'wrap' },
});
