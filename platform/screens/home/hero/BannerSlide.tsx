/*
 * Lays out one banner: a picture or a video fills the slide, and title, subtitle and button stand
 * over it. `chooseMedia` ranks the media for the device and its orientation and picks the matching
 * alignment. `getAlignmentStyles` turns that alignment into styles, and the brightness setting
 * decides the colours of text and button.
 */
import { StyleSheet, View } from 'react-native';
import type { BannerTeaserFragment } from '@/platform/api/operations';
import { Image } from '@/platform/components/elementary/Image';
import { Text } from '@/platform/components/elementary/Text';
import { platformConfigStore } from '@/platform/config/store';
import { useOrientationContext } from '@/platform/utils/responsive/OrientationContext';
import { IS_SCREEN_HEIGHT_LESS_720, IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
import { screenSized } from '@/platform/utils/responsive/screenSized';
import { getAlignmentStyles, getMobileAlignment } from './alignment';
import { BannerAction } from './BannerAction';
import { VideoBanner } from './VideoBanner';

type Props = { banner: BannerTeaserFragment; size: { width: number; height: number }; isActive: boolean; testID: string };

const titleFont = platformConfigStore.platformFonts.home['hero-banner']?.titleFont ?? 'heading-s';

/** The media of this kind of screen, and where a video comes from when that has none */
function chooseMedia({ content, settings }: BannerTeaserFragment, isLandscape: boolean) {
  // The order matters: the first entry is the one for this screen, and the others stand in only
  // for its video. Phones get the same order in both orientations.
  const { mobile, tablet, desktop } = content ?? {};
  if (!IS_TABLET_SCREEN) return { media: [mobile, tablet, desktop], alignment: getMobileAlignment(settings?.alignmentMobile) };
  return isLandscape
    ? { media: [desktop, tablet, mobile], alignment: settings?.alignmentDesktop }
    : { media: [tablet, mobile], alignment: settings?.alignmentTablet };
}

export function BannerSlide({ banner, size, isActive, testID }: Props) {
  const { media, alignment } = chooseMedia(banner, useOrientationContext().isLandscape);
  // The picture is not borrowed as the video is. If `mobile` has only an image and `tablet` has a
  // video, a phone shows the mobile image with the tablet's video over it.
  const video = media.find((item) => item?.video)?.video;
  const picture = media[0]?.image;
  // Any other brightness, or none, gives black text.
  const isDark = banner.settings?.brightness === 'Dark';
  const color = isDark ? 'primaryWhite' : 'primaryBlack';
  const { title, subTitle, position } = getAlignmentStyles(alignment);
  const isLow = IS_SCREEN_HEIGHT_LESS_720();
  // A minimum height lets long text stretch the slide instead of being cut. The image is left out
  // only when a video comes without a picture. The key gives another video a fresh `VideoBanner`,
  // so that the source and readiness of the former one don't carry over.
  return (
    <View style={{ width: size.width, minHeight: size.height, flexGrow: 1 }} testID={testID}>
      {(picture || !video) && <Image uri={picture?.url} style={StyleSheet.absoluteFill} testID={`${testID}-image`} />}
      {video && (
        <VideoBanner key={video.id} video={video} hasPicture={Boolean(picture)} isActiveBanner={isActive} testID={`${testID}-video`} />
      )}
      <View style={[styles.text, position]}>
        <Text type={IS_TABLET_SCREEN ? 'heading-l' : titleFont} color={color} accessibilityRole="header" style={title}>
          {banner.name}
        </Text>
        {!!banner.subtitle && (
          <Text
            type={isLow ? 'body-small' : 'body'}
            color={color}
            style={[subTitle, { maxWidth: screenSized({ small: 360, tablet: size.width / 2, default: 768 }), marginTop: isLow ? 12 : 21 }]}
          >
            {banner.subtitle}
          </Text>
        )}
        <BannerAction banner={banner} isDark={isDark} style={{ marginTop: isLow ? 21 : 26 }} testID={`${testID}-button`} />
      </View>
    </View>
  );
}

/**
 * The text box grows over the whole slide and lies above the video. With `box-none` it takes no
 * touches itself, so the video's toggle beneath can still be pressed.
 */
const styles = StyleSheet.create({
  text: { flexGrow: 1, marginHorizontal: screenSized({ default: 24, tablet: 48 }), pointerEvents: 'box-none' },
});
