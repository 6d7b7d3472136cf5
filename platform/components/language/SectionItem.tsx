import { StyleSheet } from 'react-native';
import { Icon } from '@/platform/components/elementary/Icon';
import { Text } from '@/platform/components/elementary/Text';
import { TouchableOpacity } from '@/platform/components/elementary/TouchableOpacity';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import type { SVGName } from '@/platform/config/types/drawings';
import type { ColorName } from '@/platform/config/types/palette';

type Props = { icon: SVGName; label: string; color: ColorName; onPress: () => void; testID?: string };

const font = platformConfigStore.platformFonts['lang-help-section'];
const look = platformConfigStore.platformStyles['lang-help-container'];

export const SectionItem = ({ icon, label, color, onPress, testID }: Props) => (
  <TouchableOpacity onPress={onPress} hitSlop={12} style={styles.item}>
    <Icon.SVG name={icon} style={{ stroke: colors[color] }} testID={testID && `${testID}-icon`} />
    <Text type={font} color={color} style={look?.textStyle} testID={testID}>
      {label}
    </Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({ item: { flexDirection: 'row', alignItems: 'center', gap: 8 } });
