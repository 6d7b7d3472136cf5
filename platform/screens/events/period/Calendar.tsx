/*
 * Shows one month with arrows to its neighbours and, unless whole months are chosen, a grid of its
 * days. It keeps no state: month, marks and disabled arrows come from the calendar object, and
 * presses go back through handleSelectDay and handleSelectMonth. Days travel as text such as
 * 2026-10-25, which serves as key, as index into the marks and for the comparison with today.
 */
import { addDays } from 'date-fns/addDays';
import { addMonths } from 'date-fns/addMonths';
import { getDaysInMonth } from 'date-fns/getDaysInMonth';
import { getISODay } from 'date-fns/getISODay';
import { chunk } from 'es-toolkit/array';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/platform/components/elementary/Icon';
import { ScaleRTLElement } from '@/platform/components/elementary/RTLElements';
import { Text } from '@/platform/components/elementary/Text';
import { TouchableOpacity } from '@/platform/components/elementary/TouchableOpacity';
import { platformConfigStore } from '@/platform/config/store';
import { PERIOD_OPTIONS } from '@/platform/constants/filters';
import { getWeekdayNames, localeMonth, readDate } from '@/platform/utils/dates/format';
import { toDay } from '@/platform/utils/dates/periods';
import { CalendarDay } from './CalendarDay';
import { isDayDisabled } from './calendarRules';
import type { CalendarState } from './useCalendar';

const look = platformConfigStore.platformStyles.period.calendar;
const WEEK = 7;

/** The weeks of a month from Monday to Sunday, with gaps where other months have their days */
function getWeeks(firstDay: Date): (string | undefined)[][] {
  // Adds calendar days rather than hours, so a day of 23 or 25 hours is neither skipped nor
  // doubled.
  const days = Array.from({ length: getDaysInMonth(firstDay) }, (_, index) => toDay(addDays(firstDay, index)));
  // October 2026 begins on a Thursday, ISO day 4, so 3 gaps come before its 31 days. Spreading
  // turns the empty slots of the array into real undefined values, which map visits later. Holes
  // would be skipped, and the days would move to the wrong weekday.
  const cells = [...Array<undefined>(getISODay(firstDay) - 1), ...days];
  // Fills up the last week. October 2026 has 34 cells, 34 % 7 = 6, so one gap makes 35 and five
  // weeks. The outer remainder matters when the cells already fit: February 2027 has 28 and no gap
  // before them, and 7 - 0 would otherwise add an empty week.
  return chunk([...cells, ...Array<undefined>((WEEK - (cells.length % WEEK)) % WEEK)], WEEK);
}

/** A month whose days or weeks can be chosen. Who chooses whole months sees only its name. */
export function Calendar({ calendar }: { calendar: CalendarState }) {
  const { month, selectedOption, markedDays, tab, today, disableArrowLeft, disableArrowRight } = calendar;
  const firstDay = readDate(`${month}-01`);
  // Counts from the first of the month, so no month is too short for the day: from 2026-10, one
  // step forward gives 2026-11-01.
  const turn = (months: number) => calendar.handleSelectMonth(toDay(addMonths(firstDay, months)));
  return (
    <View testID="period-calendar">
      <View style={styles.header}>
        <Arrow name="ArrowLeft" label={localeMonth(addMonths(firstDay, -1))} disabled={disableArrowLeft} onPress={() => turn(-1)} />
        <Text type="body-bold" accessibilityLiveRegion="polite" testID="period-calendar-month">
          {localeMonth(firstDay)}
        </Text>
        <Arrow name="ArrowRight" label={localeMonth(addMonths(firstDay, 1))} disabled={disableArrowRight} onPress={() => turn(1)} />
      </View>
      {selectedOption !== PERIOD_OPTIONS.MONTH && (
        <>
          <View style={styles.week}>
            {getWeekdayNames().map((name) => (
              <Text key={name} type="body-small-bold" colorValue={look.weekDays.color} style={styles.weekday}>
                {name}
              </Text>
            ))}
          </View>
          <View style={look.placeholder} />
          {getWeeks(firstDay).map((week, index) => (
            <View key={index} style={styles.week}>
              {week.map((day, place) =>
                day ? (
                  <CalendarDay
                    key={day}
                    day={day}
                    marking={markedDays[day]}
                    isToday={day === today}
                    disabled={isDayDisabled(tab, day, today)}
                    onPress={() => calendar.handleSelectDay(day)}
                  />
                ) : (
                  <View key={place} style={styles.gap} />
                ),
              )}
            </View>
          ))}
        </>
      )}
    </View>
  );
}

type ArrowProps = { name: 'ArrowLeft' | 'ArrowRight'; label: string; disabled: boolean; onPress: () => void };

/**
 * A disabled arrow stays in place, only fainter, so the month's name between the two doesn't move.
 * The label for screen readers is the month that the arrow leads to.
 */
const Arrow = ({ name, label, disabled, onPress }: ArrowProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={label}
    disabled={disabled}
    hitSlop={8}
    onPress={onPress}
    style={[styles.arrow, disabled && styles.disabled]}
    testID={`period-calendar-${name}`}
  >
    <ScaleRTLElement>
      <Icon.ColorSVG name={name} style={{ ...(look.arrow as object), stroke: look.arrowButton.color }} />
    </ScaleRTLElement>
  </TouchableOpacity>
);

/**
 * Weekday names, gaps and day cells all have flex 1, and a week has seven of them. That alone
 * keeps the days under their names, so a gap must stay as wide as a day.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: 60 },
  arrow: { padding: 8 },
  disabled: { opacity: 0.4 },
  week: { flexDirection: 'row' },
  weekday: { flex: 1, textAlign: 'center' },
  gap: { flex: 1 },
});
