import { type ApolloClient, makeVar } from '@apollo/client';
import { Image } from 'expo-image';
import { type HeroImageItemFragment, HeroImagesDocument, type PageType } from '@/platform/api/operations';
import { platformConfigStore } from '@/platform/config';
import { allPagesLoader, wait } from '@/platform/utils/loading';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
import { secureUri } from '@/platform/utils/text';

export type HeroImages = Partial<Record<PageType, HeroImageItemFragment>>;

const nothing: HeroImages = {};

/** The pictures that the backend keeps for kinds of pages */
export const heroImagesVar = makeVar(nothing);

let request: Promise<unknown> | undefined;

/** Once loaded, a page type that has no picture needs no further request. */
export const areHeroImagesLoaded = (): boolean => heroImagesVar() !== nothing && !request;

const byPageType = (items: readonly HeroImageItemFragment[]): HeroImages =>
  Object.fromEntries(items.flatMap((item) => (item.pageType ? [[item.pageType, item]] : [])));

export async function fetchHeroImages(client: ApolloClient, onPart?: (heroes: HeroImages) => void): Promise<HeroImages> {
  const { applicationType, monobrand } = platformConfigStore;
  const brand = applicationType.isMonobrand && monobrand ? monobrand.id : undefined;
  const { items } = await allPagesLoader(10, async (page) => {
    console.debug('Fetch hero images, brand: ', brand);
    const { data } = await client.query({
      query: HeroImagesDocument,
      variables: { page, filters: { brand } },
      fetchPolicy: 'network-only',
      errorPolicy: 'all',
    });
    if (!data?.heroImages) throw new Error('No hero images arrived');
    const part = data.heroImages.items ?? [];
    onPart?.(byPageType(part));
    return { items: part, meta: { total: data.heroImages.meta?.total ?? 0 } };
  });
  return byPageType(items);
}

/** Fetches the pictures' addresses for this session, and puts the pictures themselves into the cache. */
export async function initHeroImagesStore(client: ApolloClient): Promise<void> {
  try {
    heroImagesVar(await fetchHeroImages(client));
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

/** For pages that open before the store is filled: all of them share one request. It never fails, and a late answer still counts. */
export function loadHeroImages(client: ApolloClient): Promise<unknown> {
  const fill = async () => {
    try {
      // A page whose picture has arrived need not wait for the others.
      heroImagesVar(await fetchHeroImages(client, (part) => heroImagesVar({ ...heroImagesVar(), ...part })));
    } catch (error) {
      console.warn('No hero images', error);
    }
  };
  return (request ??= Promise.race([fill(), wait(PATIENCE)]).finally(() => {
    request = undefined;
  }));
}

type Pictures = { tablet?: string | null; mobile?: string | null } | null | undefined;

export const pictureForDevice = (pictures: Pictures): string | undefined =>
  (IS_TABLET_SCREEN ? pictures?.tablet : pictures?.mobile) ?? undefined;
