/*
 * Draws a landing for one part of the blog: a title, the posts as cards and a swiper, and a button
 * or link to the full list. `useBlog` delivers the posts for the target, and the screen splits
 * them by position, differently on tablets and phones. `PreviewCards` and `CarouselCards` draw the
 * two kinds of part. Colours, fonts and the form of the link come from the platform configuration,
 * which is read once when the module loads.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useFocusedAE_ScreenViewed } from '@/platform/analytics/screenViews';
import type { VideoTarget } from '@/platform/api/generated/schema';
import { Card } from '@/platform/components/cards/Card';
import type { CardItem } from '@/platform/components/cards/cardItem';
import { CardSwiperAE } from '@/platform/components/carousels/CardSwiper';
import { ButtonAE } from '@/platform/components/elementary/Button';
import { LinkAE } from '@/platform/components/elementary/Link';
import { Separator } from '@/platform/components/elementary/Separator';
import { Text } from '@/platform/components/elementary/Text';
import { Form } from '@/platform/components/form/containers';
import { BlackHeader } from '@/platform/components/headers/BlackHeader';
import { HeaderFloating } from '@/platform/components/headers/HeaderFloating';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import type { AllRoutes } from '@/platform/constants/routeParams';
import { moreRoutes } from '@/platform/constants/routes';
import { useBlog } from '@/platform/content/blog';
import type { MessageKey } from '@/platform/translations/messages';
import { useTranslations } from '@/platform/translations/useTranslations';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';

const { platformConstants, platformFonts, platformStyles, applicationType } = platformConfigStore;
/**
 * The default colour applies just where the configuration leaves `headerColor` undefined.
 */
const { headerColor = colors.primaryWhite, viewAllButtonType } = platformConstants['common-blogs-landing'];
const fonts = platformFonts['common-blogs-landing'];
const look = platformStyles['common-blogs-landing'];
/**
 * The swiper gets a heading of its own on phones, in single-brand builds other than Zaq. On
 * tablets it follows the top card without one.
 */
const hasCarouselTitle = applicationType.isMonobrand && !applicationType.isZaqBrand && !IS_TABLET_SCREEN;

type Props = {
  titleTransKey: MessageKey;
  target: VideoTarget;
  /** List of all posts */
  allButtonRouteName: 'ARTICLES' | 'TRENDS';
  /**
   * Labels the link and also goes to analytics as `sourceNameKey`, so another key changes what is
   * reported, too.
   */
  viewAllButtonTransKey: MessageKey;
  sliderType_AE: string;
  testID: string;
};

/** The newest posts of a part of the blog, with the way to all of them */
export function CommonBlogsLanding({ titleTransKey, target, allButtonRouteName, viewAllButtonTransKey, sliderType_AE, testID }: Props) {
  const { f } = useTranslations();
  const navigation = useNavigation<NavigationProp<AllRoutes>>();
  const { blog, loading } = useBlog(target);
  useFocusedAE_ScreenViewed();
  // Undefined until the blog has arrived. The loading state below shows just while there are no
  // posts, so a later reload leaves the present ones on the screen.
  const posts = blog?.items;
  const title = f<string>(titleTransKey);
  // Shared by the button and the link, so that the configured form changes the look but not the
  // target, the analytics or the test id.
  const viewAll = {
    label: f<string>(viewAllButtonTransKey),
    onPress: () => navigation.navigate(moreRoutes[allButtonRouteName]),
    analyticsID: 'view-all',
    analyticsParams: { sourceNameKey: viewAllButtonTransKey },
    testID: `${testID}-view-all-button`,
  };
  // Both layouts place the swiper through this, each with its own slice of the posts.
  const carousel = (items: readonly CardItem[]) => <CarouselCards items={items} sliderType_AE={sliderType_AE} testID={testID} />;
  // With eight posts a tablet shows the first as the top card, the next four in the swiper and the
  // last three as previews, while a phone shows five previews and then three in the swiper. The
  // slices of one layout have to meet without a gap or an overlap, or posts get lost or drawn
  // twice. An empty list of posts still gets the title and the way to all of them.
  return (
    <Form.ScrollView
      loading={loading && !posts}
      statusBarParams={{ type: 'white-gradient' }}
      renderHeader={() => <BlackHeader color={look.header.iconColor} containerStyle={[styles.header, look.header.style]} testID={testID} />}
      renderFloatingHeader={() => <HeaderFloating title={title} testID={`${testID}-floating-header`} />}
      testID={`${testID}-screen`}
    >
      {posts && (
        <View style={styles.content}>
          <Text type={fonts.title} accessibilityRole="header" style={[styles.title, look.titleStyle]} testID={`${testID}-title`}>
            {title}
          </Text>
          {IS_TABLET_SCREEN ? (
            <>
              {posts[0] && (
                <Card
                  type="secondary"
                  invertedColors
                  data={posts[0]}
                  containerStyle={[styles.card, look.topCardStyle]}
                  testID={`${testID}-top-item`}
                />
              )}
              {carousel(posts.slice(1, 5))}
              <Separator />
              <PreviewCards items={posts.slice(5)} testID={testID} />
            </>
          ) : (
            <>
              <PreviewCards items={posts.slice(0, 5)} testID={testID} />
              {carousel(posts.slice(5))}
            </>
          )}
          {viewAllButtonType === 'button' ? (
            <ButtonAE {...viewAll} style={[styles.viewAll, styles.button]} labelStyle={look.viewAllLinkText} />
          ) : (
            <LinkAE {...viewAll} containerStyle={[styles.viewAll, look.viewAllLink]} textStyle={look.viewAllLinkText} />
          )}
        </View>
      )}
    </Form.ScrollView>
  );
}

type CardsProps = { items: readonly CardItem[]; testID: string };

/**
 * Returns a bare array, so the previews become direct children of the content. The key prefers
 * `uuid` and takes `id` where that is null or undefined.
 */
const PreviewCards = ({ items, testID }: CardsProps) =>
  items.map((item, index) => (
    <View key={item.uuid ?? item.id}>
      <Card type="article-preview" data={item} containerStyle={styles.card} testID={`${testID}-preview-${index}-item`} />
      <Separator />
    </View>
  ));

function CarouselCards({ items, sliderType_AE, testID }: CardsProps & { sliderType_AE: string }) {
  const { f } = useTranslations();
  // With few posts the slice can be empty: three posts on a phone all fit into the previews.
  // Leaving here avoids a heading and a margin around nothing.
  if (items.length === 0) return null;
  return (
    <View style={styles.carousel}>
      {hasCarouselTitle && (
        <Text type={fonts.otherNewsTopText} accessibilityRole="header" style={styles.carouselTitle}>
          {f('pages.articleLanding.cardSlider.title')}
        </Text>
      )}
      <CardSwiperAE
        data={items}
        renderItem={({ item, index }) => <Card type="secondary" data={item} testID={`${testID}-carousel-${index}-item`} />}
        sliderName_AE="Gallery"
        sliderType_AE={sliderType_AE}
        testID={`${testID}-carousel`}
      />
    </View>
  );
}

/**
 * The width of cards on tablets is capped: a parent 700 wide gives 612.5, and from 768 on the card
 * stays at 672.
 */
const styles = StyleSheet.create({
  header: { backgroundColor: headerColor, borderBottomWidth: 0, shadowOpacity: 0, elevation: 0 },
  content: { paddingBottom: 48 },
  title: { textAlign: 'center', paddingHorizontal: 24 },
  card: { alignSelf: 'center', width: IS_TABLET_SCREEN ? '87.5%' : '100%', maxWidth: 672 },
  carousel: { marginTop: 40 },
  carouselTitle: { marginHorizontal: 24, marginBottom: 24 },
  viewAll: { alignSelf: 'center', marginTop: 16 },
  button: { minWidth: 189 },
});
