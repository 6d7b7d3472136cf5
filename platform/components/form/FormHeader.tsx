import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { BlackHeader } from '@/platform/components/headers/BlackHeader';

type Props = {
  /** Draws a header in place of the black bar. */
  renderHeaderNavigation?: () => ReactNode;
  renderHeaderContent: () => ReactNode;
  showBack?: boolean;
  onBackPress?: () => void;
  onSearchPress?: () => void;
  hideBlackMaskOutside?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** The header that scrolls with a screen's content: a bar, and as a rule a picture below it */
export function FormHeader({ renderHeaderNavigation, renderHeaderContent, style, testID, ...bar }: Props) {
  return (
    <View style={[{ flex: 1 }, style]} testID={testID}>
      {renderHeaderNavigation ? renderHeaderNavigation() : <BlackHeader {...bar} testID={testID} />}
      {renderHeaderContent()}
    </View>
  );
}
