/*
 * Turns the home banners into a carousel, where each slide learns its size and whether it is the
 * active one. The list is cut first, so a video in the sixth banner doesn't stop the slideshow.
 */
import type { BannerTeaserFragment } from '@/platform/api/operations';
import { CarouselAE } from '@/platform/components/carousels/Carousel';
import { EmptyValue_AE } from '@/platform/constants/limits';
import { useOrientationContext } from '@/platform/utils/responsive/OrientationContext';
import { BannerSlide } from './BannerSlide';

const BANNERS_LIMIT = 5;

/**
 * A video for any kind of screen counts, because a slide can borrow one that was meant for
 * another.
 */
const hasVideo = ({ content }: BannerTeaserFragment) =>
  Boolean(content?.mobile?.video || content?.tablet?.video || content?.desktop?.video);

/** The first banners, which go on by themselves unless there is a video to watch */
export function Banner({ items, testID }: { items: readonly BannerTeaserFragment[]; testID: string }) {
  const { screenWidth: width, screenHeight, isLandscape } = useOrientationContext();
  // Two thirds of the screen's height, up to a limit: in portrait a height of 600 gives 400, while
  // 844 gives 563 and is held at 480.
  const height = Math.min(isLandscape ? 464 : 480, Math.round((screenHeight * 2) / 3));
  const banners = items.slice(0, BANNERS_LIMIT);
  return (
    <CarouselAE
      data={banners}
      slideshow={!banners.some(hasVideo)}
      renderItem={({ item, index, activeIndex }) => (
        <BannerSlide banner={item} size={{ width, height }} isActive={index === activeIndex} testID={`${testID}-${index}`} />
      )}
      sliderName_AE="Hero Banner"
      sliderType_AE="homebanner"
      sliderScreenSubtype_AE={EmptyValue_AE}
      testID={testID}
    />
  );
}
