import type { RouteName } from '@/platform/constants/routes';

/** Opens an app screen for the links whose path matches */
export type BannerLinkHandler = {
  regexp: RegExp;
  handle: (navigation: LinkNavigation, url: URL, f: (key: string) => string) => void;
};

/** The part of a navigation that links use */
type LinkNavigation = { navigate: (name: RouteName, params?: object) => void };
