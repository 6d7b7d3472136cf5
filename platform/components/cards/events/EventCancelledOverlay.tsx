import { StyleSheet } from 'react-native';
import { Text } from '@/platform/components/elementary/Text';
import { TouchableOpacity } from '@/platform/components/elementary/TouchableOpacity';
import { platformConfigStore } from '@/platform/config/store';
import { useTranslations } from '@/platform/translations/useTranslations';
import { screenSized } from '@/platform/utils/responsive/screenSized';

type Props = { id: string; onPress?: (id: string) => void; testID?: string };

const { type, color } = platformConfigStore.platformFonts.event['event-cancelled-overlay'];
const { container } = platformConfigStore.platformStyles.event['event-cancelled-overlay'];

/** Covers the card of an event that will not take place. */
export function EventCancelledOverlay({ id, onPress, testID = '' }: Props) {
  const { f } = useTranslations();
  return (
    <TouchableOpacity onPress={() => onPress?.(id)} style={[StyleSheet.absoluteFill, styles.overlay, container]}>
      <Text type={screenSized({ small: 'heading-xs', default: type })} color={color} testID={`${testID}-event-cancelled-overlay`}>
        {f('pages.event.status.cancelled')}
      </Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({ overlay: { zIndex: 1, alignItems: 'center', justifyContent: 'center' } });
