import { makeVar } from '@apollo/client';
import { useReactiveVar } from '@apollo/client/react';
import { isRegion } from '@/platform/utils/isRegion';

/** The audience that the backend chooses content for. The names are those of the request headers. */
export type TargetingHeaders = {
  'targeting-brands': string;
  'targeting-locations': string;
  'targeting-regions': string;
  'targeting-countries': string;
  platform: string;
};

type TargetedUser = {
  brand?: ReadonlyArray<{ id: string; uuid?: string | null } | null> | null;
  location?: ReadonlyArray<{ id: string; parent?: string | null } | null> | null;
};

/** The platform tag of this process, live */
export let platform = '';
const targetingVar = makeVar<Partial<TargetingHeaders>>({});

const isPresent = <Item>(item: Item | null): item is Item => item !== null;
const toIds = (items: ReadonlyArray<{ id: string }>) => JSON.stringify(items.map(({ id }) => id));

export function setPlatform(tag: string): void {
  platform = tag;
  targetingVar({ platform });
}

/** What is undefined of the user leaves the audience as it was. */
export async function setTargetingAttrs({ brand, location }: TargetedUser, brandUuid?: string, keepAll = false): Promise<void> {
  const brands = (brand ?? []).filter(isPresent).filter(({ uuid }) => !brandUuid || keepAll || uuid === brandUuid);
  const locations = (location ?? []).filter(isPresent);
  targetingVar({
    ...getEmptyTargeting(),
    ...targetingVar(),
    ...(brand !== undefined && { 'targeting-brands': toIds(brands) }),
    ...(location !== undefined && {
      'targeting-locations': toIds(locations),
      'targeting-regions': toIds(locations.filter(isRegion)),
      'targeting-countries': toIds(locations.filter((place) => !isRegion(place))),
    }),
    platform,
  });
}

export function setBrandIdTargeting(brandId: string): void {
  targetingVar({ ...targetingVar(), 'targeting-brands': JSON.stringify([String(brandId)]) });
}

export const getTargeting = (): Partial<TargetingHeaders> => targetingVar();

export const useTargeting = (): Partial<TargetingHeaders> => useReactiveVar(targetingVar);

export const getEmptyTargeting = (): TargetingHeaders => ({
  'targeting-brands': '[]',
  'targeting-locations': '[]',
  'targeting-regions': '[]',
  'targeting-countries': '[]',
  platform,
});

export async function deleteTargetingAttrs(): Promise<void> {
  targetingVar({});
}
