/*
 * Shows notification cards, author badges and the unread mark with made-up content. The cards
 * differ in which optional props they get: one has an icon and a link, one an author and a type in
 * place of a header, and one a long text. The author examples reuse the same person and vary only
 * the notification type.
 */
import { View } from 'react-native';
import { NotificationType } from '@/platform/api/generated/schema';
import { NotificationAuthor, NotificationCard, NotificationIndicator } from '@/platform/components';
import { colors } from '@/platform/config/assets';
import { Example } from '@/platform/gallery/Example';

/**
 * Shared by the comment card and the author examples, so a change to the name shows in both.
 */
const ana = { id: '1', firstName: 'Ana', lastName: 'Silva' };
/**
 * Returns undefined and changes nothing, so pressing or closing a card does not make this page
 * remove it.
 */
const ignore = () => undefined;

export const Notifications = () => (
  <>
    <Example name="NotificationCard" note="gift, comment, long" onDark>
      <View style={{ gap: 8, alignItems: 'flex-start' }}>
        <NotificationCard
          uid="gift"
          header="Gift"
          desc="Your new rank comes with a gift. Send us an email to receive it."
          svgName="Gift"
          linkLabel="Email"
          onClose={ignore}
          onPress={ignore}
        />
        <NotificationCard
          uid="comment"
          desc="Ana Silva replied to your comment."
          author={ana}
          notificationType={NotificationType.ContentCommentReplied}
          onClose={ignore}
          onPress={ignore}
        />
        <NotificationCard
          uid="long"
          header="New Castellor lesson"
          desc="What every advisor wants to know about the care of very dry and very sensitive skin in winter is now available."
          onClose={ignore}
          onPress={ignore}
        />
      </View>
    </Example>
    <Example name="NotificationAuthor" note="likes, comments, follows">
      <View style={{ flexDirection: 'row', gap: 24, padding: 8 }}>
        {[NotificationType.PostLiked, NotificationType.PostCommented, NotificationType.UserFollowed].map((type) => (
          <NotificationAuthor key={type} author={ana} notificationType={type} />
        ))}
      </View>
    </Example>
    <Example name="NotificationIndicator">
      <View style={{ width: 24, height: 24, backgroundColor: colors.primary5 }}>
        <NotificationIndicator />
      </View>
    </Example>
  </>
);
