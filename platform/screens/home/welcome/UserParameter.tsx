import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Text } from '@/platform/components/elementary/Text';
import { TouchableOpacity } from '@/platform/components/elementary/TouchableOpacity';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import { useTranslations } from '@/platform/translations/useTranslations';

type Props = {
  value?: string | number | null;
  title: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  testID: string;
};

const { titleColor = colors.primaryBlack, subtitleColor = colors.primary3 } = platformConfigStore.platformConstants.home['user-parameter'];
const { valueFont, titleFont } = platformConfigStore.platformFonts.home['user-parameter'];

/** One figure of the user's progress, which leads to where it is made */
export function UserParameter({ value, title, onPress, style, testID }: Props) {
  const { f } = useTranslations();
  return (
    <TouchableOpacity onPress={onPress} style={[styles.figure, style]} testID={testID}>
      <Text type={valueFont} colorValue={titleColor} style={styles.text} testID={`${testID}-value`}>
        {value ?? f('common.noInformation')}
      </Text>
      <Text type={titleFont} colorValue={subtitleColor} style={styles.text}>
        {title}
      </Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  figure: { alignItems: 'center', gap: 4, paddingVertical: 4 },
  text: { textAlign: 'center' },
});
