import { useState } from 'react';
import { Platform, StyleSheet, type ViewStyle } from 'react-native';
import { platformConfigStore } from '@/platform/config/store';
import { Input, type InputProps } from './Input';

const DEFAULT_MAX_HEIGHT = Platform.OS === 'ios' ? 120 : 110;
const { textarea } = platformConfigStore.platformStyles.elementary;

/** A field for longer texts, which grows with them up to `maxHeight` */
export function TextArea({ maxHeight = DEFAULT_MAX_HEIGHT, style, ...props }: InputProps & { maxHeight?: number }) {
  const [contentHeight, setContentHeight] = useState(DEFAULT_MAX_HEIGHT);
  return (
    <Input
      multiline
      numberOfLines={4}
      maxLength={800}
      onContentSizeChange={({ nativeEvent }) => setContentHeight(nativeEvent.contentSize.height)}
      {...props}
      style={[
        styles.entry,
        textarea,
        Platform.OS === 'android' && { height: Math.min(contentHeight, maxHeight) },
        Platform.OS === 'web' && growing,
        { maxHeight, marginBottom: Platform.OS === 'ios' ? 15 : 10 },
        style,
      ]}
    />
  );
}

/** How browsers let a field follow its text */
const growing = { fieldSizing: 'content' } as ViewStyle;

const styles = StyleSheet.create({
  entry: { height: 'auto', minHeight: 32, lineHeight: 24 },
});
