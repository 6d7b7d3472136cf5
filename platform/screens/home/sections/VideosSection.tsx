/*
 * Shows the featured videos of the home page inside the shared Section frame, with texts, colours
 * and the target of the button all taken from the platform config. The videos come from the home
 * context and go to a card swiper, with the first one set apart in a large card where the config
 * asks for it.
 */
import { StyleSheet, View } from 'react-native';
import { Card } from '@/platform/components/cards/Card';
import { SectionCardSwiper } from '@/platform/components/carousels/SectionCardSwiper';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import { EmptyValue_AE } from '@/platform/constants/limits';
import { useHomeContext } from '@/platform/screens/home/HomeContext';
import { rootTestID } from '@/platform/screens/home/testIds';
import { MissingPart } from './MissingPart';
import { Section } from './Section';
import { useExploreAll } from './useExploreAll';

/**
 * Read once when the module loads, so showBigCard and the colours stay the same from render to
 * render.
 */
const constants = platformConfigStore.platformConstants.home['my-videos-section'];
const fonts = platformConfigStore.platformFonts.home['my-videos-section'];

const testID = `${rootTestID}-featured-videos`;

export function VideosSection() {
  // Called before the early return below, because hooks must run in the same order whether or not
  // there are videos.
  const exploreAll = useExploreAll(constants.linkType);
  const videos = useHomeContext().data?.videos?.items ?? [];
  const [first] = videos;
  if (!first) return <MissingPart name="videos" />;
  // The large card depends on showBigCard and not on the screen size. The swiper tests the same
  // flag, so with four videos it gets three when the card is shown and four when it is not.
  return (
    <Section
      backgroundColor={colors.sectionBg1}
      title={constants.title}
      titleFont={fonts?.title}
      subtitle={constants.subtitle}
      subtitleFont={fonts?.subtitle}
      headerColors={constants.headerColor}
      buttonText={constants.button}
      buttonBackground={constants.buttonBackground}
      buttonColor={constants.buttonColor}
      buttonAnalyticsId="videos-explore"
      onPress={exploreAll}
      testID={testID}
    >
      {constants.showBigCard && (
        <View style={styles.first}>
          <Card type="primary" data={first} invertedColors={constants.invertedColors} testID={`${testID}-video`} />
        </View>
      )}
      <SectionCardSwiper
        data={constants.showBigCard ? videos.slice(1) : videos}
        invertedColors={constants.invertedColors}
        sliderName_AE="Videos"
        sliderType_AE="homevideos"
        sliderScreenSubtype_AE={EmptyValue_AE}
        testID={`${testID}-posts`}
      />
    </Section>
  );
}

const styles = StyleSheet.create({ first: { alignItems: 'center', marginBottom: 40 } });
