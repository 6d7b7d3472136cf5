/*
 * Lays out the units of a learning path under a title, in a centred column at most 560 wide. The
 * next unit to do is worked out once per render, and that index decides both which row can be
 * highlighted and where the caller's ref is attached. The ref sits on an empty, absolutely placed
 * view, so it marks a position without moving the rows.
 */
import type { Ref } from 'react';
import { type HostInstance, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Text } from '@/platform/components/elementary/Text';
import type { Themed } from '@/platform/components/elementary/useColorTheme';
import { platformConfigStore } from '@/platform/config/store';
import { useTranslations } from '@/platform/translations/useTranslations';
import type { Lesson } from './LessonContext';
import { getNextIndex } from './lessonState';
import { Unit } from './Unit';

type Props = {
  items: NonNullable<Lesson['units']>;
  /** Whether the next unit is highlighted */
  isHighlightedUnit: boolean;
  /**
   * The rows share this one callback.
   */
  onLaunchUnit: () => void;
  themed: Themed;
  testID: string;
  /** View at which the next unit begins */
  ref?: Ref<HostInstance>;
};

const look = platformConfigStore.platformStyles['lesson-details']['units-section'];

/** The units of a learning path, each of which has a page of its own */
export function UnitsSection({ items, isHighlightedUnit, onLaunchUnit, themed, testID, ref }: Props) {
  const { f } = useTranslations();
  // The anchor lies above its row by the inset plus GAP. With an inset of 47 that is -47 - 24 =
  // -71, so a page scrolled to the anchor shows the card 71 lower, clear of the inset.
  const { top } = useSafeAreaInsets();
  // Without a themed background the brand's container style stays in force.
  const { unitsBackground } = themed?.colors ?? {};
  // Falls back to 0 when all units are completed, so the first row then holds the anchor.
  const nextIndex = getNextIndex(items);
  // Stands after the hooks, which must run in the same order on each render. An empty list shows
  // no title and leaves the ref unattached.
  if (items.length === 0) return null;
  return (
    <View
      style={[styles.section, look.unit.container, unitsBackground !== undefined && { backgroundColor: unitsBackground }]}
      testID={`${testID}-units`}
    >
      <View style={styles.column}>
        <Text type="body-large" accessibilityRole="header" style={[styles.title, look.title]}>
          {f('pages.learningPath.sections.units.title')}
        </Text>
        {items.map((unit, index) => (
          <View key={unit.id}>
            {/* The unit's number stands out of its card. */}
            {index === nextIndex && <View ref={ref} style={[styles.anchor, { top: -top - GAP }]} />}
            <Unit
              data={unit}
              index={index}
              isLast={index === items.length - 1}
              isHighlighted={isHighlightedUnit && index === nextIndex}
              duration={unit.duration}
              onPress={onLaunchUnit}
              screenType="lesson"
              testID={`${testID}-unit-${index}`}
            />
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * Larger than the 16 by which a unit's number rises above its card, which leaves 8 free above the
 * number. It may stand below the component because it is read at render time, after the module has
 * loaded.
 */
const GAP = 24;

const styles = StyleSheet.create({
  section: { alignItems: 'center', paddingHorizontal: 24 },
  column: { width: '100%', maxWidth: 560 },
  // Above the number that stands out of the first card
  title: { textAlign: 'center', paddingBottom: 24 },
  anchor: { position: 'absolute' },
});
