/*
 * Serves what frames the site: banners, hero images, navigation, footer, social posts and the
 * landing pages. Most of it is fixed content passed on as it is; landing pages are put together
 * per request, with teasers that reflect the learner's own progress. The constants below the
 * resolvers are read only when a query runs, by which time the module has finished loading, so
 * their place after `home` does no harm.
 */
import { GraphQLError } from 'graphql';
import type { NavigationCategory, PageType } from '../../platform/api/generated/schema.ts';
import { BrandUUID } from '../../platform/constants/brands.ts';
import { footer, heroImages, socialMediaPosts, trapdoors } from '../content/home.ts';
import type { Content } from '../content/index.ts';
import type { Item } from '../content/items.ts';
import { pageOf } from '../content/listing.ts';
import { picture } from '../content/pictures.ts';
import { learnerOf, teaserFor } from '../content/progress.ts';
import { terms, type TermField } from '../content/terms.ts';
import type { Resolvers } from './types.ts';

export const home: Resolvers = {
  Query: {
    bannersBFF: (_, __, { state: { content } }) => ({ items: content.banners }),
    trapdoors: () => pageOf(trapdoors),
    heroImages: (_, { page }) => pageOf(heroImages, page),
    navigation: () => ({
      consumers: categories('consumer'),
      sellingTips: categories('sellingTips'),
      leadership: categories('leadership'),
    }),
    customLanding: (_, { pageType }, { state: { content }, user }) => {
      // A page type without an entry in `landings` yields null instead of an error.
      const sections = landings[pageType]?.(content);
      if (!sections) return null;
      const learner = learnerOf(content, user?.id);
      return {
        id: `landing-${pageType}`,
        name: 'Picked for you',
        sourceName: 'Picked for you',
        bundle: 'LandingPage',
        paragraphs: sections.map(({ title, description, link, path, items }, place) => ({
          id: `landing-${pageType}-${place}`,
          title,
          description,
          link,
          bundle: 'ContentList',
          image: picture(path),
          content: items.slice(0, 6).map((item) => teaserFor(learner, item)),
        })),
      };
    },
    // A brand outside `socialBrands` gets an empty list, not an error. The posts are cut down to
    // id and images here; `socialMediaPost` returns the whole post.
    socialMediaV2: (_, { brandUuid, itemsLimit }) => ({
      items: socialBrands.includes(brandUuid)
        ? pageOf(socialMediaPosts, { limit: itemsLimit }).items.map(({ id, images }) => ({ id, images }))
        : [],
    }),
    socialMediaPost: (_, { postId }) => {
      // The stored id is turned into a number because `postId` is compared strictly: '12' would
      // never equal 12.
      const post = socialMediaPosts.find(({ id }) => Number(id) === postId);
      if (!post) throw new GraphQLError(`No post has the id ${postId}`, { extensions: { code: '404' } });
      return post;
    },
    footerBFF: () => footer,
  },
};

/** The house shows the posts of its youngest brand. */
const socialBrands: string[] = [BrandUUID.ZAQ, BrandUUID.UlvoZevuriv];

/**
 * `sourceName` repeats the name on purpose: `inOwnLanguage` translates `name` but leaves
 * `sourceName` alone, so clients get both.
 */
const categories = (field: TermField): NavigationCategory[] =>
  terms[field].map(({ id, uuid, name, translationKey }) => ({ id, uuid, name, sourceName: name, translationKey, field }));

type Section = { title: string; description: string; link: string; path: string; items: Item[] };

/**
 * Each entry builds its sections from the current content, in the order they are shown. A section
 * may list more items than appear, since `customLanding` keeps the first six. The same lesson can
 * turn up in both lesson sections, as the second is just those lessons that have units.
 */
const landings: Partial<Record<PageType, (content: Content) => Section[]>> = {
  LessonLanding: ({ lessons }) => [
    {
      title: 'Start here',
      description: 'Short, useful, and ready for your next shift.',
      link: '/lessons/list',
      path: 'scenes/training-room.jpg',
      items: lessons,
    },
    {
      title: 'Take the whole journey',
      description: 'Learning paths that lead somewhere.',
      link: '/lessons/list',
      path: 'scenes/garden-steps.jpg',
      items: lessons.filter(({ units }) => units.length > 0),
    },
  ],
  ProductLanding: ({ products }) => [
    {
      title: 'New at the counter',
      description: 'Know them before your clients do.',
      link: '/products',
      path: 'scenes/podium-blush.jpg',
      items: products,
    },
  ],
};
