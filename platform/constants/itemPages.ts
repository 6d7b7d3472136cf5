import type { Bundle } from '@/platform/api/generated/schema';

/** What a page learns of the way that led to it */
export type Way = {
  bundle?: Bundle | null;
  brandUUID?: string | null;
  /** Search that found the item */
  bySearchQuery?: string;
  isRetailOperations?: boolean;
  /** Whether the page opens at its comments */
  scrollToComments?: boolean;
};

type ItemPage = {
  route: string;
  /** Name of the parameter that tells one item from the next */
  id: string;
  /** Further parameters that the page takes */
  way: readonly (keyof Way)[];
  /** Folders of the site that hold such items, by which links are known */
  folders: readonly string[];
};

const wholeWay = ['bundle', 'brandUUID', 'bySearchQuery', 'isRetailOperations', 'scrollToComments'] as const;

/** The pages of single items. A new one is a new row: its route, its parameters and the links to it follow from that. */
export const itemPages = {
  SPP: { route: 'SPP', id: 'productId', way: ['brandUUID', 'bySearchQuery', 'scrollToComments'], folders: ['products'] },
  ARTICLE_DETAILS: { route: 'Article Details', id: 'articleId', way: wholeWay, folders: ['blog', 'news-trends'] },
  LESSON_DETAILS: { route: 'Lesson details', id: 'lessonId', way: wholeWay, folders: ['lessons'] },
  EVENT_DETAILS: { route: 'Event details', id: 'eventId', way: ['bundle'], folders: ['events'] },
  RESOURCE_DETAILS: {
    route: 'Resource details',
    id: 'resourceId',
    way: ['bundle', 'bySearchQuery', 'isRetailOperations', 'scrollToComments'],
    folders: ['resources'],
  },
  VIDEO_DETAILS: { route: 'Video', id: 'articleId', way: wholeWay, folders: ['videos'] },
  SOCIAL_ASSETS_DETAILS: { route: 'Social assets details', id: 'socialAssetId', way: ['brandUUID'], folders: [] },
} as const satisfies Record<string, ItemPage>;

type ItemPages = typeof itemPages;

export type ItemPageName = keyof ItemPages;

export type ItemRouteParams = {
  [Name in ItemPageName as ItemPages[Name]['route']]: Record<ItemPages[Name]['id'], string> & Pick<Way, ItemPages[Name]['way'][number]>;
};

export const itemRoutes = Object.fromEntries(Object.entries(itemPages).map(([name, { route }]) => [name, route])) as {
  [Name in ItemPageName]: ItemPages[Name]['route'];
};
