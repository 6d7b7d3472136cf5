/*
 * Finds pictures for listings narrowed to one taxonomy item, either a consumer group or a
 * collection. Both hooks turn the query's items into a map by name through `heroesOf` and look the
 * name up there. The collection hook keeps its map in a reactive variable shared by its users, and
 * falls back to the general picture for collection listings.
 */
import { useReactiveVar } from '@apollo/client/react';
import { makeVar } from '@apollo/client';
import { Brightness, PageType, TaxonomiesType } from '@/platform/api/generated/schema';
import { type TaxonomyItemFragmentFragment, useTaxonomiesCollectionQuery, useTaxonomiesQuery } from '@/platform/api/operations';
import { FilterItems } from '@/platform/constants/filters';
import { pictureForDevice } from './heroImages';
import { type Hero, useHeroImage } from './useHeroImage';

type Items = readonly TaxonomyItemFragmentFragment[] | null | undefined;
type TaxonomyHero = NonNullable<TaxonomyItemFragmentFragment['heroImage']> & Pick<TaxonomyItemFragmentFragment, 'brightness'>;
type TaxonomyHeroes = Partial<Record<string, TaxonomyHero>>;

/** The pictures of collections by name */
export const taxonomiesHeroImagesVar = makeVar<TaxonomyHeroes>({});

/**
 * Items without a name or a picture are dropped, and of two with the same name the later one wins.
 */
const heroesOf = (items: Items): TaxonomyHeroes =>
  Object.fromEntries(
    (items ?? []).flatMap(({ name, heroImage, brightness }) => (name && heroImage ? [[name, { ...heroImage, brightness }]] : [])),
  );

/** The picture of a consumer group, on the listing of that group */
export function useTaxonomiesHeroImage(name?: string, pageType?: PageType): Hero {
  // Hooks can't be called conditionally, so the condition goes into `skip`.
  const skip = !name || pageType !== PageType.Consumer;
  const { data } = useTaxonomiesQuery({ variables: { type: TaxonomiesType.Consumer }, skip, fetchPolicy: 'cache-and-network' });
  if (skip || !data) return {};
  const hero = heroesOf(data.taxonomies?.items)[name];
  return { heroSource: hero?.original ?? undefined, heroImageBrightness: hero?.brightness ?? Brightness.Light };
}

export type HeroFacets = readonly {
  field: string;
  items?: readonly { name?: string | null; active?: boolean | null }[] | null;
}[];

/** The picture and title of the collection that a listing is filtered by */
export function useTaxonomiesCollectionHeroImage(facets?: HeroFacets | null): Hero & { heroTitle?: string } {
  const active = facets?.find(({ field }) => field === FilterItems.Collection)?.items?.find((item) => item.active)?.name ?? undefined;
  const known = useReactiveVar(taxonomiesHeroImagesVar);
  useTaxonomiesCollectionQuery({
    variables: { type: TaxonomiesType.Collection },
    skip: !active || active in known,
    fetchPolicy: 'cache-and-network',
    // Replaces the whole map. Once the active name is in it, `skip` turns true for the other users
    // of the map as well.
    onCompleted: ({ taxonomies }) => void taxonomiesHeroImagesVar(heroesOf(taxonomies?.items)),
  });
  // Stays above the early return so that the order of hooks is the same on each render.
  const fallback = useHeroImage(PageType.CollectionListing);
  if (!active) return {};

  // Picture and brightness come from the same source, while the title stays the collection's even
  // over the fallback picture.
  const hero = known[active];
  const picture = pictureForDevice(hero);
  return picture
    ? { heroTitle: active, heroSource: picture, heroImageBrightness: hero?.brightness ?? undefined }
    : { heroTitle: active, heroSource: fallback.heroSource, heroImageBrightness: fallback.heroImageBrightness };
}
