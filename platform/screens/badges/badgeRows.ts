import { chunk, groupBy } from 'es-toolkit/array';
import type { BadgeTeaserFragmentFragment } from '@/platform/api/operations';
import { newestFirst } from '@/platform/profile/badges';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';

type Badge = BadgeTeaserFragmentFragment;

export const NUM_COLUMNS = IS_TABLET_SCREEN ? 4 : 2;

const earnedFirst = (badges: readonly Badge[]) => [...newestFirst(badges), ...badges.filter(({ achievementDate }) => !achievementDate)];

/** The badges by brand, in rows. Where all brands are on show, only those that were earned. */
export function groupBadges(badges: readonly Badge[], isAllBrands: boolean) {
  const shown = isAllBrands ? badges.filter(({ achievementDate }) => achievementDate) : badges;
  const byBrand = groupBy(shown, ({ brand }) => brand?.name ?? '');
  return Object.entries(byBrand).map(([title, group]) => ({ title, data: chunk(earnedFirst(group), NUM_COLUMNS) }));
}
