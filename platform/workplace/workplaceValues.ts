import type { UserInput } from '@/platform/api/generated/schema';
import type { UserFragmentFragment } from '@/platform/api/operations';
import { platformConfigStore } from '@/platform/config/store';
import { otherOption } from './otherOption';
import { excludeRegions } from './workplaceOptions';

/** Ids as a form holds them; the empty text where nothing is chosen */
export type WorkPlaceFormValues = Record<'country' | 'state' | 'city' | 'retailer' | 'door', string>;

export const emptyWorkPlace: WorkPlaceFormValues = { country: '', state: '', city: '', retailer: '', door: '' };

/** A choice as the backend takes it: nothing for what it doesn't know */
export const toChosenId = (value: string): number | null => (value && value !== otherOption.id ? Number(value) : null);

type Worker = Pick<UserFragmentFragment, 'location' | 'state' | 'city' | 'retailer' | 'door'>;

/** Where the user works, as a form holds it */
export function getUserWorkPlace({ location, state, city, retailer, door }: Worker): WorkPlaceFormValues {
  const isPlaced = Boolean(location?.[0]?.id);
  return {
    country: excludeRegions(location ?? []).join('|'),
    state: state?.id ?? '',
    city: (isPlaced && city?.id) || '',
    retailer: (isPlaced && retailer?.id) || '',
    door: (isPlaced && door?.id) || '',
  };
}

/** The workplace as the backend takes it */
export const toWorkPlaceInput = ({ country, state, city, retailer, door }: WorkPlaceFormValues): UserInput => ({
  location: country.split('|').filter(Boolean).map(Number),
  state: toChosenId(state),
  city: toChosenId(city),
  retailer: toChosenId(retailer),
  door: toChosenId(door),
});

/** The brands whose retailers and shops the user may choose */
export function getRetailersBrands(user: Pick<UserFragmentFragment, 'brand'>): string[] {
  const { applicationType, monobrand } = platformConfigStore;
  if (applicationType.isMonobrand && !applicationType.isZaqBrand && monobrand) return [monobrand.id];
  return user.brand?.map(({ id }) => id) ?? [];
}
