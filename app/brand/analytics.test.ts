/*
 * Checks what the analytics functions of this build send, by calling them with a made-up screen
 * and comparing the whole result. The first test is a table of single calls, and the second
 * follows three navigation events in a row. The second depends on a counter that lives in the
 * analytics module, so the order and number of its calls matter.
 */
import { homeRoutes, moreRoutes, routes } from '@/platform/constants/routes';
import { platformAnalytics } from './analytics';

/**
 * Every field is filled, so a fallback to the screen shows up as its value and a refused fallback
 * as '_empty_'. The expected rows repeat 'Serums', 'Products' and 'Tamsel' as plain text and have
 * to change along with them.
 */
const screen = {
  screen_title: 'Serums',
  screen_subtype: 'Face',
  content_category: 'Products',
  content_brand: 'Tamsel',
  content_language: 'en',
};
const { bookmarkAddedDeleted, likeAddedDeleted, navigationUsed, offlineMode, socialButton, videoEvents } = platformAnalytics;

// The calls run while the table is being built, before any test starts. In the offline row screen
// and event disagree on offline_mode, 1 against 0, which proves that the event wins.
test.each([
  [
    'a bookmark takes its name and category from the screen, but neither subtype nor brand',
    bookmarkAddedDeleted({ bookmark_action: 1, bookmark_id: '7' }, screen),
    {
      ...screen,
      screen_subtype: '_empty_',
      bookmark_id: '7',
      bookmark_action: 1,
      bookmark_name: 'Serums',
      bookmark_category: 'Products',
      bookmark_language: 'en',
      bookmark_subcategory: '_empty_',
      bookmark_brand: '_empty_',
    },
  ],
  [
    'a like also takes the brand, and keeps what it brings even when that is an empty text',
    likeAddedDeleted({ like_action: -1, like_name: '', screen_subtype: 'Card' }, screen),
    {
      ...screen,
      screen_subtype: 'Card',
      like_id: '_empty_',
      like_action: -1,
      like_name: '',
      like_category: 'Products',
      like_language: 'en',
      like_subcategory: '_empty_',
      like_brand: 'Tamsel',
    },
  ],
  ['a social button without a name', socialButton({ social_name: '' }, screen), { ...screen, social_name: '_empty_' }],
  ['offline mode', offlineMode({ offline_mode: 0 }, { ...screen, offline_mode: 1 }), { ...screen, offline_mode: 0 }],
  [
    'a video that nobody told where it was opened',
    videoEvents({ video: { id: 5, name: 'Layering', brightcoveId: '' } }, screen),
    {
      video_id: 5,
      video_name: 'Layering',
      video_brightcove_id: '_empty_',
      video_location: '_empty_',
      video_brand: '_empty_',
      video_language: '_empty_',
    },
  ],
])('%s', (_, sent, expected) => expect(sent).toEqual(expected));

// The steps 1, 2 and 3 hold only while no earlier code in this file calls navigationUsed.
test('navigation events count their steps and tell the main menu from its overlays', () => {
  // Array elements are evaluated from left to right, which fixes the step of each. toMatchObject
  // compares just the fields listed, so the rest of the screen may pass through unmentioned.
  expect([
    navigationUsed({ navigation_subcategory: 'Tips' }, { ...screen, navigation_category: 'Home' }, homeRoutes.HOME),
    navigationUsed({}, screen, routes.SELLING_TIPS, moreRoutes.PRODUCT_LANDING),
    navigationUsed({ navigation_type: 'notification' }, screen, homeRoutes.HOME),
  ]).toMatchObject([
    {
      navigation_step: 1,
      navigation_type: 'main_menu',
      navigation_category: 'Home',
      navigation_subcategory: 'Tips',
      screen_subtype: '_empty_',
    },
    { navigation_step: 2, navigation_type: 'left_menu', navigation_category: '_empty_', navigation_subcategory: 'Products' },
    { navigation_step: 3, navigation_type: 'left_menu', navigation_subcategory: '_empty_' },
  ]);
});
