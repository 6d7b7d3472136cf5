import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Icon } from '@/platform/components/elementary/Icon';
import { Text } from '@/platform/components/elementary/Text';
import { TouchableOpacity } from '@/platform/components/elementary/TouchableOpacity';
import { colors } from '@/platform/config/assets';
import { useTranslations } from '@/platform/translations/useTranslations';

type Props = { onPress: () => void; style?: StyleProp<ViewStyle>; testID?: string };

/** A row that downloads what it stands beside */
export function Download({ onPress, style, testID = '' }: Props) {
  const { f } = useTranslations();
  return (
    <TouchableOpacity
      hitSlop={{ top: 10, bottom: 10, left: 4, right: 4 }}
      onPress={onPress}
      style={[styles.row, style]}
      testID={`${testID}-download`}
    >
      <Text type="body-bold" color="primary1" testID={`${testID}-download-text`}>
        {f('actions.download')}
      </Text>
      <Icon.ColorSVG name="Download" style={{ stroke: colors.primary1 }} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 8 } });
