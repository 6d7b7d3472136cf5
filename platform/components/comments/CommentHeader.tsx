import { StyleSheet, View } from 'react-native';
import { SocialUserPhoto } from '@/platform/components/avatars/SocialUserPhoto';
import { ActionPopup } from '@/platform/components/dialogs/ActionPopup';
import { Text } from '@/platform/components/elementary/Text';
import type { Comment, Reply } from '@/platform/community/comments/threads';
import { platformConfigStore } from '@/platform/config/store';
import { useSessionContext } from '@/platform/storage/SessionContext';
import { useTranslations } from '@/platform/translations/useTranslations';
import { formatCommentTime } from './commentTime';
import { fullName } from './mention';

type Props = {
  comment: Comment | Reply;
  /** Called with the author's id, or with none for the signed-in user */
  onPressAuthor: (id?: string) => void;
  onEdit: () => void;
  onDelete: () => void;
  testID: string;
};

const { commentTextType = 'body-small-bold-caps' } = platformConfigStore.platformFonts.comments ?? {};
const { abilityToViewOtherPeoplesProfiles, abilityToViewOwnProfile } = platformConfigStore.featureToggle;

/** Who wrote a comment and when, with what its author can do with it */
export function CommentHeader({ comment, onPressAuthor, onEdit, onDelete, testID }: Props) {
  const { f } = useTranslations();
  const { userData, language } = useSessionContext().sessionState;
  const { author, isChanged, changed, created } = comment;
  const isOwn = !author?.id || author.id === userData?.id;
  const opensProfile = abilityToViewOtherPeoplesProfiles || (isOwn && abilityToViewOwnProfile);
  const fromNow = formatCommentTime((isChanged && changed) || created, language);
  return (
    <View style={styles.row}>
      <SocialUserPhoto
        userId={author?.id}
        userFirstName={author?.firstName}
        userLastName={author?.lastName}
        smallImage={author?.photo?.style?.sm}
        fullImage={author?.photo?.url}
        clickable={opensProfile}
        testID={testID}
      />
      <View style={styles.names}>
        <Text
          type={commentTextType}
          numberOfLines={1}
          onPress={opensProfile ? () => onPressAuthor(isOwn ? undefined : author.id) : undefined}
          testID={`${testID}-author`}
        >
          {fullName(author?.firstName, author?.lastName)}
        </Text>
        <Text type="body-small" color="primary3" testID={`${testID}-time`}>
          {isChanged ? f('pages.comments.edited', { fromNow }) : fromNow}
        </Text>
      </View>
      {isOwn && <ActionPopup onEdit={onEdit} onDelete={onDelete} testID={testID} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  // The time goes below a name that leaves no room for it.
  names: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
});
