import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Icon } from '@/platform/components/elementary/Icon';
import { platformConfigStore } from '@/platform/config/store';
import type { LockedBadgeType } from '@/platform/config/types/constants/values';
import { Box } from '@/platform/device/box';

type Props = { type?: LockedBadgeType; style?: StyleProp<ViewStyle>; testID?: string };

const looks = platformConfigStore.platformStyles.chip['chip-locked-icon'];

/** Marks an item that the user can't open yet */
export const ChipLockedIcon = ({ type = 'default', style, testID }: Props) => (
  <Box style={[styles.badge, { backgroundColor: looks[type].backgroundColor }, style, looks.container]} testID={testID}>
    <Icon.ColorSVG name="LockedSmall" style={{ stroke: looks[type].stroke }} />
  </Box>
);

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: 16,
    end: 16,
    width: 40,
    height: 28,
    borderRadius: 4,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
