import { isEventBundle } from '@/platform/content/bundles';
import { useTranslations } from '@/platform/translations/useTranslations';
import { getEventDurationString } from '@/platform/utils/dates/eventTimes';
import type { CardItem } from './cardItem';

/** How long an item takes; events tell it by their times */
export function useItemDuration({ bundle, date, duration }: CardItem): string | undefined {
  const { f } = useTranslations();
  if (isEventBundle(bundle) && date?.start && date.end) return getEventDurationString(f, date.start, date.end);
  return duration || undefined;
}
