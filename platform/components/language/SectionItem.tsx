import { StyleSheet, View } from 'react-native';
import { Icon } from '@/platform/components/elementary/Icon';
import { Loading } from '@/platform/components/elementary/Loading';
import { Text } from '@/platform/components/elementary/Text';
import { TouchableOpacity } from '@/platform/components/elementary/TouchableOpacity';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import type { SVGName } from '@/platform/config/types/drawings';
import type { ColorName } from '@/platform/config/types/palette';

type Props = {
  icon: SVGName;
  label: string;
  color: ColorName;
  onPress: () => void;
  /** Whether a spinner takes the place of the icon, and no press is heard */
  isLoading?: boolean;
  testID?: string;
};

const font = platformConfigStore.platformFonts['lang-help-section'];
const look = platformConfigStore.platformStyles['lang-help-container'];

export const SectionItem = ({ icon, label, color, onPress, isLoading, testID }: Props) => (
  <TouchableOpacity onPress={onPress} disabled={isLoading} hitSlop={12} style={styles.item}>
    {isLoading ? (
      <View style={styles.loading}>
        <Loading
          color={color === 'primaryBlack' ? 'dark-content' : 'light-content'}
          iconStyle={styles.loading}
          testID={testID && `${testID}-loading`}
        />
      </View>
    ) : (
      <Icon.SVG name={icon} style={{ stroke: colors[color] }} testID={testID && `${testID}-icon`} />
    )}
    <Text type={font} color={color} style={look?.textStyle} testID={testID}>
      {label}
    </Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  item: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  loading: { width: 20, height: 20 },
});
