import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { commonStyles } from '@/platform/components/elementary/commonStyles';
import { Icon } from '@/platform/components/elementary/Icon';
import { Text } from '@/platform/components/elementary/Text';
import { TouchableOpacity } from '@/platform/components/elementary/TouchableOpacity';
import { useTranslations } from '@/platform/translations/useTranslations';
import { useInternetContext } from '@/platform/utils/InternetContext';
import { useStateSwitcher } from '@/platform/utils/useStateSwitcher';
import { Popup } from './Popup';

type Props = {
  onEdit?: () => void;
  onDelete?: () => void;
  disabled?: boolean;
  /** Style of the card */
  popupRtlStyles?: StyleProp<ViewStyle>;
  testID?: string;
};

export const POPUP_WIDTH = 126;
export const POPUP_HEIGHT = 90;

/** What the author of a comment or post can do with it */
export function ActionPopup({ onEdit, onDelete, disabled = false, popupRtlStyles, testID }: Props) {
  const [isOpen, open, close] = useStateSwitcher(false);
  const { isInternetReachable } = useInternetContext();
  const { f } = useTranslations();

  const choose = (action?: () => void) => {
    close();
    // An editor takes the focus, and a dialog notes who has it: the closing card gives it back before.
    setTimeout(() => action?.(), 100);
  };

  return (
    <Popup
      isVisible={isOpen}
      onClose={close}
      label={f('navigation.items.more')}
      contentStyle={[styles.card, popupRtlStyles]}
      content={
        <>
          <TouchableOpacity activeOpacity={0.2} style={styles.row} onPress={() => choose(onEdit)}>
            <Text type="body" testID={testID && `${testID}-more-edit`}>
              {f('actions.edit')}
            </Text>
          </TouchableOpacity>
          <TouchableOpacity activeOpacity={0.2} style={styles.row} onPress={() => choose(onDelete)} disabled={!isInternetReachable}>
            <Text type="body" color={isInternetReachable ? undefined : 'inactive1'} testID={testID && `${testID}-more-delete`}>
              {f('actions.delete')}
            </Text>
          </TouchableOpacity>
        </>
      }
    >
      <TouchableOpacity
        activeOpacity={0.2}
        accessibilityLabel={f('navigation.items.more')}
        aria-expanded={isOpen}
        hitSlop={12}
        onPress={open}
        disabled={disabled}
        testID={testID && `${testID}-more`}
      >
        <Icon.SVG name="CommentsMore" />
      </TouchableOpacity>
    </Popup>
  );
}

const styles = StyleSheet.create({
  card: { width: POPUP_WIDTH, height: POPUP_HEIGHT, ...commonStyles.tileShadow },
  row: { flexDirection: 'row', alignItems: 'center', height: POPUP_HEIGHT / 2, paddingStart: 16 },
});
