import { type ImageStyle, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Icon } from './Icon';
import { Spinner } from './Spinner';

type Props = {
  /** Colour of the spinner, named like the status bar's: dark content lies on light ground */
  color?: 'dark-content' | 'light-content';
  style?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<ImageStyle>;
  testID?: string;
};

export function Loading({ color = 'dark-content', style, iconStyle, testID }: Props) {
  return (
    <Spinner containerStyle={[styles.container, style]} testID={testID}>
      <Icon.PNG name={color === 'dark-content' ? 'Loading' : 'LoadingLight'} style={iconStyle} />
    </Spinner>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
