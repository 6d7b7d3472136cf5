/*
 * Answers the queries for resources, store manuals and clienteling assets, all from the content in
 * the server's state. A detail query looks one item up by id. A list query narrows the items by
 * `filters`, turns them into entries and passes these to `list` together with the facets and the
 * page wanted. Resources and manuals are prepared for the learner who asks and carry that user's
 * language, while clienteling looks at no user.
 */
import { entriesOf, teaserEntries } from '../content/entries.ts';
import { list, type FacetField } from '../content/listing.ts';
import { learnerOf } from '../content/progress.ts';
import { filtered, found } from './lists.ts';
import { sectionsOf } from './products.ts';
import type { Resolvers } from './types.ts';

/**
 * Shared by resources and manuals, so that both lists offer the same facets; clienteling names its
 * own.
 */
const offered: FacetField[] = ['resourceCategory', 'brand', 'topics', 'resourceMaterials', 'bundle'];

/** Documents, pictures and films to work with; manuals of the store; material to share with clients. */
export const resources: Resolvers = {
  Query: {
    resourceDetailsBFF: (_, { id }, { state: { content } }) => found(content.resources, id).details,
    resources: (_, { facets, filters, page, sorting }, { state: { content }, user }) =>
      list(
        teaserEntries(content, learnerOf(content, user?.id), filtered(content.resources, filters)),
        { facets, page, sorting, language: user?.language },
        { fields: offered },
      ),
    retailStoreManualDetails: (_, { id }, { state: { content } }) => found(content.manuals, id).details,
    retailStoreManuals: (_, { facets, filters, page, sorting }, { state: { content }, user }) =>
      list(
        teaserEntries(content, learnerOf(content, user?.id), filtered(content.manuals, filters)),
        { facets, page, sorting, language: user?.language },
        { fields: offered },
      ),
    clientelingDetails: (_, { id }, { state: { content } }) => {
      const asset = found(content.assets, id);
      // Related assets share the first product category; later ones don't count. For an asset with
      // `['a', 'b']`, one with `['a']` is related and one with `['b', 'a']` is not. The asset
      // itself is left out by reference, not by id.
      const isNear = (other: typeof asset) => other !== asset && other.terms.productCategory?.[0] === asset.terms.productCategory?.[0];
      return { ...asset.details, relatedAssets: content.assets.filter(isNear).map(({ listed }) => listed) };
    },
    clienteling: (_, { facets, filters, page }, { state: { content } }) =>
      list(
        entriesOf(content, filtered(content.assets, filters), ({ listed }) => listed),
        { facets, page },
        { fields: ['clientelingCategory', 'productCategory', 'brand'] },
      ),
    clientelingLandingSections: (_, __, { state: { content } }) => ({
      clientelingCategory: sectionsOf('clientelingCategory', content.assets),
      productCategory: sectionsOf('productCategory', content.assets),
    }),
  },
};
