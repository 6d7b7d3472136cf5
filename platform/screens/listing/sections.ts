/*
 * Describes the sections that show a list of entries before opening one: which query fetches the
 * entries, where a chosen entry leads and with which params. A screen runs a section's useAnswer,
 * passes the data through entriesOf and hands the chosen entry to getParams. The table has to
 * cover each SublistingType, so a new type won't compile until it has a section.
 */
import type { ErrorLike } from '@apollo/client';
import { type Maybe, PageType } from '@/platform/api/generated/schema';
import {
  useConsumersNavigationQuery,
  useLeadershipNavigationQuery,
  usePageBrandsQuery,
  useSellingTipsNavigationQuery,
} from '@/platform/api/operations';
import type { ListingParams } from '@/platform/constants/routeParams';
import { brandsRoutes, consumersRoutes, moreRoutes, type RouteName, sellingTipsRoutes, tabs } from '@/platform/constants/routes';
import { SublistingType } from '@/platform/constants/screens';

export type Entry = { id: string; uuid: Maybe<string>; name: Maybe<string> };
type Entries = Maybe<readonly Entry[]>;
/**
 * The queries answer in one of two shapes, and entriesOf hides the difference from its callers.
 */
type Answer = { nextPage?: { items: Entries } | null; navigation?: { sublistingItems: Entries } | null };

type Section = {
  testID: string;
  title: string;
  /**
   * A React hook, so it must be called on each render, and a mounted component must not switch to
   * another section's hook.
   */
  useAnswer: () => { data?: Answer; loading: boolean; error?: ErrorLike };
  /** Tab that the section opens in; without one, it opens in the current stack */
  tab?: RouteName;
  route: RouteName;
  getParams: (entry: Entry) => ListingParams | { brandId: string };
};

/**
 * A null name becomes undefined, and toListing then falls back on the title of the page type.
 */
const hero = (pageType: PageType, { name }: Entry) => ({ pageType, title: name ?? undefined });

/** The sections of the app that first ask which of their entries to open */
export const sections: Record<SublistingType, Section> = {
  [SublistingType.Brands]: {
    testID: 'brands',
    title: 'navigation.items.brands',
    useAnswer: usePageBrandsQuery,
    tab: tabs.BRANDS_TAB,
    route: brandsRoutes.BRAND_PAGE,
    getParams: ({ id }) => ({ brandId: id }),
  },
  [SublistingType.Consumers]: {
    testID: 'consumers',
    title: 'navigation.items.consumers',
    useAnswer: useConsumersNavigationQuery,
    tab: tabs.CONSUMERS_TAB,
    route: consumersRoutes.CONSUMER_LIST,
    // The entry becomes a default filter and its name the title. toListing reads the page type
    // inside hero for the hero alone; the filter id comes from the top-level pageType or filter,
    // which these params leave out.
    getParams: (entry) => ({ defaultFilters: { consumer: [entry.id] }, hero: hero(PageType.Consumer, entry) }),
  },
  [SublistingType.SellingTips]: {
    testID: 'selling-tips',
    title: 'navigation.items.sellingtips',
    useAnswer: useSellingTipsNavigationQuery,
    tab: tabs.SELLING_TIPS_TAB,
    route: sellingTipsRoutes.SELLING_TIPS_LIST,
    getParams: (entry) => ({ defaultFilters: { sellingTips: [entry.id] }, hero: hero(PageType.SellingTips, entry) }),
  },
  [SublistingType.Leadership]: {
    testID: 'leadership',
    title: 'navigation.items.leadership',
    useAnswer: useLeadershipNavigationQuery,
    route: moreRoutes.LEADERSHIP_LIST,
    // Here the entry is chosen as a facet, while the default filter asks merely that some
    // leadership exists. There is no hero, so the entry's name doesn't become the title.
    getParams: ({ id }) => ({ defaultFilters: { leadershipExists: true }, facets: { leadership: [id] } }),
  },
};

/**
 * An empty nextPage list counts as an answer and is returned as it is; navigation is asked only
 * when the items are null or undefined. If both are missing, the result is an empty array, so
 * callers can map over it without a check.
 */
export const entriesOf = ({ nextPage, navigation }: Answer): readonly Entry[] => (nextPage?.items ?? navigation?.sublistingItems) || [];
