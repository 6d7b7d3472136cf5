/*
 * Serves the product list, single products and the sections that lead into the catalogue. The list
 * runs from the fixed filters through teaser entries to `list`; sections are made from the terms
 * that at least one product carries, each dressed with a banner by `taxonomyOf`.
 */
import type { Taxonomy } from '../../platform/api/generated/schema.ts';
import { related, teaserEntries } from '../content/entries.ts';
import type { Item } from '../content/items.ts';
import { list, type FacetField } from '../content/listing.ts';
import { picture, wideOf } from '../content/pictures.ts';
import { learnerOf } from '../content/progress.ts';
import { terms, type Term, type TermField } from '../content/terms.ts';
import { filtered, found } from './lists.ts';
import type { Resolvers } from './types.ts';

/**
 * The facets `list` may offer for products; `productsBFF` hands them over as they stand.
 */
const offered: FacetField[] = [
  'productCategory',
  'brand',
  'collection',
  'skincareType',
  'makeupType',
  'fragranceType',
  'fragranceFamily',
  'fragranceFlavor',
  'haircareType',
  'hairtype',
  'bathbodyType',
  'homeType',
  'brushesTools',
  'consumerConcern',
  'skintype',
  'skintone',
  'preferredIngredient',
  'formulation',
  'coverage',
  'finish',
  'wearTime',
  'freeOf',
  'usage',
];

export const products: Resolvers = {
  Query: {
    productDetailsBFF: (_, { id }, { state: { content }, user }) => {
      const product = found(content.products, id);
      const learner = learnerOf(content, user?.id);
      return {
        ...product.details,
        relatedProducts: related(learner, product, content.products),
        relatedLearning: related(learner, product, content.lessons),
      };
    },
    productsBFF: (_, { facets, filters, page, sorting }, { state: { content }, user }) =>
      list(
        teaserEntries(content, learnerOf(content, user?.id), filtered(content.products, filters)),
        { facets, page, sorting, language: user?.language },
        { fields: offered },
      ),
    productsCategories: (_, __, { state: { content } }) => ({ items: sectionsOf('productCategory', content.products) }),
    // Without a `brandUuid` all products count. With one, only collections holding a product of
    // that brand remain, because `sectionsOf` drops terms that no item carries.
    productsLandingSections: (_, { brandUuid }, { state: { content } }) => ({
      field: 'collection',
      items: sectionsOf(
        'collection',
        content.products.filter(({ teaser }) => !brandUuid || teaser.brand?.uuid === brandUuid),
      ),
    }),
  },
};

/** The terms under which some of the content is found. */
export const sectionsOf = (field: TermField, items: Item[]): Taxonomy[] =>
  terms[field].filter(({ id }) => items.some((item) => item.terms[field]?.some((term) => term.id === id))).map(taxonomyOf);

const banners = ['heroes/cups.jpg', 'heroes/bottles.jpg', 'heroes/blush.jpg', 'heroes/papers.jpg', 'heroes/study.jpg'];

/**
 * `place` is the position in the list being mapped, after unused terms are gone, so the same term
 * can get another picture when the list around it changes.
 */
export function taxonomyOf({ id, name, translationKey, description }: Term, place: number): Taxonomy {
  // The pictures repeat once they run out: place 7 gives 7 % 5 = 2, the third one. The list must
  // not be empty, or the path would be undefined.
  const path = banners[place % banners.length]!;
  return {
    __typename: 'Taxonomy',
    id,
    name,
    sourceName: name,
    translationKey,
    description,
    banner: picture(path),
    heroImage: { id: `hero-${id}`, original: `/${wideOf(path)}`, tablet: `/${wideOf(path)}`, mobile: `/${path}` },
    brightness: 'Light',
  };
}
