/*
 * Builds page values, a route with its params, for content items and posts. The itemPages table
 * gives an item's route, the param that carries its id and the extras it accepts; nothing here
 * navigates.
 */
import { pick } from 'es-toolkit/object';
import type { Bundle } from '@/platform/api/generated/schema';
import { type ItemPageName, itemPages, type Way } from '@/platform/constants/itemPages';
import type { Page } from '@/platform/constants/routeParams';
import { routes } from '@/platform/constants/routes';
import { getItemKind } from '@/platform/content/bundles';

export function itemPage(name: ItemPageName, id: string, way: Way = {}): Page {
  const page = itemPages[name];
  // Extras that the page's own list doesn't name are dropped silently, so a new one must be added
  // to that list too. The cast hides such mistakes from the type check.
  return { route: page.route, params: { [page.id]: id, ...pick(way, [...page.way]) } } as Page;
}

/** The page of an item; none for kinds of content that have no page */
export function getItemPage({ id, bundle }: { id: string; bundle?: Bundle | null }, way: Omit<Way, 'bundle'> = {}): Page | undefined {
  const name = getItemKind(bundle)?.page;
  return name ? itemPage(name, id, { ...way, bundle }) : undefined;
}

type PostWay = { author?: string | null; refresh?: boolean; scrollToComments?: boolean };

export const postPage = (id: string, way: PostWay = {}): Page => ({ route: routes.POST_DETAILS, params: { id, ...way } });
