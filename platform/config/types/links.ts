import type { SelectedFacets } from '@/platform/constants/filters';
import type { ItemPageName, itemPages } from '@/platform/constants/itemPages';
import type { RouteName } from '@/platform/constants/routes';

/** Opens an app screen for the links whose path matches */
export type BannerLinkHandler = {
  regexp: RegExp;
  handle: (navigation: LinkNavigation, url: URL, f: (key: string) => string) => void;
  /** The screen that it opens, and the path that opens it again */
  route?: RouteName;
  getPath?: (params: LinkedParams, f: (key: string) => string) => string;
};

type ItemId = (typeof itemPages)[ItemPageName]['id'];

/** What links can tell a screen */
export type LinkedParams = Partial<Record<ItemId | 'activeTab' | 'brandId' | 'bundle' | 'id', string>> & { facets?: SelectedFacets };

/** The part of a navigation that links use */
type LinkNavigation = { navigate: (name: RouteName, params?: object) => void };
