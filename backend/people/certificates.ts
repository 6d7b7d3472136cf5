/*
 * Joins a fixed table of certificates with the days on which an account earned them, giving the
 * teasers for the API. `certificatesOf` walks the keys in table order and leaves each one to
 * `certificateFor`; a holder who has earned none gets an empty list.
 */
import type { CertificateTeaser } from '../../platform/api/generated/schema.ts';
import type { BrandKey } from '../../platform/constants/brands.ts';
import { brandLabel } from '../content/brands.ts';
import { uuidOf } from '../content/identity.ts';
import { picture } from '../content/pictures.ts';
import type { Account } from './accounts.ts';

type Seed = { name: string; brand: BrandKey; badge: string; how: string; praise: string };

/** Those that a learning path awards bear its name as their key. */
const seeds: Record<string, Seed> = {
  service: {
    name: 'Service with Heart',
    brand: 'ZAQ',
    badge: 'service-star',
    how: 'Complete the two-day service workshop.',
    praise: 'You completed the two-day service workshop.',
  },
  hygiene: {
    name: 'Clean Counter',
    brand: 'Solvane',
    badge: 'first-steps',
    how: 'Pass the hygiene check at your counter.',
    praise: 'Your counter passed the hygiene check.',
  },
  'Skin Advisor': {
    name: 'Certified Skin Advisor',
    brand: 'ZAQ',
    badge: 'skincare-expert',
    how: 'Complete the learning path “Skin Advisor”.',
    praise: 'You are the colleague whom everyone asks about skin.',
  },
  'Colour Artist': {
    name: 'Certified Colour Artist',
    brand: 'ZAQ',
    badge: 'colour-artist',
    how: 'Complete the learning path “Colour Artist”.',
    praise: 'You find the right colour for every face.',
  },
};

/**
 * The order counts, since the ids are numbered by it. New certificates belong at the end of the
 * table, or the ids of later ones shift.
 */
export const certificateKeys = Object.keys(seeds);

/** Those still to earn stand beside the first that was earned. */
export const certificatesOf = (holder: Account) =>
  holder.certificates.size > 0 ? certificateKeys.map((key) => certificateFor(holder, key)) : [];

/**
 * The key must be in the table; an unknown one throws when its entry is taken apart. 'hygiene'
 * stands at index 1 and so gets the id '9702'.
 */
export function certificateFor({ certificates }: Account, key: string): CertificateTeaser {
  const { name, brand, badge, how, praise } = seeds[key]!;
  // Undefined for a certificate still to earn, which gives a null date and `isLocked` true.
  const earned = certificates.get(key);
  return {
    __typename: 'CertificateTeaser',
    id: String(9701 + certificateKeys.indexOf(key)),
    uuid: uuidOf(`certificate ${key}`),
    name,
    blockedDescription: how,
    unblockedDescription: praise,
    brand: brandLabel(brand),
    brandName: brandLabel(brand).name,
    bundle: 'Certificate',
    achievementDate: earned?.toISOString() ?? null,
    isLocked: !earned,
    image: picture(`badges/${badge}.jpg`),
  };
}
