/*
 * Lays out the common frame of a home page section: a centred header, the caller's content and a
 * button below it. Section translates the message keys it is given and hands the finished title to
 * Title, which can also be used alone with plain text. Colours and fonts come in as props, while
 * some header styles are read from the platform config and shared by the sections that use this
 * frame.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { ButtonAE } from '@/platform/components/elementary/Button';
import { Text } from '@/platform/components/elementary/Text';
import { platformConfigStore } from '@/platform/config/store';
import type { ColorName } from '@/platform/config/types/palette';
import type { TextStyleKey } from '@/platform/config/types/textStyles';
import type { MessageKey } from '@/platform/translations/messages';
import { useTranslations } from '@/platform/translations/useTranslations';

/**
 * The title here is text ready to be shown and is not translated again.
 */
type TitleProps = {
  title: string;
  titleFont?: TextStyleKey;
  titleStyle?: StyleProp<TextStyle>;
  headerColors?: ColorName;
  testID?: string;
};

/**
 * The title is left out and declared anew so that callers of Section must give a message key,
 * checked by the compiler, where Title takes plain text.
 */
type SectionProps = Omit<TitleProps, 'title'> & {
  title: MessageKey;
  backgroundColor?: string;
  /**
   * Without a subtitle no text element is drawn for it, so its margin takes no room either.
   */
  subtitle?: MessageKey;
  subtitleFont?: TextStyleKey;
  subtitleStyle?: StyleProp<TextStyle>;
  buttonText: MessageKey;
  buttonBackground?: string;
  buttonColor?: string;
  buttonAnalyticsId: string;
  onPress: () => void;
  /**
   * The base for the ids of the parts: 'x' gives 'x-title', 'x-subtitle' and 'x-explore-button'.
   */
  testID: string;
  children: ReactNode;
};

const look = platformConfigStore.platformStyles.home;

/**
 * A title style from the config replaces the centred default and is not merged with it, so such a
 * style has to set its own alignment. The caller's titleStyle comes last and wins over both.
 */
export const Title = ({ title, titleFont = 'heading-xs', titleStyle, headerColors, testID }: TitleProps) => (
  <Text
    type={titleFont}
    color={headerColors}
    accessibilityRole="header"
    style={[look.section?.title ?? styles.centered, titleStyle]}
    testID={testID}
  >
    {title}
  </Text>
);

/** A heading, its content, and the way to more of it */
export function Section({
  backgroundColor,
  title,
  subtitle,
  subtitleFont = 'subtitle',
  subtitleStyle,
  headerColors,
  buttonText,
  buttonBackground,
  buttonColor,
  buttonAnalyticsId,
  onPress,
  testID,
  children,
  ...heading
}: SectionProps) {
  const { f } = useTranslations();
  return (
    <View style={[styles.section, { backgroundColor }]} testID={testID}>
      <View style={[styles.header, look['my-videos-section'].header]}>
        <Title {...heading} title={f(title)} headerColors={headerColors} testID={`${testID}-title`} />
        {subtitle && (
          <Text
            type={subtitleFont}
            color={headerColors}
            style={[styles.centered, styles.subtitle, look.section?.subtitle, subtitleStyle]}
            testID={`${testID}-subtitle`}
          >
            {f(subtitle)}
          </Text>
        )}
      </View>
      {children}
      <ButtonAE
        label={f(buttonText)}
        onPress={onPress}
        style={[styles.button, { backgroundColor: buttonBackground }]}
        labelStyle={{ color: buttonColor }}
        analyticsID={buttonAnalyticsId}
        testID={`${testID}-explore-button`}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingVertical: 64 },
  header: { alignItems: 'center', paddingHorizontal: 24 },
  centered: { textAlign: 'center' },
  subtitle: { marginTop: 8 },
  button: { alignSelf: 'center', marginTop: 8 },
});
