/*
 * Draws a line one unit wide; the caller's style comes last and may override it.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

type Props = { height: number; color?: string; style?: StyleProp<ViewStyle> };

export const VerticalLine = ({ height, color, style }: Props) => <View style={[{ width: 1, height, backgroundColor: color }, style]} />;
