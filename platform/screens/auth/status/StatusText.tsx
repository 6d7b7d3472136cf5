/*
 * Draws the centred title and description that the status pages share. The caller's styles come
 * last in each array, so they override the shared ones.
 */
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { Text } from '@/platform/components/elementary/Text';
import type { ColorName } from '@/platform/config/types/palette';
import type { TextStyleKey } from '@/platform/config/types/textStyles';

type Props = {
  title: string;
  titleType: TextStyleKey;
  titleStyle?: StyleProp<TextStyle>;
  description: string;
  descriptionType?: TextStyleKey;
  descriptionStyle?: StyleProp<TextStyle>;
  width: number;
  color: ColorName;
  testID: string;
};

/**
 * `width` limits the description but not the title. The description is a polite live region, so on
 * Android a text that changes, such as a failure replacing the first wording, is read out without
 * interrupting.
 */
export const StatusText = ({
  title,
  titleType,
  titleStyle,
  description,
  descriptionType = 'body',
  descriptionStyle,
  width,
  color,
  testID,
}: Props) => (
  <>
    <Text type={titleType} color={color} accessibilityRole="header" style={[styles.text, titleStyle]} testID={`${testID}-title`}>
      {/* A space before a line break would push the centred line aside. */}
      {title.replaceAll(' \n', '\n')}
    </Text>
    <Text
      type={descriptionType}
      color={color}
      accessibilityLiveRegion="polite"
      style={[styles.text, { maxWidth: width }, descriptionStyle]}
      testID={`${testID}-desc`}
    >
      {description}
    </Text>
  </>
);

const styles = StyleSheet.create({ text: { textAlign: 'center', marginBottom: 16 } });
