import { StyleSheet, View } from 'react-native';
import { endOfClicks } from '@/platform/components/elementary/endOfClicks';

/** Lies over a mark that can't be pressed now. Presses would otherwise reach the card below and open its item. */
export const BusyArea = () => <View aria-hidden onStartShouldSetResponder={() => true} style={styles.area} {...endOfClicks} />;

const styles = StyleSheet.create({ area: { position: 'absolute', top: -10, right: -8, bottom: -10, left: -8 } });
