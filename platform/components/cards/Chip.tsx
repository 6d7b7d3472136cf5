import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Label } from '@/platform/components/elementary/Label';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import { Box } from '@/platform/device/box';

type Props = {
  label: string;
  /** Colours of the chip: "white", or anything else for the build's own */
  type?: string;
  /** Position of the chip on its picture */
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

const { defaultBackgroundColor, defaultTextColor, container } = platformConfigStore.platformStyles.chip.chip;
const font = platformConfigStore.platformFonts.chip.chip.text;

/** A word on a picture: what makes the item important, or that it is live */
export const Chip = ({ label, type, style, testID }: Props) => {
  const isWhite = type === 'white';
  return (
    <Box
      style={[styles.chip, { backgroundColor: isWhite ? colors.primaryWhite : defaultBackgroundColor }, style, container]}
      testID={testID}
    >
      <Label type={font} color={isWhite ? 'primaryBlack' : defaultTextColor} numberOfLines={1} testID={testID && `${testID}-text`}>
        {label}
      </Label>
    </Box>
  );
};

const styles = StyleSheet.create({
  chip: {
    position: 'absolute',
    top: 16,
    start: 16,
    minHeight: 28,
    marginEnd: 24,
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 4,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
