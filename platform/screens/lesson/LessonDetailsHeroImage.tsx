/*
 * Shows the lesson's picture with a badge on it while the lesson is locked. The size is worked out
 * from the screen width at each render, so it follows a rotation, and the height follows from the
 * width and not from the picture, which is cropped to cover.
 */
import { StyleSheet, View } from 'react-native';
import { ChipLockedIcon } from '@/platform/components/cards/ChipLockedIcon';
import { Image } from '@/platform/components/elementary/Image';
import { platformConfigStore } from '@/platform/config/store';
import { getImageOrThumbnailBffUri, getPreviewBff } from '@/platform/offline/media';
import { useOrientationContext } from '@/platform/utils/responsive/OrientationContext';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
import { screenSized } from '@/platform/utils/responsive/screenSized';
import type { Lesson } from './LessonContext';

/**
 * Chosen once per device class; the frame's padding, the picture's width and the badge's offset
 * all rest on it and must change together.
 */
const margin = screenSized({ small: 16, default: 24, tablet: 48 });
const { lockedBadgeType } = platformConfigStore.platformConstants['lesson-details'];
const look = platformConfigStore.platformStyles['lesson-details']['hero-image'];

export function LessonDetailsHeroImage({ data, testID }: { data: Pick<Lesson, 'preview' | 'isLocked'>; testID: string }) {
  const { isLandscape, screenWidth } = useOrientationContext();
  // A landscape tablet gives the picture about half the row, as the texts stand beside it: 1200
  // wide with a margin of 48 gives 576 by 408. Elsewhere it fills the width between the margins:
  // 390 wide with a margin of 24 gives 342 by about 265.
  const size =
    IS_TABLET_SCREEN && isLandscape
      ? { width: (screenWidth - margin) / 2, height: screenWidth * 0.34 }
      : { width: screenWidth - 2 * margin, height: screenWidth * 0.68 };
  return (
    <View style={[styles.frame, look?.image]}>
      <Image
        uri={getImageOrThumbnailBffUri(getPreviewBff(data.preview), 'lg')?.uri}
        resizeMode="cover"
        style={[styles.image, size]}
        testID={`${testID}-image`}
      />
      {data.isLocked && <ChipLockedIcon type={lockedBadgeType} style={styles.lock} testID={`${testID}-image-locked`} />}
    </View>
  );
}

/**
 * The badge's offsets include the frame's padding, so a margin of 24 gives 40, which is 16 inside
 * the picture's corner.
 */
const styles = StyleSheet.create({
  frame: { paddingHorizontal: margin, paddingTop: margin },
  image: { borderRadius: 4 },
  lock: { top: margin + 16, end: margin + 16 },
});
