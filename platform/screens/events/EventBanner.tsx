import { StyleSheet, View } from 'react-native';
import { Chip } from '@/platform/components/cards/Chip';
import { Image } from '@/platform/components/elementary/Image';
import { platformConfigStore } from '@/platform/config/store';
import { useEventProgress } from '@/platform/events/useEventProgress';
import { useOrientationContext } from '@/platform/utils/responsive/OrientationContext';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
import { screenSized } from '@/platform/utils/responsive/screenSized';
import type { EventDetailsItem } from './eventDetailsItem';

const margin = screenSized({ small: 16, default: 24, tablet: 48 });
const look = platformConfigStore.platformStyles['event-details'].banner;

/** The picture of an event, which says when the event is going on */
export function EventBanner({ event: { image, date } }: { event: EventDetailsItem }) {
  const { isLandscape, screenWidth } = useOrientationContext();
  const { isInProgress, chipLabel, chipColor } = useEventProgress(date?.start, date?.end);
  const width = IS_TABLET_SCREEN && isLandscape ? screenWidth / 2 - margin : screenWidth - 2 * margin;
  return (
    <View style={[styles.frame, look?.imageWrapper, look?.bannerImage]}>
      <Image
        uri={image?.url}
        resizeMode="cover"
        style={{ width, height: width * (IS_TABLET_SCREEN ? 0.6 : 0.72) }}
        testID="event-details-image"
      />
      {isInProgress && chipLabel && <Chip label={chipLabel} type={chipColor} testID="event-details-chip" />}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { alignSelf: 'flex-start', margin, marginBottom: 32, overflow: 'hidden' } });
