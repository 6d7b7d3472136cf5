import { otherOption } from './otherOption';

/** Ids as a form holds them; the empty text where nothing is chosen */
export type WorkPlaceFormValues = Record<'country' | 'state' | 'city' | 'retailer' | 'door', string>;

export const emptyWorkPlace: WorkPlaceFormValues = { country: '', state: '', city: '', retailer: '', door: '' };

/** A choice as the backend takes it: nothing for what it doesn't know */
export const toChosenId = (value: string): number | null => (value && value !== otherOption.id ? Number(value) : null);
