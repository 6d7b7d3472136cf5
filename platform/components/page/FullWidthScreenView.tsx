import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useOrientationContext } from '@/platform/utils/responsive/OrientationContext';

type Props = { children?: ReactNode; style?: StyleProp<ViewStyle>; testID?: string };

/** As wide as the screen wherever it stands, for pages side by side */
export const FullWidthScreenView = ({ children, style, testID = '' }: Props) => (
  <View style={[{ width: useOrientationContext().screenWidth }, style]} testID={`${testID}-full-screen-view`}>
    {children}
  </View>
);
