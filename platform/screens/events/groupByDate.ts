/*
 * Turns a flat list of events into titled sections of rows, with events that lack a start under an
 * empty title.
 */
import { chunk, groupBy } from 'es-toolkit/array';
import { readEventTime } from '@/platform/utils/dates/eventTimes';
import { localeShortDate } from '@/platform/utils/dates/format';

type Dated = { id: string; date?: { start?: string | null } | null };

/**
 * With 3 columns, 4 events of one day give rows of 3 and 1. Dates keep the order in which they
 * first occur.
 */
type DateSection<Event> = { title: string; data: Event[][]; index: number };

/** The events under the dates that their cards show, in rows */
export const groupByDate = <Event extends Dated>(events: readonly Event[], columns: number): DateSection<Event>[] =>
  Object.entries(groupBy(events, ({ date }) => (date?.start ? localeShortDate(readEventTime(date.start)) : ''))).map(
    ([title, sameDay], index) => ({
      title,
      data: chunk(sameDay, columns),
      index,
    }),
  );
