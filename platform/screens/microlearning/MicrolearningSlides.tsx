/*
 * Lays the modules of a lesson and a closing slide side by side in a carousel, with a progress bar
 * above. A press on the bar scrolls the carousel; the carousel reports the slide it reached, and
 * that index moves the bar and tells each slide whether it is active. The size measured around the
 * carousel is handed to the slides.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { type CarouselHandle, CustomCarousel } from '@/platform/components/carousels/CustomCarousel';
import type { LessonConfig } from '@/platform/constants/lessonConfig';
import type { Microlearning } from '@/platform/microlearning/useData';
import type { MicrolearningModule } from '@/platform/microlearning/useMicrolearningDetailsData';
import { useOrientationContext } from '@/platform/utils/responsive/OrientationContext';
import { MicrolearningLastSlide } from './MicrolearningLastSlide';
import { MicrolearningProgressBar } from './MicrolearningProgressBar';
import { MicrolearningSlideItem } from './MicrolearningSlideItem';

/**
 * Shares one set of ids with the modules, so no module may have this id.
 */
const LAST_SLIDE_ID = 'last-slide-id';

type Props = {
  microlearning: Microlearning;
  items: readonly MicrolearningModule[];
  /**
   * Index into the slides, read only at mount. As the closing slide follows the modules,
   * items.length would start there.
   */
  initialSlide: number;
  getConfig: (module: MicrolearningModule) => LessonConfig;
  onClose: () => void;
};

/** A slide for each module, and one that tells how it went */
export function MicrolearningSlides({ microlearning, items, initialSlide, getConfig, onClose }: Props) {
  // Only a first guess at the width; the measured layout replaces it. The height stays 0 until
  // then.
  const { screenWidth } = useOrientationContext();
  const [activeIndex, setActiveIndex] = useState(initialSlide);
  /** Slides side by side can't tell how large they may be. */
  const [room, setRoom] = useState({ width: screenWidth, height: 0 });
  // The bar scrolls through this handle and doesn't set activeIndex itself, so the index changes
  // only when the carousel reports a slide.
  const carousel = useRef<CarouselHandle>(null);
  // Three modules give four slides with indices 0 to 3. The missing module marks the closing slide
  // for renderItem.
  const slides = [...items.map((module) => ({ id: module.id, module })), { id: LAST_SLIDE_ID, module: undefined }];
  return (
    <>
      <MicrolearningProgressBar
        count={slides.length}
        activeIndex={activeIndex}
        onPress={(index) => carousel.current?.scrollToIndex(index)}
      />
      <View style={{ flex: 1 }} onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout)}>
        <CustomCarousel
          ref={carousel}
          data={slides}
          initialScrollIndex={initialSlide}
          itemWidth={room.width}
          onScrollToItem={setActiveIndex}
          renderItem={({ item: { module }, index }) => (
            <View style={{ height: room.height }}>
              {module ? (
                <MicrolearningSlideItem module={module} lessonConfig={getConfig(module)} isActive={index === activeIndex} />
              ) : (
                <MicrolearningLastSlide microlearning={microlearning} isActive={index === activeIndex} onComplete={onClose} />
              )}
            </View>
          )}
        />
      </View>
    </>
  );
}
