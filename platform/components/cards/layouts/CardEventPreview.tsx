import { StyleSheet, View } from 'react-native';
import { EventStatus } from '@/platform/api/generated/schema';
import { CardPoster } from '@/platform/components/cards/CardPoster';
import type { LayoutProps } from '@/platform/components/cards/cardProps';
import { CardTile } from '@/platform/components/cards/CardTile';
import { CardEventDescription } from '@/platform/components/cards/events/CardEventDescription';
import { EventCancelledOverlay } from '@/platform/components/cards/events/EventCancelledOverlay';
import { BookmarkAE } from '@/platform/components/flags/Bookmark';
import { platformConfigStore } from '@/platform/config/store';
import { useThrottledCall } from '@/platform/utils/useThrottledCall';

const { showEventCancelledOverlay, isInvertedColors } = platformConfigStore.platformConstants.card['card-event-preview'];
const look = platformConfigStore.platformStyles.card['card-event-preview'];

/** An event with what can be done about it now */
export function CardEventPreview({ data, onPress, containerStyle, button, testID = '' }: LayoutProps) {
  const press = useThrottledCall(onPress);
  const { id, status, label, chipType } = data;
  return (
    <View style={[styles.root, containerStyle]}>
      <CardTile onPress={press} style={styles.tile} testID={testID}>
        <CardPoster
          label={label}
          chipType={chipType}
          eventId={id}
          eventStatus={status}
          onPress={onPress}
          imageContainerStyle={[styles.poster, look.imageContainer]}
          testID={testID}
        />
        <CardEventDescription
          data={data}
          button={button}
          icons={
            <BookmarkAE
              entity={data}
              colorType={isInvertedColors ? 'secondaryColor' : 'primaryColor'}
              containerStyle={styles.bookmark}
              testID={`${testID}-bookmark`}
            />
          }
          wrapperStyle={styles.words}
          containerStyle={look.cardDescriptionContainer}
          testID={testID}
        />
      </CardTile>
      {status === EventStatus.Cancelled && showEventCancelledOverlay && <EventCancelledOverlay id={id} onPress={press} testID={testID} />}
    </View>
  );
}

const styles = StyleSheet.create({
  root: { flexGrow: 1 },
  tile: { flexGrow: 1 },
  poster: { width: '100%', borderTopStartRadius: 4, borderTopEndRadius: 4 },
  words: { flexGrow: 1 },
  bookmark: { alignSelf: 'flex-start' },
});
