import { useTranslations } from '@/platform/translations/useTranslations';
import { isEventRegistrationAvailable, joinOpensAt, momentOf, registrationClosesAt } from './timing';
import { useClock } from './useClock';

type Time = string | null | undefined;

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
