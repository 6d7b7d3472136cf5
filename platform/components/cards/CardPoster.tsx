import { Image as Backdrop } from 'expo-image';
import { useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { EventStatus } from '@/platform/api/generated/schema';
import { Icon } from '@/platform/components/elementary/Icon';
import { Image } from '@/platform/components/elementary/Image';
import type { Themed } from '@/platform/components/elementary/useColorTheme';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import { Box } from '@/platform/device/box';
import { getImageOrThumbnailBffUri, type PictureSize } from '@/platform/offline/media';
import { screenSized } from '@/platform/utils/responsive/screenSized';
import { useCardDataContext } from './CardDataContext';
import { Chip } from './Chip';
import { ChipLockedIcon } from './ChipLockedIcon';
import { EventCancelledOverlay } from './events/EventCancelledOverlay';
import { ProgressBar } from './ProgressBar';

type Props = {
  /** Text of the chip */
  label?: string | null;
  chipType?: string;
  progress?: number | null;
  hideProgress?: boolean;
  imageContainerStyle?: StyleProp<ViewStyle>;
  /** Position and size of the play icon on videos */
  iconPlayStyle?: ViewStyle;
  themed?: Themed;
  size?: PictureSize;
  /** Space between the chips and the edges */
  chipPaddings?: number;
  eventId?: string;
  eventStatus?: string | null;
  /** Called when a cancelled event is pressed */
  onPress?: (id: string) => void;
  testID?: string;
};

const { showEventCancelledOverlay, lockedBadgeType, showProgressBarWithNullProgress } =
  platformConfigStore.platformConstants.card['card-poster'];
const look = platformConfigStore.platformStyles.card['card-poster'];

/** Pictures of nearly the card's shape fill it. Others are shown whole, and their own colours fill the room that they leave. */
const SHAPE = 1 / 0.78;
const NEARLY = 1.3;
const BLUR = 24;

const isNearlyCardShaped = ({ width, height }: { width: number; height: number }) => {
  const shape = width / height;
  return Math.max(shape / SHAPE, SHAPE / shape) < NEARLY;
};

/** The picture of a card, with what there is to know at a glance */
export function CardPoster({
  label,
  chipType,
  progress,
  hideProgress = true,
  imageContainerStyle,
  iconPlayStyle,
  themed,
  size = screenSized({ small: 'sm', default: 'md' }),
  chipPaddings = 16,
  eventId,
  eventStatus,
  onPress,
  testID = '',
}: Props) {
  const { poster, isLesson, isLocked, isVideo } = useCardDataContext();
  const showProgress = !hideProgress && isLesson && (showProgressBarWithNullProgress || progress != null);
  const isCancelled = showEventCancelledOverlay && eventStatus === EventStatus.Cancelled;
  const [isShownWhole, setShownWhole] = useState(false);
  const { width = 48, height = 48, ...iconPlace } = iconPlayStyle ?? {};
  return (
    <Box style={[imageContainerStyle, styles.poster, look?.container]}>
      {isShownWhole && (
        <Backdrop
          source={getImageOrThumbnailBffUri(poster, 'sm')?.uri}
          contentFit="cover"
          blurRadius={BLUR}
          style={styles.backdrop}
          alt=""
        />
      )}
      <Image
        uri={getImageOrThumbnailBffUri(poster, size)?.uri}
        resizeMode={isShownWhole ? 'contain' : 'cover'}
        onLoad={({ source }) => setShownWhole(!isNearlyCardShaped(source))}
        style={StyleSheet.absoluteFill}
        testID={`${testID}-poster-image`}
      />
      {isCancelled && eventId && onPress && <EventCancelledOverlay id={eventId} onPress={onPress} testID={testID} />}
      <Box style={[styles.marks, { top: chipPaddings, start: chipPaddings, end: chipPaddings }]}>
        {!!label && <Chip label={label} type={chipType} style={styles.chip} testID={`${testID}-poster-chip`} />}
        {isLocked && <ChipLockedIcon type={lockedBadgeType} style={styles.lock} testID={`${testID}-poster-chip-locked`} />}
      </Box>
      {(isVideo || showProgress) && (
        <Box style={styles.strip}>
          {isVideo && (
            <Box style={[styles.play, iconPlace]}>
              <Icon.SVG name="Play" style={{ width, height } as { width: number; height: number }} testID={`${testID}-play-icon`} />
            </Box>
          )}
          {showProgress && (
            <ProgressBar
              progress={progress}
              progressStyle={themed && { backgroundColor: themed.colors?.cardProgressActive }}
              testID={`${testID}-progress-bar`}
            />
          )}
        </Box>
      )}
    </Box>
  );
}

const styles = StyleSheet.create({
  poster: { aspectRatio: SHAPE, overflow: 'hidden', backgroundColor: colors.primary4 },
  // Its own edges are blurred as well, so they lie outside.
  backdrop: { position: 'absolute', top: -BLUR, bottom: -BLUR, left: -BLUR, right: -BLUR },
  marks: { position: 'absolute', flexDirection: 'row', gap: 8, pointerEvents: 'none' },
  chip: { position: 'relative', top: 0, start: 0, marginEnd: 0, flexShrink: 1 },
  lock: { position: 'relative', top: 0, end: 0, marginStart: 'auto' },
  strip: { position: 'absolute', bottom: 0, start: 0, end: 0, pointerEvents: 'none' },
  play: { alignSelf: 'flex-start', marginStart: 8, marginBottom: 32 },
});
