/*
 * Lays out a centred title over a carousel with the first few cards of a list, optionally on a
 * gradient. Callers choose the font of the title and may add styles, which come after the local
 * ones and so win over them. Props that are not picked out by name go on to the carousel, which is
 * how the slider analytics values reach it.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import type { SliderAnalyticsProps } from '@/platform/analytics/wrappers/sliders';
import { Card } from '@/platform/components/cards/Card';
import type { CardItem } from '@/platform/components/cards/cardItem';
import { CardSwiperAE } from '@/platform/components/carousels/CardSwiper';
import { Text } from '@/platform/components/elementary/Text';
import type { Themed } from '@/platform/components/elementary/useColorTheme';
import { colors } from '@/platform/config/assets';
import type { TextStyleKey } from '@/platform/config/types/textStyles';

/**
 * The type of the title is left out here and added in the component's own signature, so wrappers
 * can reuse these props and supply the font themselves.
 */
export type RelatedContentProps = Omit<SliderAnalyticsProps, 'sliderScreenSubtype_AE'> & {
  data: readonly CardItem[];
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  themed?: Themed;
  showGradient?: boolean;
  testID?: string;
};

/**
 * With five cards in data, slice keeps indexes 0 to 2; shorter lists pass whole.
 */
const LIMIT = 3;

/** A few cards at the end of a page */
export const RelatedContent = ({
  data,
  title,
  titleType,
  titleStyle,
  containerStyle,
  themed,
  showGradient = false,
  testID = '',
  ...slider
}: RelatedContentProps & { titleType: TextStyleKey }) => (
  <View style={[styles.section, containerStyle]}>
    {showGradient && <LinearGradient colors={[colors.tag3, colors.opacity(colors.primary4, 0)]} style={styles.gradient} />}
    <Text type={titleType} accessibilityRole="header" style={[styles.title, titleStyle]} testID={`${testID}-title`}>
      {title}
    </Text>
    <CardSwiperAE
      {...slider}
      data={data.slice(0, LIMIT)}
      renderItem={({ item, index }) => <Card type="secondary" data={item} themed={themed} testID={`${testID}-course-${index}`} />}
      testID={`${testID}-list`}
    />
  </View>
);

/**
 * The gradient fills the section behind the later children and lets touches through.
 */
const styles = StyleSheet.create({
  section: { alignItems: 'center' },
  gradient: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  title: { textAlign: 'center', marginBottom: 40, paddingHorizontal: 24 },
});
