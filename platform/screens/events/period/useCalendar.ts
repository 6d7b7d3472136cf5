/*
 * Holds the state of a calendar: the chosen day, the kind of period around it, the month in view
 * and its arrows. Two inner steps carry the changes. `turnTo` moves only the view, while `choose`
 * derives a period from a day and an option and hands it to the temporary filters with
 * `togglePeriod`. `handleShowResults` ends the path: it reports the choice, saves the filters and
 * goes back.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useAnalyticsFilterEvents } from '@/platform/analytics/filterEvents';
import { BFF_FACET, PERIOD_OPTIONS, type PeriodOption } from '@/platform/constants/filters';
import type { RouteParams } from '@/platform/constants/routeParams';
import { useTempFilters } from '@/platform/filters/useTempFilters';
import { type Period, toDay } from '@/platform/utils/dates/periods';
import { getDisabledArrows, getMarkedDays, getPeriod, readPeriod, toMonth } from './calendarRules';

/** The period that somebody is choosing for a list. The list learns of it only with `handleShowResults`. */
export function useCalendar({ filterId, initFilter, initFacets, tag }: RouteParams['Period']) {
  const navigation = useNavigation();
  const { sendAE_LiveEventDateSortChanged } = useAnalyticsFilterEvents();
  const { facetsData, facetsLoading, facetsError, countAgain, hasChanges, togglePeriod, saveGlobalFacets } = useTempFilters(
    filterId,
    initFilter,
    initFacets as Parameters<typeof useTempFilters>[2],
    tag,
  );
  const [period, setPeriod] = useState<Partial<Period>>(initFilter);
  // Read on the first render alone, so a later change of `initFilter` leaves the user's option and
  // day as they are.
  const [start] = useState(() => readPeriod(initFilter));
  const [selectedOption, setOption] = useState(start.option);
  const [selectedDay, setDay] = useState(start.day);
  const [month, setMonth] = useState(toMonth(start.day));
  const [arrows, setArrows] = useState({ disableArrowLeft: false, disableArrowRight: false });
  const [today] = useState(() => toDay(new Date()));

  const tabs = initFacets.find(({ field }) => field === BFF_FACET)?.items ?? [];
  // Without a `BFF_FACET` facet the list is empty, and all three tab flags are false.
  const isActive = (tabId: string) => tabs.some(({ id, active }) => id === tabId && active);
  const tab = { isUpcomingTab: isActive('all'), isRecordingTab: isActive('recorded'), isMyEventsTab: isActive('registered') };

  const turnTo = (day: string) => {
    setMonth(toMonth(day));
    // Takes the month from `day`, because `month` keeps its old value until the next render.
    setArrows(getDisabledArrows(tab, toMonth(day), today));
  };
  const choose = (day: string, option: PeriodOption) => {
    const next = getPeriod(day, option);
    setDay(day);
    setOption(option);
    // The filters get the same `next`, since `period` is still the old one here.
    setPeriod(next);
    togglePeriod(next);
  };
  return {
    tab,
    today,
    month,
    selectedOption,
    markedDays: getMarkedDays(
      selectedOption,
      selectedDay,
      facetsData.nextPage.items.flatMap(({ date }) => date?.start ?? []),
    ),
    ...arrows,
    loading: facetsLoading && !facetsError,
    facetsError,
    countAgain,
    saveActive: hasChanges && !facetsLoading,
    handleSelectOption(option: PeriodOption) {
      // Brings the chosen day back into view if somebody has leafed away from it.
      turnTo(selectedDay);
      choose(selectedDay, option);
    },
    handleSelectDay: (day: string) => choose(day, selectedOption),
    handleSelectMonth(day: string) {
      turnTo(day);
      // When whole months are chosen, leafing is choosing. With other options the selection stays
      // where it was.
      if (selectedOption === PERIOD_OPTIONS.MONTH) choose(day, selectedOption);
    },
    handleShowResults() {
      // A second quick press finds the screen out of focus after `goBack`, and so can't report,
      // save and go back twice.
      if (!navigation.isFocused()) return;
      void sendAE_LiveEventDateSortChanged(period, selectedOption);
      saveGlobalFacets();
      navigation.goBack();
    },
  };
}

export type CalendarState = ReturnType<typeof useCalendar>;
