import assert from 'node:assert/strict';
import { journey, seeWholeHome } from './harness.ts';

type Params = Record<string, string | number>;

const none = '_empty_';
const place = { screen_subtype: none, content_brand: none, content_language: 'en', content_category: none };

const loginEmail = { ...place, screen_id: '147908', screen_type: 'Login Email', screen_title: 'Login Email' };
const loginPassword = { ...place, screen_id: '186955', screen_type: 'Login Password', screen_title: 'Login Password' };
const home = { ...place, screen_id: '225510', screen_type: 'Home', screen_title: 'Home', content_category: 'Home' };
const lesson = {
  ...place,
  screen_id: '203537',
  screen_type: 'Course',
  screen_title: 'Finding the Right Red',
  screen_subtype: 'Artistry',
  content_category: 'Lessons',
};
const webView = { ...place, screen_id: '711935', screen_type: 'Webview', screen_title: 'Webview', content_category: 'Webview' };
/** The header stands outside the lesson, and knows only the page. */
const lessonHeader = { ...lesson, screen_type: none, screen_title: none, screen_subtype: none };

const after = (screen: typeof place & { screen_id: string; screen_type: string; screen_title: string }) => ({
  previous_screen_id: screen.screen_id,
  previous_screen_type: screen.screen_type,
  previous_screen_title: screen.screen_title,
  previous_screen_subtype: screen.screen_subtype,
  previous_content_language: screen.content_language,
  previous_content_category: screen.content_category,
});
const atFirst = after({ ...place, screen_id: none, screen_type: none, screen_title: none, content_language: none });

const atHome = (step: number) => ({
  ...home,
  navigation_category: 'Home',
  navigation_subcategory: none,
  navigation_type: 'main_menu',
  navigation_step: step,
});

const expected: [name: string, params: Params][] = [
  ['interaction_button', { ...loginEmail, button_action: 'new screen', button_name: 'Log in' }],
  ['interaction_button', { ...loginPassword, button_action: 'new screen', button_name: 'Log in' }],
  ['session_started', {}],
  ['app_navigation', atHome(1)],
  ['screen_viewed', { ...home, ...atFirst }],
  ['interaction_carousel', { ...home, obj_id: '2002', obj_name: 'Finding the Right Red', obj_category: 'Lessons', obj_language: 'en' }],
  ['screen_viewed', { ...lesson, ...after(home) }],
  ['interaction_button', { ...lesson, button_action: 'lesson', button_name: 'Launch course' }],
  ['screen_viewed', { ...webView, ...after(lesson) }],
  ['screen_viewed', { ...lesson, ...after(webView) }],
  ['back_button', lessonHeader],
  ['app_navigation', atHome(2)],
  ['screen_viewed', { ...home, ...after(lesson) }],
];

journey('the way from the login through a lesson and back is reported step by step', async ({ page, open }) => {
  await open();
  await page.getByLabel('Email or employee ID').fill('mia@example.com');
  await page.getByTestId('login-continue').click();
  await page.getByLabel('Password', { exact: true }).fill('Sample-pass1');
  await page.getByTestId('login-password-continue').click();
  // A press that waits under the veil would scroll the carousel.
  await seeWholeHome(page);
  await page.getByTestId('home-courses-for-you-lessons-item-0').getByText('Finding the Right Red').click();
  await page.getByTestId('lesson-path-launch').click();
  await page.frameLocator('iframe').getByRole('button', { name: 'Next' }).waitFor();
  await page.getByTestId('web-view-close').click();
  await page.getByTestId('lesson-details-top-back-button').click();
  await page.waitForFunction((length) => window.analyticsLog!.filter(({ kind }) => kind === 'event').length >= length, expected.length);

  const events = (await page.evaluate(() => window.analyticsLog!)).filter(({ kind }) => kind === 'event');
  const sessions = events.map(({ params }) => params.session_id);
  assert.match(String(sessions.at(-1)), /^session-\d{10}$/);
  assert.deepEqual(
    sessions,
    expected.map((_, index) => (index < 2 ? none : sessions.at(-1))),
  );
  assert.deepEqual(
    events.map(({ params }) => params.step_number),
    expected.map((_, index) => index + 1),
  );
  assert.deepEqual(
    events.map(({ name, params: { session_id: _, step_number: __, session_start_d: ___, session_start_t: ____, ...params } }) => [
      name,
      params,
    ]),
    expected,
  );
});
