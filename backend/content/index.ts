import type { BannerTeaserBff } from '../../platform/api/generated/schema.ts';
import { createAssets, type Asset } from './assets.ts';
import { createEvents, type Event } from './events.ts';
import { createBanners } from './home.ts';
import type { Item } from './items.ts';
import { createLessons, type Lesson } from './lessons/index.ts';
import { createMicrolearnings, type Microlearning } from './lessons/microlearnings.ts';
import { createPosts, type Post } from './posts/index.ts';
import { createProducts, type Product } from './products/index.ts';
import { createResources, type Resource } from './resources.ts';

/** What is known of one person's learning. */
export type Learner = {
  /** By the uuid of a module, or of content that was looked at to its end. */
  marks: Map<string, Mark>;
  /** Ids of the events for which the person is registered. */
  events: Set<string>;
};
export type Mark = { progress: number; score?: number; at: Date };

/** Every list has its most prominent entry first. */
export type Content = {
  startedAt: Date;
  products: Product[];
  lessons: Lesson[];
  microlearnings: Microlearning[];
  articles: Post[];
  videos: Post[];
  resources: Resource[];
  manuals: Resource[];
  events: Event[];
  assets: Asset[];
  banners: BannerTeaserBff[];
  /** By user id. */
  learners: Map<string, Learner>;
  /** Uuids of content that lists count and do not serve. */
  withheld: Set<string>;
};

export function createContent(startedAt: Date): Content {
  const products = createProducts(startedAt);
  const { articles, videos } = createPosts(startedAt);
  const { resources, manuals } = createResources(startedAt);
  const guides = resources.filter(({ details }) => details.resource?.[0]?.document);
  const lessons = createLessons(startedAt, { film: videos, guide: guides });
  return {
    startedAt,
    products,
    lessons,
    microlearnings: createMicrolearnings(startedAt),
    articles,
    videos,
    resources,
    manuals,
    events: createEvents(startedAt),
    assets: createAssets(startedAt),
    banners: createBanners([...products, ...lessons, ...videos]),
    learners: new Map(),
    withheld: new Set(),
  };
}

/** Articles, trends and videos share their lists: a video follows every third article, and what is left comes last. */
export const postsOf = ({ articles, videos }: Content): Post[] => [
  ...articles.flatMap((article, place) => (place % 3 === 2 ? [article, ...videos.slice((place - 2) / 3, (place + 1) / 3)] : [article])),
  ...videos.slice(Math.floor(articles.length / 3)),
];

/** What can be searched and kept in the library. */
export const everything = (content: Content): Item[] => [
  ...content.products,
  ...content.lessons,
  ...postsOf(content),
  ...content.resources,
  ...content.manuals,
  ...content.events,
];
