type Place = { id: string } | null;

type Worker = {
  city?: Place;
  door?: Place;
  retailer?: { id: string; retailerType?: Place } | null;
};

/** The ids of where somebody works */
export type Workplace = { retailer?: string | null; retailerType?: string | null; city?: string | null; door?: string | null };

export const getEventsUserData = (user?: Worker | null): Workplace =>
  user
    ? {
        city: user.city?.id ?? null,
        door: user.door?.id ?? null,
        retailer: user.retailer?.id ?? null,
        retailerType: user.retailer?.retailerType?.id ?? null,
      }
    : {};
