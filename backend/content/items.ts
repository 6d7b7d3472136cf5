/*
 * Builds the common form of all listed content and holds the small helpers for terms, dates and
 * repetition. item takes a seed and returns a teaser for display together with the terms used to
 * compare and filter. Both come from the same seed, so that what is shown and what is matched
 * agree.
 */
import type {
  BrandLabelDto,
  EntityTeaserDto,
  ExtendedEntityTeaser,
  MediaContent,
  VideoTarget,
} from '../../platform/api/generated/schema.ts';
import type { BrandKey } from '../../platform/constants/brands.ts';
import { brandLabel } from './brands.ts';
import { uuidOf } from './identity.ts';
import { kindTerm, type Kind, type Term, type TermField } from './terms.ts';

/**
 * item fills 'bundle' and 'brand' itself. BFF_FACET depends on a person's progress, so statusOf
 * supplies it per learner.
 */
export type Terms = Partial<Record<TermField | 'brand' | 'bundle' | 'BFF_FACET' | 'topic', Term[]>>;

/** A piece of content as lists, searches and bookmarks know it. */
export type Item = {
  /**
   * Narrower than the schema, so that code can use uuid, name and bundle without checking for
   * null.
   */
  teaser: ExtendedEntityTeaser & { uuid: string; name: string; bundle: Kind };
  terms: Terms;
  created: Date;
  /** The blog's lists in which it appears. */
  targets?: VideoTarget[];
  retailOperations?: boolean;
};

type ItemSeed = {
  /**
   * Must be unique across all kinds, because the uuid is derived from it alone.
   */
  id: number;
  kind: Kind;
  name: string;
  created: Date;
  brand?: BrandKey;
  subtitle?: string;
  preview?: MediaContent;
  duration?: string;
  points?: number;
  terms?: Terms;
  /** The field whose term is the item's category. */
  categoryField?: TermField;
  isTeaserVideo?: boolean;
  targets?: VideoTarget[];
  retailOperations?: boolean;
};

export function item(seed: ItemSeed): Item {
  const { id, kind, name, created, terms = {}, categoryField } = seed;
  const brand = seed.brand && brandLabel(seed.brand);
  // Empty when there is no categoryField or when the terms lack that field. The first entry also
  // becomes the teaser's single category.
  const categories = (categoryField && terms[categoryField]?.map(reference)) ?? [];
  // bundle and brand follow the spread and so win over equal keys in the seed's terms.
  return {
    teaser: {
      __typename: 'ExtendedEntityTeaser',
      id: String(id),
      uuid: uuidOf(`content ${id}`),
      name,
      sourceName: name,
      bundle: kind,
      brand: brand ?? null,
      brands: brand ? [brand] : [],
      preview: seed.preview ?? null,
      image: seed.preview?.image ?? null,
      subtitle: seed.subtitle ?? null,
      duration: seed.duration ?? null,
      category: categories[0] ?? null,
      categories,
      collection: terms.collection?.map(reference) ?? [],
      importance: terms.importance?.map(reference)[0] ?? null,
      materials: terms.resourceMaterials?.map(reference)[0] ?? null,
      isTeaserVideo: seed.isTeaserVideo ?? false,
      isLocked: false,
      hasRecording: false,
      displayOptions: [],
      platform: 'multi',
      commentCount: 0,
      points: seed.points ?? 0,
    },
    terms: { ...terms, bundle: [kindTerm(kind)], ...(brand && { brand: [brandTerm(brand)] }) },
    created,
    targets: seed.targets,
    retailOperations: seed.retailOperations,
  };
}

/**
 * Terms mark a missing uuid with undefined and the schema with null; reference converts the other
 * way.
 */
export const brandTerm = ({ id, uuid, name }: BrandLabelDto): Term => ({ id, uuid: uuid ?? undefined, name: name ?? '' });

export const reference = ({ id, uuid, name, translationKey }: Term): EntityTeaserDto => ({
  __typename: 'EntityTeaserDTO',
  id,
  uuid: uuid ?? null,
  name,
  sourceName: name,
  translationKey: translationKey ?? null,
  platform: 'multi',
});

/**
 * Counts days of exactly 24 hours and leaves the given date unchanged.
 */
export const daysBefore = (moment: Date, days: number) => new Date(moment.getTime() - days * 24 * 60 * 60 * 1000);

/** The entry at a place of an endless repetition of the list. */
export const cycle = <T>(list: readonly T[], place: number): T => list[place % list.length]!;
