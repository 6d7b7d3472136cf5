import { type GestureResponderEvent, StyleSheet } from 'react-native';
import { withButtonAnalyticsContext } from '@/platform/analytics/wrappers/buttons';
import { Link } from '@/platform/components/elementary/Link';
import { Text } from '@/platform/components/elementary/Text';
import { TouchableOpacity } from '@/platform/components/elementary/TouchableOpacity';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import { useTranslations } from '@/platform/translations/useTranslations';
import { useInternetContext } from '@/platform/utils/InternetContext';
import { screenSized } from '@/platform/utils/responsive/screenSized';

type Props = {
  title?: string | null;
  description?: string | null;
  linkTitle?: string;
  onPress?: (event: GestureResponderEvent) => void;
  testID?: string;
};

const look = platformConfigStore.platformStyles.card['view-all-card'];
const fonts = platformConfigStore.platformFonts.card['view-all-card'];
const { titleColor = 'primaryWhite', descriptionColor = 'primaryWhite', linkColor = 'primaryWhite' } = look ?? {};

/** The last card of a row, which leads to the whole list */
export function ViewAllCard({ title, description, linkTitle, onPress, testID = '' }: Props) {
  const { f } = useTranslations();
  const { isInternetReachable } = useInternetContext();
  const label = linkTitle ?? f('pages.lessonsLanding.actions.viewAll');
  return (
    <TouchableOpacity
      accessibilityRole="link"
      accessibilityLabel={[title, description, label].filter(Boolean).join(', ')}
      disabled={!isInternetReachable}
      onPress={onPress}
      style={[styles.card, look?.card]}
      testID={testID}
    >
      <Text type={fonts?.title} color={titleColor} style={styles.text} testID={`${testID}-title`}>
        {title}
      </Text>
      <Text type={fonts?.description} color={descriptionColor} style={[styles.text, styles.description]} testID={`${testID}-description`}>
        {description}
      </Text>
      <Link
        label={label}
        fontType={fonts?.link}
        disabled
        disabledColor={linkColor}
        accessibilityElementsHidden
        aria-hidden
        containerStyle={styles.link}
        textStyle={look?.linkText}
        testID={`${testID}-link`}
      />
    </TouchableOpacity>
  );
}

export const ViewAllCardAE = withButtonAnalyticsContext(ViewAllCard);

const styles = StyleSheet.create({
  card: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: screenSized({ tablet: 38, default: 24 }),
    borderRadius: 4,
    backgroundColor: colors.primaryBlack,
  },
  text: { textAlign: 'center' },
  description: { marginTop: 24 },
  link: { marginTop: 40 },
});
