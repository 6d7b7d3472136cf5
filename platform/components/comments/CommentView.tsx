import { StyleSheet, View } from 'react-native';
import { ConfirmDialog } from '@/platform/components/dialogs/ConfirmDialog';
import { Link } from '@/platform/components/elementary/Link';
import { Loading } from '@/platform/components/elementary/Loading';
import { SocialLike } from '@/platform/components/social/SocialLike';
import { type CommentedEntity, commentEvents, CommentEventNames } from '@/platform/community/comments/commentEvents';
import type { Comment, Reply } from '@/platform/community/comments/threads';
import { useComment } from '@/platform/community/comments/useComment';
import { COMMENTS_OFFSET } from '@/platform/community/comments/useCommentsList';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import { useTranslations } from '@/platform/translations/useTranslations';
import { useLatestRequest } from '@/platform/utils/useLatestRequest';
import { useStateSwitcher } from '@/platform/utils/useStateSwitcher';
import { CommentBody } from './CommentBody';
import { CommentHeader } from './CommentHeader';
import { RepliesCount } from './RepliesCount';

type Props = {
  data: Comment | Reply;
  entity: CommentedEntity;
  /** Given for what can have replies */
  loadReplies?: (thread: string, page: { offset: number; limit: number }) => Promise<void>;
  onPressAuthor: (id?: string) => void;
  testID: string;
};

const { commentTextType = 'body-small-bold-caps' } = platformConfigStore.platformFonts.comments ?? {};
const look = platformConfigStore.platformStyles.comments;

/** A comment with the replies to it that are loaded */
export function CommentView({ data, entity, loadReplies, onPressAuthor, testID }: Props) {
  const { f } = useTranslations();
  const { deleteComment, deleteLoading } = useComment();
  const [isDeleting, askToDelete, closeDialog] = useStateSwitcher(false);
  const { uuid, thread, author, replyTo, replyCount } = data;
  const { replies } = { replies: [], ...data };
  const { activity, ask } = useLatestRequest();
  const hasMoreReplies = !activity && (replyCount ?? 0) > replies.length;

  return (
    <View style={styles.comment} testID={testID}>
      <CommentHeader
        comment={data}
        onPressAuthor={onPressAuthor}
        onEdit={() => commentEvents.emit(CommentEventNames.EditComment, { ...entity, comment: data })}
        onDelete={askToDelete}
        testID={testID}
      />
      <CommentBody comment={data} testID={testID} />
      <View style={styles.footer}>
        {uuid && (
          <SocialLike uuid={uuid} authorId={author?.id} type={replyTo ? 'respond' : 'new'} color={colors.primaryBlack} testID={testID} />
        )}
        {Boolean(replyCount) && <RepliesCount count={replyCount} testID={testID} />}
        <Link
          label={f('pages.comments.reply')}
          fontType={commentTextType}
          color="primaryBlack"
          onPress={() => commentEvents.emit(CommentEventNames.ReplyComment, { ...entity, comment: data })}
          testID={`${testID}-reply`}
        />
      </View>
      {replies.map((reply, index) => (
        <View key={reply.uuid ?? reply.id} style={styles.reply}>
          <CommentView data={reply} entity={entity} onPressAuthor={onPressAuthor} testID={`${testID}-item-${index}`} />
        </View>
      ))}
      {loadReplies && hasMoreReplies && (
        <Link
          label={f('pages.comments.showReplies')}
          fontType={commentTextType}
          color="primaryBlack"
          textStyle={look?.showMore}
          onPress={() => void ask('loading', () => loadReplies(thread ?? '', { offset: replies.length, limit: COMMENTS_OFFSET }))}
          containerStyle={styles.showReplies}
          testID={`${testID}-show-replies`}
        />
      )}
      {(activity || deleteLoading) && <Loading style={styles.loading} testID={`${testID}-loading`} />}
      <ConfirmDialog
        visible={isDeleting}
        title={f('common.dialog.confirmation')}
        subTitle={f('popup.comment.delete.text')}
        confirmLabel={f('actions.delete')}
        onConfirm={() => void deleteComment(data, entity, closeDialog)}
        cancelLabel={f('actions.cancel')}
        onCancel={closeDialog}
        loading={deleteLoading}
        style={look?.deleteDialogContainerStyle}
        testID={`${testID}-delete`}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  comment: { gap: 12 },
  footer: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  reply: { marginStart: 24 },
  showReplies: { alignSelf: 'flex-start', marginStart: 24 },
  loading: { height: 40 },
});
