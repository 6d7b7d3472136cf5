/*
 * Draws one day of the calendar as a button, with the look taken from its marking. Chosen days
 * touch each other and form a band, rounded where the period starts and ends. A dot for events can
 * appear on a chosen day as well as on any other.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/platform/components/elementary/Text';
import { TouchableOpacity } from '@/platform/components/elementary/TouchableOpacity';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import { formatDate } from '@/platform/utils/dates/format';
import type { Marking } from './calendarRules';

type Props = { day: string; marking?: Marking; isToday: boolean; disabled: boolean; onPress: () => void };

const { markedDay } = platformConfigStore.platformConstants.period.calendar;
/**
 * Half the height of a cell, so the ends of the band are half circles. A single chosen day is
 * start and end at once and is rounded on both sides.
 */
const RADIUS = 18;

/**
 * A day without events or choice has no entry in the marks, hence the empty default.
 */
export function CalendarDay({ day, marking = {}, isToday, disabled, onPress }: Props) {
  const { marked, selected, startingDay, endingDay } = marking;
  // Disabled comes first, so a chosen day that can't be pressed has the inactive colour on the
  // chosen background.
  const textColor = disabled ? colors.inactive1 : selected ? markedDay.textColor : colors.primaryBlack;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={formatDate(day, 'PPPP')}
      aria-pressed={Boolean(selected)}
      disabled={disabled}
      onPress={onPress}
      style={[styles.cell, selected && { backgroundColor: markedDay.color }, startingDay && styles.first, endingDay && styles.last]}
      testID={`period-day-${day}`}
    >
      <View style={[styles.number, isToday && !selected && styles.today]}>
        <Text type="body" colorValue={textColor}>
          {String(Number(day.slice(-2)))}
        </Text>
      </View>
      {marked && <View style={styles.dot} testID={`period-day-${day}-dot`} />}
    </TouchableOpacity>
  );
}

/**
 * The corners are named start and end, not left and right, so the band also closes properly in
 * right-to-left layouts. The ring of today is left out on a chosen day.
 */
const styles = StyleSheet.create({
  cell: { flex: 1, alignItems: 'center', justifyContent: 'center', height: 2 * RADIUS, marginBottom: 8 },
  first: { borderTopStartRadius: RADIUS, borderBottomStartRadius: RADIUS },
  last: { borderTopEndRadius: RADIUS, borderBottomEndRadius: RADIUS },
  number: { width: 2 * RADIUS, height: 2 * RADIUS, alignItems: 'center', justifyContent: 'center' },
  today: { borderWidth: 1, borderColor: colors.primary3, borderRadius: RADIUS },
  dot: { position: 'absolute', bottom: 1, width: 6, height: 6, borderRadius: 3, backgroundColor: colors.primary3 },
});
