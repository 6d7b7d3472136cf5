import { CommonActions, StackRouter } from '@react-navigation/native';
import { platformConfigStore } from '@/platform/config/store';
import type { Page } from '@/platform/constants/routeParams';
import { homeRoutes, moreRoutes, routes, tabs } from '@/platform/constants/routes';
import { openInTab, openPage } from '@/platform/navigation/openPage';
import { toWebAddress } from './address';
import { defaultItemNavHandlers } from './itemHandlers';
import { defaultListingsNavHandlers } from './listingHandlers';
import { findPath, followLink } from './followLink';

jest.mock('@/platform/device/settings', () => ({
  getSetting: (name: string) => (name === 'PROD_HOST' ? 'learn.example' : 'https://academy.example/'),
}));
jest.mock('@/platform/device/appScheme', () => ({ appScheme: 'zaq' }));

platformConfigStore.bannerLinkHandlers = [...defaultItemNavHandlers, ...defaultListingsNavHandlers];

const titleOf = (key: string) => `[${key.split('.').at(-1)}]`;

function follow(link: string) {
  const navigate = jest.fn();
  const routeNames = { includes: () => true } as unknown as string[];
  const navigation = { navigate, getState: () => ({ routeNames }) as never, getParent: () => undefined as never };
  const isOpened = followLink(toWebAddress(link), navigation, titleOf);
  expect(navigate).toHaveBeenCalledTimes(isOpened ? 1 : 0);
  return navigate.mock.lastCall?.slice(0, 2);
}

test.each<[link: string, route: string, params?: object]>([
  ['/products/spf15-cream-230', 'SPP', { productId: '230' }],
  ['/products/5', 'SPP', { productId: '5' }],
  ['https://academy.example/en/products/cream-12/?from=mail', 'SPP', { productId: '12' }],
  ['https://www.academy.example/products/cream-12', 'SPP', { productId: '12' }],
  ['https://learn.example/products/cream-12', 'SPP', { productId: '12' }],
  ['learn.example/products/cream-12', 'SPP', { productId: '12' }],
  ['zaq://products/cream-12', 'SPP', { productId: '12' }],
  ['/products/cream-12%20', 'SPP', { productId: '12' }],
  ['/products/cream-12%C2%A0 ', 'SPP', { productId: '12' }],
  ['/news-trends/top-10-looks-845', 'Article Details', { articleId: '845' }],
  ['blog/looks-of-2025-7', 'Article Details', { articleId: '7' }],
  ['/events/day-1-of-3-44', 'Event details', { eventId: '44' }],
  ['/resources/guide-9', 'Resource details', { resourceId: '9' }],
  ['/videos/glow-31', 'Video', { articleId: '31', bundle: 'Video' }],
  ['/lessons/intro-7', 'Lesson details', { lessonId: '7', bundle: undefined }],
  ['/lessons/intro-7?ref=1', 'Lesson details', { lessonId: '7', bundle: 'Course' }],
  ['/lessons/intro-7?type=LearningPath', 'Lesson details', { lessonId: '7', bundle: 'LearningPath' }],
  ['/brands', 'Brands overlay'],
  ['/brands/no-7-12', 'Brand', { brandId: '12', activeTab: undefined }],
  ['/brands/no-7-12/ourstory', 'Brand', { brandId: '12', activeTab: '[ourStory]' }],
  ['/brands/no-7-12?tab=OurStory', 'Brand', { brandId: '12', activeTab: '[ourStory]' }],
  ['/retail-operations', 'Retail Operations', undefined],
  ['/retail-operations/retail-store-manuals', 'Retail Operations', { activeTab: 'rsm' }],
  ['/retail-operations/lessons/', 'Retail Operations', { activeTab: 'lessons' }],
  ['/products', 'Products list', {}],
  [
    '/products?brand=3&productCategory=9&productCategory=10&page=2',
    'Products list',
    { facets: { brand: ['3'], productCategory: ['9', '10'] }, filter: { categoryId: '9' } },
  ],
  ['/blog/list?topics=skin%20care', 'News & trends', { facets: { topics: ['skin care'] } }],
  ['/news-trends/articles?brand=3', 'Articles List', { facets: { brand: ['3'] } }],
  ['/lessons/list?BFF_FACET=completed', 'Lessons List', { facets: { BFF_FACET: ['completed'] } }],
  ['/lessons', 'Lessons screen'],
  ['/profile', 'Profile'],
  ['/profile/', 'Profile'],
  ['/', 'Home screen'],
])('%s opens %s, and so does the path that the browser shows there', (link, ...target) => {
  expect(follow(link)).toEqual(target);
  expect(follow(findPath(...target, titleOf))).toEqual(target);
});

test.each<[route: string, params: object | undefined, path: string]>([
  ['SPP', { productId: '5', bySearchQuery: 'red' }, '/products/5'],
  ['Product landing', undefined, '/products'],
  ['Resource details', { resourceId: '5', bundle: 'RSM' }, '/'],
  ['Profile', { id: '7' }, '/'],
  ['Settings', undefined, '/'],
])('%s with %j stands at %s', (route, params, path) => expect(findPath(route, params, titleOf)).toBe(path));

test.each(['https://shop.example/products/cream-12', 'https://shop.example/', '//shop.example/profile', 'mailto:help@academy.example'])(
  'the app has no screen for %s',
  (link) => expect(follow(link)).toBeUndefined(),
);

test.each([
  ['help@academy.example', 'mailto:help@academy.example'],
  ['zaq://reset-password?uid=1&mail=mia@mail.example', 'https://academy.example/reset-password?uid=1&mail=mia@mail.example'],
])('%s leads to %s', (link, address) => expect(toWebAddress(link).href).toBe(address));

test('a link with a long signature is followed, and one that would freeze the app is not', () => {
  const signed = `/reset-password?uid=1&hash=${'a'.repeat(1500)}`;
  expect(toWebAddress(signed).href).toBe(`https://academy.example${signed}`);
  for (const part of [' ', '%20', '/brands/1']) expect(() => follow(`/${part.repeat(180_000 / part.length)}x`)).toThrow('too long');
});

test("the system hands over links to the site's pages that have a screen, and to no others", () => {
  process.env.WEB_URL = 'https://www.academy.example';
  process.env.PROD_HOST = 'learn.example';
  const { default: config } = require('@/app.config') as typeof import('@/app.config');
  const data = [config.android?.intentFilters?.[0]?.data ?? []].flat();
  expect(data.flatMap(({ host }) => host ?? [])).toEqual(['academy.example', 'www.academy.example', 'learn.example', 'www.learn.example']);
  const pages = data.flatMap(({ pathPrefix }) => pathPrefix ?? []);
  const withoutScreen = pages.filter((page) => !follow(page.replace(/\/$/, '/glow-1')));
  expect(withoutScreen).toEqual(['/login', '/reset-password', '/email-confirmation']);
});

test('a list opens in the tab that a build has for it', () => {
  const open = (...routeNames: string[]) => {
    const navigate = jest.fn();
    openPage({ navigate, getState: () => ({ routeNames }), getParent: () => undefined } as never, { route: 'Products list' }, 'Products');
    return navigate.mock.lastCall?.[0];
  };
  expect([open('Products list', 'Products'), open('Products list')]).toEqual(['Products', 'Products list']);
});

test('a link to the first page of a tab leads back to it, and any other leaves the open pages where they are', () => {
  const stack = StackRouter({});
  const options = { routeNames: [homeRoutes.HOME, moreRoutes.MORE, 'SPP', 'Video'], routeParamList: {}, routeGetIdList: {} };
  /** Opens a page above two others of a tab, from elsewhere or from there, and gives what is open then. */
  const open = (tab: 'Home' | 'More', page: Page, isElsewhere: boolean) => {
    const first = tab === 'Home' ? homeRoutes.HOME : moreRoutes.MORE;
    let state = stack.getRehydratedState({ routes: [first, 'SPP', 'Video'].map((name) => ({ name })) }, options);
    const go = (name: string, params?: object, how?: { pop?: boolean }) => {
      state = stack.getStateForAction(state, CommonActions.navigate(name, params, how), options) as typeof state;
    };
    if (isElsewhere) {
      const name = tab === 'Home' ? tabs.HOME : tabs.MORE_TAB;
      const root = { routeNames: [routes.DASHBOARD], routes: [{ name: routes.DASHBOARD, state: { routes: [{ name, state }] } }] };
      // The tab's own navigator takes these parameters so.
      const navigate = (_: string, { params }: { params: { screen: string; params?: object; pop?: boolean } }) =>
        go(params.screen, params.params, params);
      openInTab({ navigate, getState: () => root, getParent: () => undefined } as never, name, page);
    } else openPage({ navigate: go, getState: () => state, getParent: () => undefined } as never, page);
    return state.routes.map(({ name }) => name);
  };
  const product: Page = { route: 'SPP', params: { productId: '7' } };
  for (const isElsewhere of [true, false]) {
    expect(open('Home', { route: homeRoutes.HOME }, isElsewhere)).toEqual([homeRoutes.HOME]);
    expect(open('Home', product, isElsewhere)).toEqual([homeRoutes.HOME, 'SPP', 'Video', 'SPP']);
  }
  expect(open('More', { route: moreRoutes.MORE }, true)).toEqual([moreRoutes.MORE]);
});
