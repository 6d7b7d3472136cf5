import { StyleSheet, View } from 'react-native';
import { TouchableOpacity } from '@/platform/components/elementary/TouchableOpacity';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';

type Props = { count: number; activeIndex: number; onPress: (index: number) => void };

const activeColor = platformConfigStore.platformConstants.microlearning?.progressBarActiveColor ?? colors.primary1;
const PADDING_HORIZONTAL = IS_TABLET_SCREEN ? 80 : 24;
const GAP = 8;

/** Tells how far the slides have come. A press leads to a slide, for those who can't swipe over a web page. */
export const MicrolearningProgressBar = ({ count, activeIndex, onPress }: Props) => (
  <View style={styles.bar}>
    {Array.from({ length: count }, (_, index) => (
      <TouchableOpacity
        key={index}
        accessibilityRole="button"
        accessibilityLabel={`${index + 1} / ${count}`}
        aria-current={index === activeIndex}
        onPress={() => onPress(index)}
        style={styles.area}
        testID={`microlearning-segment-${index}`}
      >
        <View style={[styles.segment, { backgroundColor: index <= activeIndex ? activeColor : colors.primary5 }]} />
      </TouchableOpacity>
    ))}
  </View>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    // Leaves room for the close button below the segments
    height: 56,
    paddingHorizontal: PADDING_HORIZONTAL - GAP / 2,
    backgroundColor: colors.whiteAbsolute,
  },
  area: { flex: 1, height: 24, paddingTop: 10, paddingHorizontal: GAP / 2 },
  segment: { height: 4 },
});
