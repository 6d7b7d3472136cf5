/*
 * Offers what can be done with a content item. Without a download the bookmark is drawn straight
 * away; otherwise a small trigger opens a Popup card that holds the bookmark with its title and a
 * row for the download. Whether the card is open is kept here: the trigger opens it, and Popup's
 * onClose and the download row close it.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Icon } from '@/platform/components/elementary/Icon';
import { Text } from '@/platform/components/elementary/Text';
import { TouchableOpacity } from '@/platform/components/elementary/TouchableOpacity';
import { BookmarkAE, type BookmarkProps } from '@/platform/components/flags/Bookmark';
import { useTranslations } from '@/platform/translations/useTranslations';
import { useStateSwitcher } from '@/platform/utils/useStateSwitcher';
import { Popup } from './Popup';

type Props = {
  entity: BookmarkProps['entity'];
  isDownloadable?: boolean;
  /**
   * Reached from the download row alone, so it has no effect unless isDownloadable is set.
   */
  onDownloadPress?: () => void;
  popupStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

/** What can be done with a content item: without a download, its bookmark alone */
export function MorePopup({ entity, isDownloadable, onDownloadPress, popupStyle, testID }: Props) {
  const [isOpen, open, close] = useStateSwitcher(false);
  const { f } = useTranslations();
  // This return has to stay below the hooks: isDownloadable may change while the component is
  // mounted, and React needs the same hooks in each render.
  if (!isDownloadable) return <BookmarkAE entity={entity} testID={testID && `${testID}-bookmark`} />;

  const download = () => {
    // Without a handler the press merely closes the card.
    onDownloadPress?.();
    close();
  };
  return (
    <Popup
      isVisible={isOpen}
      onClose={close}
      label={f('navigation.items.more')}
      contentStyle={[styles.card, popupStyle]}
      content={
        <>
          <BookmarkAE entity={entity} showTitle containerStyle={styles.row} testID={testID && `${testID}-bookmark`} />
          <TouchableOpacity hitSlop={{ left: 10, right: 10 }} onPress={download} style={styles.row} testID={testID && `${testID}-download`}>
            <Text type="body-small-bold" testID={testID && `${testID}-download-text`}>
              {f('actions.download')}
            </Text>
            <Icon.SVG name="Download" style={{ width: 16, height: 16 }} />
          </TouchableOpacity>
        </>
      }
    >
      <TouchableOpacity
        accessibilityLabel={f('navigation.items.more')}
        aria-expanded={isOpen}
        hitSlop={10}
        onPress={open}
        style={styles.trigger}
        testID={testID}
      >
        <Icon.SVG name="More" />
      </TouchableOpacity>
    </Popup>
  );
}

/**
 * Two rows of 45 fill the height of 90 that Popup gives a card by default, and the width 'auto'
 * replaces its fixed 248.
 */
const styles = StyleSheet.create({
  trigger: { width: 20, height: 20 },
  card: { width: 'auto', minWidth: 111, justifyContent: 'space-between', paddingHorizontal: 16 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8, height: 45 },
});
