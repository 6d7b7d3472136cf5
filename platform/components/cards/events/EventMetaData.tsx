import { type StyleProp, View, type ViewStyle } from 'react-native';
import { BulletedRow } from '@/platform/components/cards/BulletedRow';
import { PointsMetadata } from '@/platform/components/cards/PointsMetadata';
import { Text } from '@/platform/components/elementary/Text';
import { TextInfo } from '@/platform/components/elementary/TextInfo';
import { platformConfigStore } from '@/platform/config/store';
import { isVirtualEventBundle } from '@/platform/content/bundles';
import { getEventBundleKey } from '@/platform/translations/eventBundles';
import { useTranslations } from '@/platform/translations/useTranslations';
import { getEventDurationString, getEventTimeRangeString } from '@/platform/utils/dates/eventTimes';

type Props = {
  startDate: string;
  endDate: string;
  bundle?: string | null;
  points?: number | null;
  isCardStyles?: boolean;
  /** Style of the second row */
  bulletedRowContainerStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

const { typeAndDuration, dateAndTimeRange } = platformConfigStore.platformFonts.event['event-metadata'];
const look = platformConfigStore.platformStyles.event['event-metadata'];

/** When an event is, and what kind of event for how long */
export function EventMetaData({ startDate, endDate, bundle, points, isCardStyles = false, bulletedRowContainerStyle, testID = '' }: Props) {
  const { f, locale } = useTranslations();
  const duration = getEventDurationString(f, startDate, endDate);
  return (
    <View>
      <BulletedRow
        colorName="primary3"
        containerStyle={{ marginBottom: isCardStyles ? look.dateAndTimeRange.marginBottom : 8 }}
        testID={`${testID}-time-range`}
      >
        {getEventTimeRangeString(startDate, endDate, locale).map((text, index) => (
          <Text key={index} type={dateAndTimeRange(isCardStyles)} color="primary3" testID={`${testID}-time-date`}>
            {text}
          </Text>
        ))}
      </BulletedRow>
      <BulletedRow colorName={typeAndDuration.color} containerStyle={bulletedRowContainerStyle} testID={`${testID}-metadata`}>
        <TextInfo {...typeAndDuration} style={look.eventTypeStyle} testID={`${testID}-type`}>
          {f(getEventBundleKey(bundle ?? ''))}
        </TextInfo>
        {!!duration && (
          <TextInfo {...typeAndDuration} testID={`${testID}-duration`}>
            {duration}
          </TextInfo>
        )}
        {isVirtualEventBundle(bundle) && !!points && <PointsMetadata value={points} text={{ type: 'body-small-bold' }} testID={testID} />}
      </BulletedRow>
    </View>
  );
}
