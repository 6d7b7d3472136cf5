import { StyleSheet, View } from 'react-native';
import { EventStatus } from '@/platform/api/generated/schema';
import { EventButton } from '@/platform/components/cards/events/EventButton';
import { EventMetaData } from '@/platform/components/cards/events/EventMetaData';
import { Icon } from '@/platform/components/elementary/Icon';
import { Text } from '@/platform/components/elementary/Text';
import { BookmarkAE } from '@/platform/components/flags/Bookmark';
import { platformConfigStore } from '@/platform/config/store';
import { useTranslations } from '@/platform/translations/useTranslations';
import { getBrandsString } from '@/platform/utils/getBrandsString';
import type { EventActions, EventDetailsItem } from './eventDetailsItem';

const { isMonobrand, isZaqBrand } = platformConfigStore.applicationType;
const { title: titleFont } = platformConfigStore.platformFonts['event-details'].description;
const look = platformConfigStore.platformStyles['event-details'].description;

type Props = EventActions & { event: EventDetailsItem };

/** What, where and when the event is, and what can be done about it */
export function EventDescription({ event, toggleRegister, subscribeLoading, onJoinLinkPress, onRecordingLinkPress }: Props) {
  const { f } = useTranslations();
  const { name, liveLocation, date, bundle, points, gift, status } = event;
  return (
    <View style={[styles.block, look.descriptionWrapper]}>
      {(!isMonobrand || isZaqBrand) && (
        <View style={styles.brands}>
          <Text type="all-caps" color="primary3" style={styles.grow} testID="event-details-brands">
            {getBrandsString(event.brands ?? [])}
          </Text>
          <BookmarkAE entity={event} colorType="primaryColor" testID="event-details-bookmark" />
        </View>
      )}
      <Text type={titleFont} accessibilityRole="header" style={look.title} testID="event-details-title">
        {name}
      </Text>
      {Boolean(liveLocation) && (
        <Text type="body" testID="event-details-location">
          {liveLocation}
        </Text>
      )}
      {date?.start && date.end && (
        <EventMetaData startDate={date.start} endDate={date.end} bundle={bundle} points={Number(points)} testID="event-details" />
      )}
      {gift && (
        <View style={styles.gift} testID="event-details-gift">
          <Icon.SVG name="Gift" />
          <Text type="body-small" style={styles.grow}>
            {f('pages.event.gift.detailMessage')}
          </Text>
        </View>
      )}
      {status === EventStatus.Active ? (
        <EventButton
          event={event}
          loading={subscribeLoading}
          onRegisterToggle={toggleRegister}
          onJoinLinkPress={onJoinLinkPress}
          onRecordingLinkPress={onRecordingLinkPress}
          testID="event-details"
        />
      ) : (
        <Text type="body-bold" testID="event-details-cancelled">
          {f('pages.event.status.cancelled')}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 16 },
  brands: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  grow: { flex: 1 },
  gift: { flexDirection: 'row', alignItems: 'center', gap: 12 },
});
