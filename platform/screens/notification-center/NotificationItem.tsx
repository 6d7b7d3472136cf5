/*
 * Wraps a notification in a row that can be swiped to reveal a delete button, and removes it from
 * view once the deletion has succeeded. Both the swiped button and the close button inside the
 * content lead to the same remove function, which hands the pending result to the parent. A
 * listener shared by the rows of this module keeps one of them open at a time: the row about to
 * open announces its id, and the others close.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import ReanimatedSwipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';
import { NotificationStatus } from '@/platform/api/generated/schema';
import type { NotificationItemFragment } from '@/platform/api/operations';
import { Separator } from '@/platform/components/elementary/Separator';
import { Text } from '@/platform/components/elementary/Text';
import { TouchableOpacity, type TouchableOpacityProps } from '@/platform/components/elementary/TouchableOpacity';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import { isRightToLeft } from '@/platform/device/layoutDirection';
import { useTranslations } from '@/platform/translations/useTranslations';
import { EventSource } from '@/platform/utils/EventSource';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
import { NotificationContent } from './NotificationContent';
import { useNotificationTexts } from './useNotificationTexts';
import { useRemoveNotification } from './useRemoveNotification';

/**
 * With a friction of 1 the row follows the finger one to one.
 */
const FRICTION = 1;
/**
 * Distance after which a released row settles open. The button is 92 wide, so a drag of 40, a
 * little less than half of it, is enough.
 */
const THRESHOLD = 40;

const { showSeparator } = platformConfigStore.platformConstants['notification-center'];
const font = platformConfigStore.platformFonts['notification-center']['remove-notification'];

/** Tells the id of the row that opens, so that all others close. */
const swipedListener = new EventSource<string>();

type Props = {
  item: NotificationItemFragment;
  /** Called at once on removal, with a promise of whether the notification is gone */
  onRemove: (removal: Promise<boolean>) => void;
  testID: string;
};

/** A notification, which goes when it is swiped to its end and deleted */
export function NotificationItem({ item, onRemove, testID }: Props) {
  const { id, date, status, type, notificationSubject: subject } = item;
  // Hides the row as soon as its deletion is confirmed, without waiting for the list to load
  // again.
  const [isVisible, setVisible] = useState(true);
  const row = useRef<SwipeableMethods>(null);
  const { removeNotificationById, loading } = useRemoveNotification();
  const { sentence } = useNotificationTexts(type, subject);
  // What add returns becomes the cleanup of the effect, and the subscription is renewed if the row
  // gets another id.
  useEffect(
    () =>
      swipedListener.add((opened) => {
        // The row that opens hears its own announcement too and must ignore it, or it would close
        // itself.
        if (opened !== id) row.current?.close();
      }),
    [id],
  );
  // Stands after the hooks, which have to run for a hidden row as well. It also guarantees the
  // content a subject that is not null.
  if (!subject || !isVisible) return null;

  // The parent receives the promise while the deletion is still running, so it can follow it from
  // the start. If it resolves to false, the row stays visible and can be tried again.
  const remove = () => {
    const removal = removeNotificationById(id, type);
    onRemove(removal);
    void removal.then((isGone) => setVisible(!isGone));
  };
  // The button lies at the end of the row, which is the left side in right-to-left layouts;
  // opening on focus has to pick the same side as the render property below. While a removal is
  // running the button is disabled.
  const renderAction = () => (
    <RemoveNotification
      sentence={sentence}
      onPress={remove}
      onFocus={() => (isRightToLeft() ? row.current?.openLeft() : row.current?.openRight())}
      onBlur={() => row.current?.close()}
      disabled={loading}
      testID={`${testID}-delete`}
    />
  );
  return (
    <>
      <ReanimatedSwipeable
        ref={row}
        friction={FRICTION}
        leftThreshold={THRESHOLD}
        rightThreshold={THRESHOLD}
        onSwipeableWillOpen={() => swipedListener.notify(id)}
        {...(isRightToLeft() ? { renderLeftActions: renderAction } : { renderRightActions: renderAction })}
      >
        <NotificationContent
          id={id}
          date={date}
          type={type}
          isUnread={status === NotificationStatus.Unread}
          subject={subject}
          onRemove={remove}
          testID={testID}
        />
      </ReanimatedSwipeable>
      {showSeparator && <Separator style={styles.separator} />}
    </>
  );
}

/**
 * Keys and screen readers find it only where the notification has no other button to delete it. It shows as long as it has the focus,
 * and names its notification, which browsers read after it.
 */
function RemoveNotification({ sentence, ...props }: TouchableOpacityProps & { sentence: string }) {
  // The spread comes first, so the label, the hiding and the style set here win over the same
  // properties from the caller. The spoken label joins the action with the sentence of the
  // notification, while the visible text is the action alone.
  const { f } = useTranslations();
  return (
    <TouchableOpacity
      {...props}
      accessibilityLabel={`${f('actions.delete')}, ${sentence}`}
      aria-hidden={IS_TABLET_SCREEN}
      focusable={!IS_TABLET_SCREEN}
      style={styles.remove}
    >
      <Text type={font} color="primaryWhite">
        {f('actions.delete')}
      </Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  separator: { marginHorizontal: 24 },
  remove: { width: 92, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.utilityError1 },
});
