/*
 * Checks which headers a page's properties lead to, by reading the properties of the returned
 * elements without rendering them. The brand's import comes first because the header modules read
 * the configuration as they load.
 */
import '@/testing/brand';
import { Bundle } from '@/platform/api/generated/schema';
import { getHeaderByType } from './getHeaderByType';
import { headerThemeOf, type PageHeaderProps } from './headerTheme';

/**
 * A theme with a clear ground, as a page might use over a picture.
 */
const clear = { headerBackgroundColor: 'transparent', headerTextColor: '#FFFFFF', barStyle: 'light-content' } as const;
const headerContent = { id: '1', bundle: Bundle.Course };

/**
 * Reduces the three headers to pairs of test ID and title, in the order top, floating, sticky.
 */
const titles = (props: PageHeaderProps) => {
  const { topHeaderComponent: top, floatingComponent: floating, stickyComponent: sticky } = getHeaderByType({ testID: 'page', ...props });
  return [top, floating, sticky].map((header) => {
    const { testID, headerTitle } = (header?.props ?? {}) as PageHeaderProps;
    // A missing header stays undefined, while one without a title gives a pair such as
    // ['page-no-title-header', undefined]. The table can thus tell the two apart.
    return header && [testID, headerTitle];
  });
};

// Search headers add no suffix, so both of their test IDs are plain 'page'.
test.each<[string, PageHeaderProps, ReturnType<typeof titles>]>([
  [
    'a sticky title',
    { headerType: 'sticky-title-header', headerTitle: 'navigation.items.more' },
    [undefined, undefined, ['page-sticky', 'navigation.items.more']],
  ],
  ['no header without its title', { headerType: 'sticky-title-header' }, [undefined, undefined, undefined]],
  [
    'the title left to the picture',
    { headerType: 'title-action-header', headerTitle: 'pages.library.title', heroImageTitle: 'pages.library.title' },
    [['page-no-title-header', undefined], ['page-floating', 'pages.library.title'], undefined],
  ],
  [
    'a floating title of its own',
    { headerType: 'search-header', headerTitle: 'navigation.items.lessons', headerFloatingTitle: 'navigation.items.profile' },
    [['page', 'navigation.items.lessons'], ['page', 'navigation.items.profile'], undefined],
  ],
  ['none', { headerType: 'without-header', headerTitle: 'actions.login' }, [undefined, undefined, undefined]],
])('a page has %s', (_, props, expected) => expect(titles(props)).toEqual(expected));

test('a bar that floats over a lesson is never transparent', () => {
  const { floatingComponent } = getHeaderByType({ headerType: 'lesson-details-header', headerContent, headerCustomTheme: clear });
  // A leading '#' shows that the clear custom theme gave way to one of the build's.
  expect(headerThemeOf(floatingComponent!.props as PageHeaderProps).headerBackgroundColor).toMatch(/^#/);
});
