import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '@/platform/components/elementary/Text';
import type { ColorName } from '@/platform/config/types/palette';
import type { TextStyleKey } from '@/platform/config/types/textStyles';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';

type Props = { title: string; textType?: TextStyleKey; textColor?: ColorName; style?: StyleProp<ViewStyle>; testID?: string };

/** Says that there is nothing to list. */
export const EmptyView = ({ title, textType = IS_TABLET_SCREEN ? 'heading-xs' : 'body', textColor, style, testID = '' }: Props) => (
  <View style={[styles.view, style]} testID={`${testID}-empty-view`}>
    <Text type={textType} color={textColor} style={styles.text}>
      {title}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  view: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
  text: { textAlign: 'center' },
});
