import { pick } from 'es-toolkit';
import { type ItemPageName, itemPages, type Way } from '@/platform/constants/itemPages';
import type { Page } from '@/platform/constants/routeParams';
import { routes } from '@/platform/constants/routes';

export function itemPage(name: ItemPageName, id: string, way: Way = {}): Page {
  const page = itemPages[name];
  return { route: page.route, params: { [page.id]: id, ...pick(way, [...page.way]) } } as Page;
}

type PostWay = { author?: string | null; refresh?: boolean; scrollToComments?: boolean };

export const postPage = (id: string, way: PostWay = {}): Page => ({ route: routes.POST_DETAILS, params: { id, ...way } });
