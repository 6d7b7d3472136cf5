// Browsers make room for their keyboard by themselves.
export { Fragment as KeyboardProvider } from 'react';
export { View as KeyboardAvoidingView, View as KeyboardStickyView } from 'react-native';
export type { KeyboardAvoidingViewProps } from 'react-native-keyboard-controller';
