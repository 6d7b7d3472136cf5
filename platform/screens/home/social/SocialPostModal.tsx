/*
 * Shows posts in a full-width carousel that can be swiped or moved with two arrows. The index in
 * current is the shared state: both ways of moving set it, and it decides which post is active and
 * which arrow is disabled. Each post loads its own content from its id.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type CarouselHandle, CustomCarousel } from '@/platform/components/carousels/CustomCarousel';
import { colors } from '@/platform/config/assets';
import { useOrientationContext } from '@/platform/utils/responsive/OrientationContext';
import { SocialArrowButton } from './SocialArrowButton';
import { SocialPostModalContent } from './SocialPostModalContent';

type Props = { initial: number; media: readonly { id: string }[]; brandId: string; onClose: () => void; testID: string };

/** The posts of a brand's feed, one at a time */
export function SocialPostModal({ initial, media, brandId, onClose, testID }: Props) {
  // The initial index sets only the first value, and a later change of that prop does not move
  // current.
  const [current, setCurrent] = useState(initial);
  const carousel = useRef<CarouselHandle>(null);
  const { screenWidth } = useOrientationContext();
  // There is no range check here; the disabled arrows keep the index valid. With five posts the
  // next arrow stops at index 4, and with none both arrows are disabled. Setting current at once
  // updates the arrows and the active post without waiting for the carousel to report the scroll.
  const goTo = (index: number) => {
    carousel.current?.scrollToIndex(index);
    setCurrent(index);
  };
  return (
    <View style={styles.screen} testID={testID}>
      <CustomCarousel
        ref={carousel}
        data={media}
        initialScrollIndex={initial}
        itemWidth={screenWidth}
        onScrollToItem={setCurrent}
        renderItem={({ item, index }) => (
          <SocialPostModalContent
            postId={item.id}
            brandId={brandId}
            active={index === current}
            onClose={onClose}
            testID={`${testID}-${index}`}
          />
        )}
      />
      <SocialArrowButton name="ArrowLeft" disabled={current === 0} onPress={() => goTo(current - 1)} testID={`${testID}-previous`} />
      <SocialArrowButton
        name="ArrowRight"
        disabled={current >= media.length - 1}
        onPress={() => goTo(current + 1)}
        testID={`${testID}-next`}
      />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.opacity(colors.blackAbsolute, 50) } });
