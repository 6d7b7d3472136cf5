import { StyleSheet, View } from 'react-native';
import { Text } from '@/platform/components/elementary/Text';
import type { Themed } from '@/platform/components/elementary/useColorTheme';
import { Markdown } from '@/platform/components/markdown/Markdown';
import { MediaCarousel } from '@/platform/components/video/MediaCarousel';
import type { Brand } from '@/platform/screens/brand/brandTabs';
import { useTranslations } from '@/platform/translations/useTranslations';
import { useOrientationContext } from '@/platform/utils/responsive/OrientationContext';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
import { getStoryFonts } from './storyFonts';

/** Pictures and words of a brand's past; side by side on a screen that lies */
export function OurStory({ brand, themed, testID }: { brand: Brand; themed: Themed; testID: string }) {
  const { f } = useTranslations();
  const { isLandscape } = useOrientationContext();
  const { heading, text } = getStoryFonts(brand.uuid);
  return (
    <View testID={testID}>
      <Text type="heading-s" color="primaryBlack" accessibilityRole="header" style={[styles.title, heading]}>
        {f('pages.brand.sections.navigationTabs.title.ourStory')}
      </Text>
      <View style={isLandscape && styles.columns}>
        {brand.gallery && (
          <View style={isLandscape && [styles.column, styles.pictures]}>
            <MediaCarousel
              uuid={brand.uuid}
              media={brand.gallery}
              maxMediaCount={5}
              share={brand.story ? 0.5 : 1}
              style={{ accentColor: themed?.colors?.paginationAccent }}
              sliderName_AE="Gallery"
              testID="story-carousel"
            />
          </View>
        )}
        {!!brand.story && (
          <View style={[styles.story, isLandscape && [styles.column, styles.storyAside]]}>
            <Markdown customStyles={text} testID="story-description">
              {brand.story}
            </Markdown>
          </View>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { marginTop: 38, marginBottom: 42, textAlign: 'center' },
  columns: { flexDirection: 'row' },
  column: { flex: 1 },
  pictures: { overflow: 'hidden', paddingBottom: 64, marginStart: IS_TABLET_SCREEN ? 48 : 0, marginEnd: IS_TABLET_SCREEN ? 16 : 0 },
  story: { minHeight: 96, paddingHorizontal: IS_TABLET_SCREEN ? 48 : 24, paddingTop: 40, paddingBottom: 64 },
  storyAside: {
    paddingHorizontal: 0,
    paddingTop: 0,
    paddingBottom: IS_TABLET_SCREEN ? 144 : 64,
    marginStart: IS_TABLET_SCREEN ? 16 : 0,
    marginEnd: IS_TABLET_SCREEN ? 48 : 0,
  },
});
