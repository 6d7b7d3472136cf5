import { useEffect, useState } from 'react';
import { useReturnToFront } from '@/platform/device/appFront';
import { useTranslations } from '@/platform/translations/useTranslations';
import { isEventRegistrationAvailable, joinOpensAt, momentOf, registrationClosesAt } from './timing';

type Time = string | null | undefined;

/** The longest wait that timers can count */
const LONGEST_WAIT = 2 ** 31 - 1;

/** The time now, as of the last of these moments that has passed. One timer runs, and only while a moment lies ahead. */
function useClock(moments: readonly number[]): number {
  const [now, setNow] = useState(() => Date.now());
  const next = Math.min(...moments.filter((moment) => moment >= now));

  useEffect(() => {
    if (next === Infinity) return;
    const wait = Math.max(next - Date.now() + 1, 0);
    const timer = setTimeout(() => setNow(Date.now()), Math.min(wait, LONGEST_WAIT));
    return () => clearTimeout(timer);
  }, [next, now]);

  useReturnToFront(() => setNow(Date.now()));

  return now;
}

/** Where an event stands. The caller renders again whenever that changes, and when it can be joined. */
export function useEventProgress(start: Time, end: Time, registrationClosing?: number | null, archivedChipColor?: string) {
  const { f } = useTranslations();
  const [startsAt, endsAt] = [momentOf(start), momentOf(end)];
  const now = useClock([joinOpensAt(start), startsAt, endsAt, registrationClosesAt(start, end, registrationClosing)]);
  const isInProgress = now > startsAt && now < endsAt;
  const isArchived = now > endsAt;
  return {
    now,
    isInProgress,
    isArchived,
    isRegistrationClosed: !isEventRegistrationAvailable(start, end, registrationClosing, now),
    ...(isInProgress && { chipLabel: f('pages.event.chips.live') }),
    ...(isArchived && { chipLabel: f('pages.event.chips.archived'), chipColor: archivedChipColor ?? 'white' }),
  };
}
