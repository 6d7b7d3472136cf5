import type { Ref } from 'react';
import { type HostInstance, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Text } from '@/platform/components/elementary/Text';
import { platformConfigStore } from '@/platform/config/store';
import { useTranslations } from '@/platform/translations/useTranslations';
import type { Lesson } from './LessonContext';
import { getNextIndex } from './lessonState';
import { Unit } from './Unit';
import { useLessonTheme } from './useLessonTheme';

type Props = {
  items: NonNullable<Lesson['units']>;
  /** Whether the next unit is highlighted */
  isHighlightedUnit: boolean;
  onLaunchUnit: () => void;
  /** View at which the next unit begins */
  nextUnit: Ref<HostInstance>;
};

const look = platformConfigStore.platformStyles['lesson-details']['units-section'];

/** The units of a learning path, each of which has a page of its own */
export function UnitsSection({ items, isHighlightedUnit, onLaunchUnit, nextUnit }: Props) {
  const { f } = useTranslations();
  const { top } = useSafeAreaInsets();
  const { unitsBackground } = useLessonTheme()?.colors ?? {};
  const nextIndex = getNextIndex(items);
  return (
    <View style={[styles.section, look.unit.container, { backgroundColor: unitsBackground }]} testID="lesson-path-units">
      <View style={styles.column}>
        <Text type="body-large" accessibilityRole="header" style={[styles.title, look.title]}>
          {f('pages.learningPath.sections.units.title')}
        </Text>
        {items.map((unit, index) => (
          <View key={unit.id}>
            {/* The unit's number stands out of its card. */}
            {index === nextIndex && <View ref={nextUnit} style={[styles.anchor, { top: -top - GAP }]} />}
            <Unit
              data={unit}
              index={index}
              isLast={index === items.length - 1}
              isHighlighted={isHighlightedUnit && index === nextIndex}
              onPress={onLaunchUnit}
              screenType="lesson"
            />
          </View>
        ))}
      </View>
    </View>
  );
}

const GAP = 24;

const styles = StyleSheet.create({
  section: { alignItems: 'center', paddingHorizontal: 24 },
  column: { width: '100%', maxWidth: 560 },
  // Above the number that stands out of the first card
  title: { textAlign: 'center', paddingBottom: 24 },
  anchor: { position: 'absolute' },
});
