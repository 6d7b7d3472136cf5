import { StyleSheet } from 'react-native';
import { platformConfigStore } from '@/platform/config';
import { useTranslations } from '@/platform/translations';
import { screenSized } from '@/platform/utils/responsive/screenSized';
import { Text } from '../../elementary/Text';
import { TouchableOpacity } from '../../elementary/TouchableOpacity';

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
