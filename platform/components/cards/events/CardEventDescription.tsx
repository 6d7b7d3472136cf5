import type { ReactElement, ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { EventStatus } from '@/platform/api/generated/schema';
import type { EventItem } from '@/platform/components/cards/cardItem';
import { Text } from '@/platform/components/elementary/Text';
import { plainWords } from '@/platform/components/markdown/plainWords';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import { getBrandsString } from '@/platform/utils/getBrandsString';
import { EventMetaData } from './EventMetaData';

type Props = {
  data: EventItem;
  icons?: ReactNode;
  /** Button for what can be done about the event now */
  button?: ReactElement;
  wrapperStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

const { showBrands } = platformConfigStore.platformConstants.card['card-event-description'];
const fonts = platformConfigStore.platformFonts.card['card-event-description'];
const look = platformConfigStore.platformStyles.card['card-event-description'];

/** The words of an event's card */
export function CardEventDescription({ data, icons, button, wrapperStyle, containerStyle, testID = '' }: Props) {
  const { brands, name, liveLocation, description, date, bundle, points, status } = data;
  const cancelled = status === EventStatus.Cancelled ? fonts.cancelledEvent : undefined;
  return (
    <View style={[styles.wrapper, look.wrapper, wrapperStyle]}>
      <View style={[look.container, containerStyle]}>
        {showBrands && !!brands?.length && (
          <Text type="body-small-bold" color="cardMetadata1" testID={`${testID}-brand`}>
            {getBrandsString(brands)}
          </Text>
        )}
        {!!name && (
          <Text type={fonts.name} color={cancelled?.name?.color} style={styles.name} testID={`${testID}-title`}>
            {name}
          </Text>
        )}
        {!!liveLocation && (
          <Text type={fonts.location} color="primary3" style={look.location} testID={`${testID}-location`}>
            {liveLocation}
          </Text>
        )}
        {!!description && (
          <Text
            type="body"
            color={cancelled?.description?.color}
            numberOfLines={2}
            ellipsizeMode="tail"
            style={look.subtitle}
            testID={`${testID}-subtitle`}
          >
            {plainWords(description)}
          </Text>
        )}
        {!!date?.start && !!date.end && (
          <EventMetaData
            startDate={date.start}
            endDate={date.end}
            bundle={bundle}
            points={Number(points)}
            isCardStyles
            bulletedRowContainerStyle={look.metadata}
            testID={testID}
          />
        )}
        {!!icons && <View style={styles.icons}>{icons}</View>}
        {!!button && status === EventStatus.Active && <View style={look.button}>{button}</View>}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  wrapper: { backgroundColor: colors.whiteAbsolute },
  name: { marginTop: 8, marginBottom: 8 },
  icons: { marginTop: 16, flexDirection: 'row', gap: 24 },
});
