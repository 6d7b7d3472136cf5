import type { Bundle } from '@/platform/api/generated/schema';
import type { ItemPageName } from '@/platform/constants/itemPages';
import type { TrackerType } from '@/platform/tracker/vocabulary';
import type { MessageKey } from '@/platform/translations/messages';

type ItemKind = {
  /** Name of one or several such items */
  name: MessageKey;
  /** Title of the group that such items form in lists and in the library */
  groupTitle: MessageKey;
  /** Page that their cards open; null where there is none */
  page: ItemPageName | null;
  /** Name in the learning records; null where nothing is recorded under it */
  trackerName: TrackerType | null;
  /** Name in the analytics of what stands beside other content */
  relatedType: string | null;
  canBeLiked: boolean;
  /** Whether the device keeps a copy of bookmarked ones */
  canBeKept: boolean;
  event?: 'live' | 'virtual';
  isLesson?: true;
};

/** What the backend also names, but no card shows */
type OtherBundle =
  | 'ArticleCategory'
  | 'ArticulateFile'
  | 'Badge'
  | 'Banner'
  | 'Brand'
  | 'Certificate'
  | 'City'
  | 'ClientelingCategory'
  | 'Comment'
  | 'ContentList'
  | 'Door'
  | 'Footer'
  | 'HeroImage'
  | 'ImageText'
  | 'Importance'
  | 'LandingPage'
  | 'LessonCategory'
  | 'LessonModules'
  | 'Location'
  | 'Media'
  | 'Microlearning'
  | 'Post'
  | 'PostComment'
  | 'PostTags'
  | 'ProductCategory'
  | 'ProductConsumerConcern'
  | 'ProductLabel'
  | 'ProductPreferredIngredient'
  | 'ProductSkinType'
  | 'Rank'
  | 'ResourceCategory'
  | 'Separator'
  | 'State'
  | 'Survey'
  | 'TastingNote'
  | 'Text'
  | 'Trapdoor'
  | 'User';

const lesson = {
  page: 'LESSON_DETAILS',
  trackerName: null,
  relatedType: 'Lessons',
  canBeLiked: true,
  canBeKept: false,
  isLesson: true,
} as const;

const pageless = { page: null, trackerName: null, relatedType: null, canBeLiked: false, canBeKept: false } as const;

const virtualEvent = {
  name: 'common.topFilters.virtualEvents',
  groupTitle: 'common.topFilters.virtualEvents',
  page: 'EVENT_DETAILS',
  trackerName: 'event',
  relatedType: null,
  canBeLiked: false,
  canBeKept: true,
  event: 'virtual',
} as const;

/** What sets one kind of item apart from another. A new kind is a new row, and the tables that need more of it don't compile without it. */
export const itemKinds = {
  Product: {
    name: 'common.entityNames.products',
    groupTitle: 'common.topFilters.products',
    page: 'SPP',
    trackerName: 'product',
    relatedType: 'Products',
    canBeLiked: true,
    canBeKept: true,
  },
  Resource: {
    name: 'common.entityNames.resources',
    groupTitle: 'common.topFilters.resources',
    page: 'RESOURCE_DETAILS',
    trackerName: 'resource',
    relatedType: 'Resources',
    canBeLiked: true,
    canBeKept: true,
  },
  RSM: {
    name: 'common.entityNames.pdfs',
    groupTitle: 'common.topFilters.rsm',
    page: 'RESOURCE_DETAILS',
    trackerName: null,
    relatedType: null,
    canBeLiked: true,
    canBeKept: true,
  },
  Article: {
    name: 'common.entityNames.articles',
    groupTitle: 'common.topFilters.articles',
    page: 'ARTICLE_DETAILS',
    trackerName: 'article',
    relatedType: null,
    canBeLiked: true,
    canBeKept: true,
  },
  Video: {
    name: 'common.entityNames.videos',
    groupTitle: 'common.topFilters.videos',
    page: 'VIDEO_DETAILS',
    trackerName: 'video',
    relatedType: null,
    canBeLiked: true,
    canBeKept: true,
  },
  BrightcoveVideo: {
    name: 'common.entityNames.videos',
    groupTitle: 'common.topFilters.videos',
    ...pageless,
    canBeKept: true,
  },
  Course: { name: 'common.entityNames.courses', groupTitle: 'common.topFilters.courses', ...lesson },
  LearningPath: { name: 'common.entityNames.learningPaths', groupTitle: 'common.topFilters.learningPaths', ...lesson },
  Lesson: { name: 'common.entityNames.lessons', groupTitle: 'common.topFilters.lessons', ...pageless },
  LiveEvent: {
    name: 'common.topFilters.liveEvents',
    groupTitle: 'common.topFilters.inPersonEvents',
    page: 'EVENT_DETAILS',
    trackerName: 'event',
    relatedType: 'Events',
    canBeLiked: false,
    canBeKept: true,
    event: 'live',
  },
  Webinar: { ...virtualEvent, relatedType: 'Events' },
  ZoomWebinar: { ...virtualEvent, relatedType: 'Events' },
  Dizirove23: virtualEvent,
  RecordedEvent: {
    name: 'common.entityNames.events',
    groupTitle: 'common.topFilters.recordedEvents',
    ...pageless,
    relatedType: 'Events',
  },
  ClientelingAsset: {
    name: 'common.entityNames.clientelingAssets',
    groupTitle: 'common.entityNames.clientelingAssets',
    page: 'SOCIAL_ASSETS_DETAILS',
    trackerName: null,
    relatedType: 'Creative Assets',
    canBeLiked: false,
    canBeKept: false,
  },
} as const satisfies Record<Exclude<Bundle, OtherBundle>, ItemKind>;

type ItemKinds = typeof itemKinds;

/** The kinds of which the device keeps copies */
export type KeptBundle = { [Name in keyof ItemKinds]: ItemKinds[Name] extends { canBeKept: true } ? Name : never }[keyof ItemKinds];

/** Bundles arrive as plain text, also ones that this version doesn't know. */
export const getItemKind = (bundle?: string | null): ItemKind | undefined => (itemKinds as Partial<Record<string, ItemKind>>)[bundle ?? ''];

export const isEventBundle = (bundle?: string | null): boolean => getItemKind(bundle)?.event !== undefined;
export const isVirtualEventBundle = (bundle?: string | null): boolean => getItemKind(bundle)?.event === 'virtual';

/** The kinds of virtual event are one kind to the user. */
export const mapBundle = <Value extends string>(bundle: Value): Value | 'Webinar' => (isVirtualEventBundle(bundle) ? 'Webinar' : bundle);

export const formatBundle = (bundle?: string | null): string => bundle?.replace('_', ' ') ?? '';

/** What the learning record calls a kind of content */
export const mapBundleForTracker = (bundle?: string | null): TrackerType | undefined => getItemKind(bundle)?.trackerName ?? undefined;
