import { type ApolloClient, makeVar } from '@apollo/client';
import { Image } from 'expo-image';
import type { PageType } from '@/platform/api/generated/schema';
import { type HeroImageItemFragment, HeroImagesDocument } from '@/platform/api/operations';
import { platformConfigStore } from '@/platform/config/store';
import { allPagesLoader } from '@/platform/utils/loading';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
import { secureUri } from '@/platform/utils/text';
import { within } from '@/platform/utils/within';

export type HeroImages = Partial<Record<PageType, HeroImageItemFragment>>;

/** The pictures that the backend keeps for kinds of pages */
export const heroImagesVar = makeVar<HeroImages>({});

const byPageType = (items: readonly HeroImageItemFragment[]): HeroImages =>
  Object.fromEntries(items.flatMap((item) => (item.pageType ? [[item.pageType, item]] : [])));

function getBrandFilter(): string | undefined {
  const { applicationType, monobrand } = platformConfigStore;
  return applicationType.isMonobrand && monobrand ? monobrand.id : undefined;
}

export async function fetchHeroImages(client: ApolloClient, onPart?: (heroes: HeroImages) => unknown): Promise<HeroImages> {
  const brand = getBrandFilter();
  const { items } = await allPagesLoader(10, async (page) => {
    console.debug('Fetch hero images, brand: ', brand);
    const { data } = await client.query({
      query: HeroImagesDocument,
      variables: { page, filters: { brand } },
      fetchPolicy: 'network-only',
    });
    if (!data?.heroImages) throw new Error('No hero images arrived');
    const part = data.heroImages.items ?? [];
    onPart?.(byPageType(part));
    return { items: part, meta: { total: data.heroImages.meta?.total ?? 0 } };
  });
  return byPageType(items);
}

let request: { brand?: string; answer: Promise<void> } | undefined;
let isLoaded = false;

/** Once loaded, a page type that has no picture needs no further request. */
export const areHeroImagesLoaded = (): boolean => isLoaded;

/**
 * The brand's pictures are the same for everybody, so one answer serves until the app ends. It is asked for again after a
 * failure, and when the first page opened before the brand was known.
 */
function fillStore(client: ApolloClient): Promise<void> {
  const brand = getBrandFilter();
  if (request?.brand !== brand) request = undefined;
  // An answer that comes after the brand is known must not replace the brand's own.
  const isCurrent = () => request?.brand === brand;
  const fill = async () => {
    try {
      // A page whose picture has arrived need not wait for the others.
      const heroes = await fetchHeroImages(client, (part) => isCurrent() && heroImagesVar({ ...heroImagesVar(), ...part }));
      if (!isCurrent()) return;
      heroImagesVar(heroes);
      isLoaded = true;
    } catch (error) {
      if (isCurrent()) request = undefined;
      throw error;
    }
  };
  return (request ??= { brand, answer: fill() }).answer;
}

/** Puts the pictures themselves into the cache, for the pages to come. */
export async function initHeroImagesStore(client: ApolloClient): Promise<void> {
  try {
    await fillStore(client);
  } catch {
    return;
  }
  const addresses = Object.values(heroImagesVar()).flatMap(({ backgrounds }) => [
    backgrounds?.mobile,
    IS_TABLET_SCREEN ? backgrounds?.tablet : undefined,
  ]);
  await Image.prefetch(addresses.filter((address) => address != null).map((address) => secureUri(address)));
}

/** A page must not wait longer for the address of its picture. */
const PATIENCE = 3000;

/** For pages that open before the store is filled. It never fails, and a late answer still counts. */
export const loadHeroImages = (client: ApolloClient): Promise<void> =>
  within(
    PATIENCE,
    fillStore(client).catch((error: unknown) => console.warn('useHeroImagesQuery error: ', error)),
  ).catch(() => undefined);

type Pictures = { tablet?: string | null; mobile?: string | null } | null | undefined;

export const pictureForDevice = (pictures: Pictures): string | undefined =>
  (IS_TABLET_SCREEN ? pictures?.tablet : pictures?.mobile) ?? undefined;
