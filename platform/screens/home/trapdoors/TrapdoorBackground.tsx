import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '@/platform/config/assets';
import { screenSized } from '@/platform/utils/responsive/screenSized';
import { HomeScreenConstants } from './HomeScreenConstants';

type Props = { testID?: string; style?: StyleProp<ViewStyle>; children?: ReactNode };

/** The dark ground of a tile */
export const TrapdoorBackground = ({ testID, style, children }: Props) => (
  <View style={[styles.ground, style]} testID={testID}>
    {children}
  </View>
);

const styles = StyleSheet.create({
  ground: {
    flexGrow: 1,
    flexBasis: screenSized<0 | 'auto'>({ default: 'auto', tablet: 0 }),
    alignItems: 'flex-start',
    paddingTop: screenSized({ tablet: 48 }),
    paddingBottom: 48,
    paddingHorizontal: HomeScreenConstants.PADDING_HORIZONTAL,
    backgroundColor: colors.primary1,
  },
});
