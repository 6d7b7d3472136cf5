/*
 * Lays out a post's media as a carousel of square cells, handing the edit, delete and press
 * callbacks on to each Media.
 */
import { CarouselAE } from '@/platform/components/carousels/Carousel';
import { colors } from '@/platform/config/assets';
import { useOrientationContext } from '@/platform/utils/responsive/OrientationContext';
import { HORIZONTAL_SPACE_SIZE, Media, type MediaActions, type SocialMedia } from './Media';

type Props = MediaActions & { media: readonly SocialMedia[]; testID?: string };

/** The pictures and videos of a post */
export function SocialMediaCarousel({ media, testID, ...actions }: Props) {
  // Both side margins are taken off here, so Media gets a margin of 0 to avoid counting them
  // twice. A width of 390 gives 390 - 48 = 342.
  const side = useOrientationContext().screenWidth - 2 * HORIZONTAL_SPACE_SIZE;
  return (
    <CarouselAE
      data={media}
      itemWidth={side}
      sliderName_AE="social-media"
      style={{ accentColor: colors.accent1 }}
      renderItem={({ item, index }) => (
        <Media {...actions} item={item} index={index} style={{ width: side, height: side, marginHorizontal: 0 }} />
      )}
      testID={testID}
    />
  );
}
