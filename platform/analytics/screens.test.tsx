/*
 * Runs the analytics hooks inside a small navigator and checks the events that come out. Each test
 * opens an app from a map of route names to components, moves through it or presses buttons, and
 * then takes the events gathered since the last look. With names given, takeEvents lists each
 * event's name followed by those parameters. The record of the previous screen lives in the
 * module, so it passes from one test to the next.
 */
import '@/testing/brand';
import { act, fireEvent, screen } from '@testing-library/react';
import { useState } from 'react';
import { setApplicationType } from '@/platform/config/store';
import type { AnalyticsParams } from '@/platform/config/types/analytics';
import { openApp, takeEvents } from '@/testing/navigator';
import { AnalyticsContextProvider } from './AnalyticsContext';
import { useAE_NavigationUsed1, useAnalyticsNavigationEvents } from './navigationEvents';
import { useScreenBaseParams } from './screenParams';
import { useAE_ScreenViewed, useAE_ScreenViewedListing } from './screenViews';
import { useDashboardAnalytics } from './useUserAnalytics';
import { withCategoryButtonAnalyticsContext, withFakeRouteAnalyticsContext } from './wrappers/listingControls';

// Timers run only when a test says so, which lets the filter test settle each step before it reads
// the events.
beforeEach(() => jest.useFakeTimers());

// Has to stay the first test here that sends a screen view: the '_empty_' predecessor of Home
// holds only while nothing has been recorded.
test('a screen is reported once when it is ready, and at each return, with the one before it', () => {
  let setReady = () => {};
  function Home() {
    useDashboardAnalytics();
    return null;
  }
  function Lesson() {
    const [isReady, set] = useState(false);
    // Hands the state setter to the test, wrapped in act so that the effects have run before the
    // events are read.
    setReady = () => act(() => set(true));
    useAE_ScreenViewed({ screen_subtype: 'z'.repeat(40), screen_type: 'Course' }, isReady);
    useAE_NavigationUsed1();
    return null;
  }
  const app = openApp({ 'Home screen': Home, 'Lesson details': Lesson });
  const details = ['screen_id', 'previous_screen_id', 'previous_screen_subtype', 'previous_screen_subtype2', 'navigation_category'];
  expect(takeEvents(...details)).toEqual([
    ['app_navigation', '225510', undefined, undefined, undefined, 'Home'],
    ['screen_viewed', '225510', '_empty_', '_empty_', undefined, undefined],
  ]);
  app.open('Lesson details');
  // Nothing yet: the view waits for isReady, and the navigation event is held back because this
  // screen is second in the stack and no overlay.
  expect(takeEvents()).toEqual([]);
  setReady();
  expect(takeEvents(...details)).toEqual([['screen_viewed', '203537', '225510', '_empty_', undefined, undefined]]);
  app.goBack();
  // The 40 letters of the subtype were split into 36 and 4, so the predecessor's second part is
  // 'zzzz'. The unnumbered previous_screen_subtype stays at the empty mark.
  expect(takeEvents(...details)).toEqual([
    ['app_navigation', '225510', undefined, undefined, undefined, 'Home'],
    ['screen_viewed', '225510', '203537', '_empty_', 'zzzz', undefined],
  ]);
});

type Place = {
  route: string;
  params?: object;
  tab?: string;
  context?: Parameters<typeof AnalyticsContextProvider>[0];
  extra?: AnalyticsParams;
};

/**
 * Opens the place and returns what getEventParams gives there. The probe calls it on a click, as a
 * real event would, and not during render.
 */
function describePlace({ route, params, tab, context, extra }: Place) {
  let described: AnalyticsParams = {};
  function Probe() {
    const { getEventParams } = useScreenBaseParams();
    return <button onClick={() => (described = getEventParams(extra))}>describe</button>;
  }
  // The provider stands inside the screen, so the probe has both the route and the analytics
  // context around it.
  const Screen = () => (
    <AnalyticsContextProvider {...context}>
      <Probe />
    </AnalyticsContextProvider>
  );
  openApp({ [route]: Screen }, { params, tab });
  fireEvent.click(screen.getByText('describe'));
  return described;
}

/**
 * Language and menu are known even for an unlisted screen, since they come from the locale and the
 * active tab.
 */
const unknown = {
  screen_id: '_empty_',
  screen_type: '_empty_',
  screen_title: '_empty_',
  screen_subtype: '_empty_',
  content_category: '_empty_',
  content_brand: '_empty_',
  content_language: 'en',
  menu_type: 'Home',
};

// The fourth case shows the order of the sources. The caller's brand 'Olun' beats the context's
// 'Tamsel', while its undefined screen_type hides nothing, so 'LearningPath' remains and is
// formatted as 'Learning Path'. The title of 50 letters is cut to 36, and the subtype of 40
// becomes parts of 36 and 4.
test.each<[string, Place, object]>([
  ['a screen that the catalogue lacks', { route: 'Certificates' }, unknown],
  [
    'a screen of the catalogue',
    { route: 'News & trends', tab: 'More' },
    { ...unknown, screen_id: '918339', screen_type: 'N&T', screen_title: 'News & Trends', content_category: 'N&T', menu_type: 'More' },
  ],
  [
    'the kind of list that a shared route shows, whatever the context says',
    { route: 'Collection listing', params: { pageType: 'VideoListing' }, context: { routeName: 'Events', children: null } },
    { ...unknown, screen_id: '102219', screen_type: 'Video Listing', screen_title: 'Videos', content_category: 'Videos' },
  ],
  [
    'what context and caller know, the caller first',
    {
      route: 'Lesson details',
      context: { screenParams: { screen_type: 'LearningPath', content_brand: 'Tamsel', content_language: 'fr' }, children: null },
      extra: { screen_title: 'x'.repeat(50), screen_subtype: 'y'.repeat(40), content_brand: 'Olun', screen_type: undefined },
    },
    {
      screen_id: '203537',
      screen_type: 'Learning Path',
      screen_title: 'x'.repeat(36),
      screen_subtype1: 'y'.repeat(36),
      screen_subtype2: 'yyyy',
      content_category: 'Lessons',
      content_brand: 'Olun',
      content_language: 'en',
      menu_type: 'Home',
    },
  ],
  [
    'an event by its own kind',
    { route: 'Event details', extra: { screen_type: 'In-Person event' } },
    { ...unknown, screen_id: '318568', screen_type: 'In-Person event', screen_title: 'Event', content_category: 'Events' },
  ],
])('events describe %s', (_, place, expected) => expect(describePlace(place)).toEqual(expected));

// The key itself must be absent; an empty mark in its place would fail the test.
test('builds of another single brand name no brand', () => {
  setApplicationType({ isMonobrand: true, isMultibrand: false, monobrandKey: 'OLUN' as 'ZAQ' });
  expect(describePlace({ route: 'SPP', extra: { content_brand: 'Olun' } })).not.toHaveProperty('content_brand');
  // The store is shared by the tests of this file, so the brand is put back for those that follow.
  setApplicationType({ isMonobrand: true, isMultibrand: false, monobrandKey: 'ZAQ' });
});

test('a stack opened from the More menu is named after its first screen', () => {
  function Menu() {
    useAE_ScreenViewed();
    return null;
  }
  function Deep() {
    const { getEventParams } = useScreenBaseParams();
    return <button onClick={() => console.info(getEventParams().menu_type)}>menu</button>;
  }
  // Carries the menu type out of the component to the assertion, and keeps it off the console.
  const info = jest.spyOn(console, 'info').mockImplementation();
  // After both steps the stack holds 'More overlay', 'Product landing' and 'SPP'. The second route
  // names the menu, and formatting turns it into 'Products'.
  const app = openApp({ 'More overlay': Menu, 'Product landing': Menu, SPP: Deep }, { tab: 'More' });
  app.open('Product landing');
  app.open('SPP');
  fireEvent.click(screen.getByText('menu'));
  expect(info).toHaveBeenCalledWith('Products');
});

test('a return from the filters is no new view of a listing', () => {
  const Filter = withFakeRouteAnalyticsContext(({ onPress }: { onPress?: () => void }) => <button onClick={onPress}>filter</button>);
  const Category = withCategoryButtonAnalyticsContext((_: { isSelected?: boolean }) => null);
  // The app exists only after openApp, so the button calls through this variable, which is filled
  // in later.
  let openFilter = () => {};
  function Listing() {
    useAE_ScreenViewedListing();
    return (
      <>
        <Filter onPress={() => openFilter()} />
        <Category isSelected analyticsParams={{ sourceName: 'Care' }} />
        <Category analyticsParams={{ sourceName: 'Other' }} />
      </>
    );
  }
  // Listing reads the context in its own body, so the provider has to be above it and not in what
  // it renders.
  const InContext = () => (
    <AnalyticsContextProvider>
      <Listing />
    </AnalyticsContextProvider>
  );
  const app = openApp({ Events: InContext, Filter: () => null, 'Event details': () => null });
  openFilter = () => app.open('Filter');
  const views = [
    ['screen_viewed', 'Care'],
    ['screen_viewed', 'Care'],
  ];
  // On opening, one of the two views still lacks the subtype of the selected category; after a
  // real return both carry 'Care'.
  expect(takeEvents('screen_subtype')).toEqual([
    ['screen_viewed', 'Care'],
    ['screen_viewed', '_empty_'],
  ]);

  fireEvent.click(screen.getByText('filter'));
  act(() => jest.runOnlyPendingTimers());
  app.goBack();
  act(() => jest.runOnlyPendingTimers());
  // The ignore flag was set when the listing came back, so the return hook sent nothing.
  expect(takeEvents()).toEqual([]);

  // Coming back from the filters also cleared the flag, so this second return counts as a view
  // again.
  app.open('Event details');
  app.goBack();
  expect(takeEvents('screen_subtype')).toEqual(views);
});

test('navigation is reported from overlays and the roots of listed stacks only', () => {
  function Links() {
    const { sendAE_NavigationUsed } = useAnalyticsNavigationEvents();
    return <button onClick={() => void sendAE_NavigationUsed('Product landing', { navigation_title: 'Products' })}>go</button>;
  }
  // Screens lower in the stack stay mounted with their own buttons, so the last match belongs to
  // the one on top.
  const press = () => fireEvent.click(screen.getAllByText('go').at(-1)!);
  const details = ['navigation_category', 'navigation_subcategory', 'navigation_type', 'navigation_title'];

  const app = openApp({ 'More overlay': Links, 'Products list': Links, 'SellingTips overlay': Links });
  press();
  expect(takeEvents(...details)).toEqual([['app_navigation', 'More', 'Products', 'main_menu', 'Products']]);
  app.open('Products list');
  press();
  // This screen is no overlay and has another below it, so the press is dropped.
  expect(takeEvents()).toEqual([]);
  app.open('SellingTips overlay');
  press();
  // An overlay reports at any depth, here as the third route of the stack.
  expect(takeEvents(...details)).toEqual([['app_navigation', '_empty_', 'Products', 'left_menu', 'Products']]);
});
