/*
 * Answers questions about brands: the list a person may choose from, the page of one brand, the
 * brand story and the terms of a vocabulary. Pages and teasers are fixed content, while the
 * counters and the related learning are worked out from the current content at each request.
 */
import { BrandUUID } from '../../platform/constants/brands.ts';
import type { TaxonomiesType } from '../../platform/api/generated/schema.ts';
import { brandPages, brandTeasers } from '../content/brands.ts';
import { related } from '../content/entries.ts';
import type { Item } from '../content/items.ts';
import { pageOf } from '../content/listing.ts';
import { learnerOf } from '../content/progress.ts';
import { ourStory } from '../content/story.ts';
import { terms, type TermField } from '../content/terms.ts';
import { found } from './lists.ts';
import { taxonomyOf } from './products.ts';
import type { Resolvers } from './types.ts';

/**
 * Types that are not listed here get an empty page and no error. Tags are kept under another name,
 * topics.
 */
const vocabulary: Partial<Record<TaxonomiesType, TermField>> = {
  ArticleCategory: 'articleCategory',
  ClientelingCategory: 'clientelingCategory',
  Collection: 'collection',
  Consumer: 'consumer',
  Leadership: 'leadership',
  LessonCategory: 'lessonCategory',
  ProductCategory: 'productCategory',
  ResourceCategory: 'resourceCategory',
  ResourceMaterials: 'resourceMaterials',
  SellingTips: 'sellingTips',
  Tags: 'topics',
  VideoCategory: 'videoCategory',
};

export const brands: Resolvers = {
  Query: {
    /** People see the brands that they work for; whoever registers sees all. */
    brandsBFF: (_, { page, ignoreBrandsTargeting }, { user }) => {
      const own = user?.brand?.map(({ id }) => id) ?? [];
      // A signed-in person without brands also gets the full list, just like somebody who has not
      // signed in.
      return pageOf(ignoreBrandsTargeting || own.length === 0 ? brandTeasers : brandTeasers.filter(({ id }) => own.includes(id)), page);
    },
    brandDetailsBFF: (_, { id }, { state: { content } }) => {
      // Takes either kind of id. What follows compares with page.id and not with the argument,
      // which may be a uuid that no teaser's brand id would match.
      const page = brandPages.find((brand) => brand.id === id || brand.uuid === id);
      if (!page) return found([], id);
      const count = (items: Item[]) => items.filter(({ teaser }) => teaser.brand?.id === page.id).length;
      // The house brand tells more than the usual five chapters.
      const article = page.uuid === BrandUUID.ZAQ ? content.articles.find(({ teaser }) => teaser.brand?.id === page.id) : undefined;
      return {
        ...page,
        additionalContentId: article?.teaser.id ?? null,
        additionalContentTitle: article ? 'From the counter' : null,
        contentTypeCounters: {
          products: count(content.products),
          lessons: count(content.lessons),
          articles: count(content.articles),
          videos: count(content.videos),
          resources: count(content.resources),
        },
      };
    },
    ourStory: (_, __, { state: { content }, user }) => {
      const learner = learnerOf(content, user?.id);
      // Found by its name, so renaming that course in the content leaves nothing here to relate
      // other lessons to.
      const brandCourse = content.lessons.find(({ teaser }) => teaser.name === 'Meet Zaq')!;
      return { ...ourStory, relatedLearning: related(learner, brandCourse, content.lessons) };
    },
    taxonomies: (_, { type }) => {
      const field = vocabulary[type];
      return pageOf((field ? terms[field] : []).map(taxonomyOf));
    },
  },
};
