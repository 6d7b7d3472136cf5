import { isRegion } from '@/platform/utils/isRegion';

type Location = { id: string; parent?: string | null };

/** The user's places by their kind */
export const getUserLocations = (locations: readonly Location[] | null | undefined) => ({
  countries: (locations ?? []).filter((location) => !isRegion(location)).map(({ id }) => id),
  regions: (locations ?? []).filter(isRegion).map(({ id }) => id),
});
