/*
 * Checks the analytics catalogue against the English texts and against itself. Some of its keys
 * are getters over the platform constants, so a test that reads them calls build first. A later
 * build changes what the same entries return.
 */
import '@/testing/languages';
import { setPlatformConstants } from '@/platform/config/store';
import { resolveKey } from '@/platform/translations/keys';
import { defaultTranslations } from '@/platform/translations/messages';
import { analyticsStaticData } from './catalogue';

/**
 * Holds just the sections that the getters read without a fallback. The spread replaces whole
 * sections and doesn't merge them.
 */
const build = (details: object = {}) =>
  setPlatformConstants({
    'product-list': { title: 'pages.productsList.title' },
    'articles-list': { title: 'pages.articleList.title' },
    'lessons-list': { heroTitle: 'pages.lessonsList.title' },
    home: { 'my-videos-section': { button: 'pages.home.sections.heroVideo.button' } },
    'filter-screen': { 'form-footer': { showCounter: false } },
    ...details,
  } as Parameters<typeof setPlatformConstants>[0]);

test('every title and button of the catalogue has an English text', () => {
  build();
  const keys = Object.values(analyticsStaticData).flatMap((entry) => [
    entry?.screenTitleKey,
    ...Object.values(entry?.buttonIDs ?? {}).map((button) => button?.sourceNameKey),
  ]);
  // Without this, an empty catalogue would pass the check below.
  expect(keys.length).toBeGreaterThan(100);
  expect(keys.filter((key) => key && !(resolveKey(key, defaultTranslations) in defaultTranslations))).toEqual([]);
});

test('no two screens have the same id', () => {
  build();
  // A listing entered under both a route and a page type is one object, which the set counts once.
  const entries = new Set(Object.values(analyticsStaticData).flatMap((entry) => entry ?? []));
  expect(new Set([...entries].map(({ screenParams }) => screenParams.screen_id)).size).toBe(entries.size);
});

test('the build names some of the buttons', () => {
  const nameOf = (route: string, button: string) => analyticsStaticData[route]?.buttonIDs?.[button]?.sourceNameKey;
  // A function, so that each call reads the getters anew after a build.
  const names = () => [nameOf('Filter', 'results'), nameOf('Trends landing', 'listing-more'), nameOf('Trends list', 'listing-more')];
  build();
  expect(names()).toEqual(['common.filters.showResults', 'pages.trendsLanding.viewAllButton', 'common.lists.loadMoreResults']);
  build({
    'filter-screen': { 'form-footer': { showCounter: true } },
    trends: { viewAllButton: 'actions.more' },
    'trends-list': { heroTitle: 'actions.next' },
  });
  expect(names()).toEqual(['common.filters.drawer.showResults', 'actions.more', 'actions.next']);
});
