type Location = { id: string; parent?: string | null };

/** The user's places by their kind: a region lies in no other place. */
export const getUserLocations = (locations: readonly Location[] | null | undefined) => ({
  countries: (locations ?? []).filter(({ parent }) => parent !== '0').map(({ id }) => id),
  regions: (locations ?? []).filter(({ parent }) => parent === '0').map(({ id }) => id),
});
