import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/components/elementary/Image';
import { Text } from '@/platform/components/elementary/Text';
import { TitledSection } from '@/platform/components/sections/TitledSection';
import { platformConfigStore } from '@/platform/config/store';
import { getImageOrThumbnailBffUri } from '@/platform/offline/media';
import { useTranslations } from '@/platform/translations/useTranslations';
import type { EventDetailsItem } from './eventDetailsItem';

const titleStyle = platformConfigStore.platformStyles['event-details']['card-host']?.title;

/** The people who lead an event */
export function EventHosts({ hosts }: { hosts: NonNullable<EventDetailsItem['hosts']> }) {
  const { f } = useTranslations();
  return (
    <TitledSection title={f('pages.eventDetails.sections.aboutYourHosts')} themed={undefined} testID="event-details-hosts">
      {hosts.map(({ id, image, firstName, lastName, description }, index) => (
        <View key={id} style={styles.host} testID={`event-details-host-${index}`}>
          <Image uri={getImageOrThumbnailBffUri(image, 'md')?.uri} resizeMode="cover" style={styles.portrait} />
          <View style={styles.words}>
            <Text type="body-bold" style={titleStyle}>
              {`${firstName ?? ''} ${lastName ?? ''}`.trim()}
            </Text>
            <Text type="body">{description}</Text>
          </View>
        </View>
      ))}
    </TitledSection>
  );
}

const styles = StyleSheet.create({
  host: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  portrait: { width: 80, height: 80, borderRadius: 40 },
  words: { flex: 1, gap: 4 },
});
