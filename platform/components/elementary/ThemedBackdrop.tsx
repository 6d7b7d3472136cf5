import { Image } from 'expo-image';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { PNG } from '@/platform/config/assets';

/** The picture that a colour theme lays behind a block; most themes have none. */
export function ThemedBackdrop({ name, style }: { name?: string; style?: StyleProp<ViewStyle> }) {
  const source = (PNG as Partial<Record<string, number>>)[name ?? ''];
  return source === undefined ? null : <Image source={source} contentFit="cover" style={[StyleSheet.absoluteFill, style as object]} />;
}
