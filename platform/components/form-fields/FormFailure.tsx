import type { StyleProp, TextStyle } from 'react-native';
import { Text } from '@/platform/components/elementary/Text';

type Props = { message?: string | false; style?: StyleProp<TextStyle>; testID: string };

/** What went wrong with a form as a whole, or with several of its fields */
export const FormFailure = ({ message, style, testID }: Props) =>
  message ? (
    <Text type="body-small" color="utilityError2" accessibilityLiveRegion="polite" style={style} testID={testID}>
      {message}
    </Text>
  ) : null;
