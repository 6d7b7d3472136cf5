import { type GestureResponderEvent, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { colors } from '@/platform/config/assets';
import type { ColorName } from '@/platform/config/types/palette';
import type { TextStyleKey } from '@/platform/config/types/textStyles';
import { useTranslations } from '@/platform/translations/useTranslations';
import { DialogButton } from './DialogButton';

type Press = (event: GestureResponderEvent) => void;

type Props = {
  onCancel: Press;
  /** Called by the Confirm button, which shows only with this */
  onConfirm?: Press;
  fonts?: { cancel: TextStyleKey; confirm: TextStyleKey };
  color?: ColorName;
  labelStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  cancelTestID?: string;
  confirmTestID?: string;
};

const defaultFonts = { cancel: 'body', confirm: 'body-bold' } as const;

/** The row at the end of a dialog */
export function DialogButtons({
  onCancel,
  onConfirm,
  fonts = defaultFonts,
  color = 'accent1',
  labelStyle,
  style,
  cancelTestID,
  confirmTestID,
}: Props) {
  const { f } = useTranslations();
  const look = { color, textStyle: [styles.label, labelStyle] };
  return (
    <View style={[styles.row, style]}>
      <DialogButton {...look} label={f('actions.cancel')} fontType={fonts.cancel} onPress={onCancel} testID={cancelTestID} />
      {onConfirm && (
        <DialogButton {...look} label={f('common.dialog.confirm')} fontType={fonts.confirm} onPress={onConfirm} testID={confirmTestID} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    gap: 32,
    paddingVertical: 16,
    paddingHorizontal: 24,
    borderTopWidth: 1,
    borderTopColor: colors.borderDark,
  },
  label: { textTransform: 'uppercase' },
});
