/*
 * Shows the trend articles of the home page on a gradient, with a heading, a card swiper and a
 * button to the full list. It builds its own frame and does not use Section. The articles come
 * from the home context; on a tablet the first one is lifted out into a large card and the swiper
 * carries on from the second.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { Card } from '@/platform/components/cards/Card';
import { SectionCardSwiper } from '@/platform/components/carousels/SectionCardSwiper';
import { ButtonAE } from '@/platform/components/elementary/Button';
import { Text } from '@/platform/components/elementary/Text';
import { colors } from '@/platform/config/assets';
import { EmptyValue_AE } from '@/platform/constants/limits';
import type { AllRoutes } from '@/platform/constants/routeParams';
import { homeRoutes } from '@/platform/constants/routes';
import { useHomeContext } from '@/platform/screens/home/HomeContext';
import { rootTestID } from '@/platform/screens/home/testIds';
import { useTranslations } from '@/platform/translations/useTranslations';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
import { screenSized } from '@/platform/utils/responsive/screenSized';
import { MissingPart } from './MissingPart';

/**
 * The base for the ids of the section, its first card, its swiper and its button.
 */
const testID = `${rootTestID}-trends`;

export function TrendsSection() {
  const { f } = useTranslations();
  const navigation = useNavigation<NavigationProp<AllRoutes>>();
  // A missing or null list becomes an empty one, so taking the first element below cannot throw.
  const items = useHomeContext().data?.trends?.items ?? [];
  const [first] = items;
  // One check covers both a missing and an empty list, since first is undefined in either case. It
  // also assures the compiler that the large card gets an article. An empty list that did arrive
  // draws nothing, because MissingPart reacts only to an undefined part.
  if (!first) return <MissingPart name="trends" />;
  // The card and the swiper must split the articles by the same condition, or the first would
  // appear twice or not at all. With five articles a tablet shows one in the card and four in the
  // swiper, and other screens show five in the swiper.
  return (
    <LinearGradient colors={[colors.tag3, colors.opacity(colors.primary4, 0)]} style={styles.section} testID={testID}>
      <Text type="all-caps" color="primaryBlack" style={styles.brow}>
        {f('pages.home.sections.articles.brow')}
      </Text>
      <Text
        type={screenSized({ small: 'heading-xs', default: 'heading-s' })}
        color="primaryBlack"
        accessibilityRole="header"
        style={styles.title}
      >
        {f('pages.home.sections.articles.title')}
      </Text>
      {IS_TABLET_SCREEN && (
        <View style={styles.first}>
          <Card type="primary" data={first} testID={`${testID}-first`} />
        </View>
      )}
      <SectionCardSwiper
        data={IS_TABLET_SCREEN ? items.slice(1) : items}
        sliderName_AE="Trends"
        sliderType_AE="hometrends"
        sliderScreenSubtype_AE={EmptyValue_AE}
        testID={`${testID}-posts`}
      />
      <ButtonAE
        label={f('pages.home.sections.articles.button')}
        onPress={() => navigation.navigate(homeRoutes.NEWS_TRENDS)}
        analyticsID="trends-explore"
        style={styles.button}
        testID={`${testID}-explore-button`}
      />
    </LinearGradient>
  );
}

/**
 * The space above the swiper comes from the title's 32, or on a tablet from the 40 below the large
 * card.
 */
const styles = StyleSheet.create({
  section: { paddingVertical: 64 },
  brow: { marginBottom: 8, textAlign: 'center' },
  title: { marginBottom: 32, textAlign: 'center' },
  first: { alignItems: 'center', marginBottom: 40 },
  button: { alignSelf: 'center', marginTop: 8 },
});
