/*
 * Decides which sections a product page shows and in what order. Each slot joins a component with
 * a test id suffix and a condition on the product; the category picks a list of slots, and the
 * conditions then thin it out without changing the order. The sections largely rely on these
 * conditions and would show a bare title without content, so a new section needs both a slot here
 * and a place in the lists.
 */
import type { ComponentType } from 'react';
import { ProductFacetField } from '@/platform/api/generated/schema';
import { CategoryUUID } from '@/platform/constants/categories';
import type { Product } from '@/platform/screens/product/ProductContext';
import { Highlights } from './Highlights';
import { FamilySection, getTypes, TypeSection, WhoItsForSection } from './TagSections';
import { TastingNotesSection } from './TastingNotesSection';
import { CandlesSection, HowItHelpsSection, HowToUseSection, NotesSection, OverviewSection } from './TextSections';

type Slot = {
  /** End of the section's test id, after the page's */
  suffix: string;
  Section: ComponentType<{ testID: string }>;
  isShown: (product: Product) => boolean;
};

/**
 * A product without a category belongs to none of them, so this gives false.
 */
const isOf = ({ category }: Product, uuid: CategoryUUID) => category?.uuid === uuid;

const overview: Slot = { suffix: '-overview', Section: OverviewSection, isShown: ({ summary }) => Boolean(summary?.overview) };
const fragranceType: Slot = {
  suffix: '-fragrance-type',
  Section: TypeSection,
  isShown: (product) => getTypes(product, ProductFacetField.FragranceFlavor).length > 0,
};
const fragranceFamily: Slot = {
  suffix: '-fragrance-family',
  Section: FamilySection,
  // One named family is enough; FamilySection drops the nameless ones.
  isShown: (product) => getTypes(product, ProductFacetField.FragranceFamily).some(({ name }) => name),
};
const highlights: Slot = { suffix: '-highlights', Section: Highlights, isShown: ({ summary }) => Boolean(summary?.highlights?.length) };
const howItHelps: Slot = { suffix: '-help', Section: HowItHelpsSection, isShown: ({ summary }) => Boolean(summary?.help) };
const howToUse: Slot = { suffix: '-usage', Section: HowToUseSection, isShown: ({ summary }) => Boolean(summary?.usage) };
const candleSizes: Slot = {
  suffix: '-candle-sizes',
  Section: CandlesSection,
  // Asks for a string and not for content, so an empty one passes here, while null or a missing
  // value does not.
  isShown: (product) => isOf(product, CategoryUUID.Home) && typeof product.summary?.candleSizes === 'string',
};
const notes: Slot = {
  suffix: '-tasting-notes',
  Section: NotesSection,
  isShown: (product) => isOf(product, CategoryUUID.Fragrance) && Boolean(product.summary?.notes),
};
const tastingNotes: Slot = {
  suffix: '-tasting-notes',
  Section: TastingNotesSection,
  isShown: (product) => {
    const { top, heart, base } = product.summary?.tastingNotes ?? {};
    // Steps back when the written notes are shown. Both slots use the same suffix, so showing the
    // two together would give two sections the same test ids.
    return isOf(product, CategoryUUID.Fragrance) && !notes.isShown(product) && Boolean(top || heart || base);
  },
};
const whoItsFor: Slot = {
  suffix: '-whoisfor',
  Section: WhoItsForSection,
  // Either kind is enough, as the section leaves out the half that is empty.
  isShown: (product) =>
    getTypes(product, ProductFacetField.ConsumerConcern).length > 0 || getTypes(product, ProductFacetField.SkinType).length > 0,
};

/**
 * Shared by four categories, so a change here reaches them all. Filtering makes a new array and
 * leaves this one as it is.
 */
const care = [overview, highlights, howItHelps, whoItsFor, howToUse];

/**
 * Fragrance lists both kinds of notes, and their conditions let through one at most. A slot tied
 * to a category has to stand in that category's list as well, or its condition is never asked.
 */
const orders: Partial<Record<string, Slot[]>> = {
  [CategoryUUID.Fragrance]: [overview, fragranceType, fragranceFamily, howToUse, notes, tastingNotes],
  [CategoryUUID.Home]: [overview, fragranceFamily, howToUse, candleSizes],
  [CategoryUUID.BathAndBody]: [overview, highlights, howItHelps, fragranceFamily, howToUse],
  [CategoryUUID.Skincare]: care,
  [CategoryUUID.Haircare]: care,
  [CategoryUUID.Makeup]: care,
  [CategoryUUID.BrushesAndTools]: care,
};

/**
 * For products without a category or with one that has no list above. Candle sizes and both kinds
 * of notes are absent, since their conditions would fail here anyway.
 */
const anyOther = [overview, fragranceType, highlights, howItHelps, fragranceFamily, whoItsFor, howToUse];

/** What there is to say of a product, in the order that suits its category */
export const getSections = (product: Product): Slot[] =>
  (orders[product.category?.uuid ?? ''] ?? anyOther).filter(({ isShown }) => isShown(product));
