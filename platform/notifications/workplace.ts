import type { ApolloClient } from '@apollo/client';
import { omitBy } from 'es-toolkit/object';
import { readCurrentUser } from '@/platform/profile/currentUser';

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

/**
 * Where the signed-in user works, as far as the profile says. The cache is emptied between users and follows changes of the
 * workplace, so nothing else needs to remember it.
 */
export async function readWorkplace(client: ApolloClient): Promise<Workplace> {
  const { data } = await readCurrentUser(client);
  if (!data?.currentUser) throw new Error('No user data');
  return omitBy(getEventsUserData(data.currentUser), (id) => id === null);
}
