/*
 * Follows a learner through courses, learning paths and single lessons: launching, resuming,
 * locked content, links, footnotes and work without a connection. Journeys pick a lesson from the
 * backend's content by name, act on the page, then compare both what the page shows and which
 * records the store received. Modules run in a frame, so their cards are reached through a frame
 * locator. Progress travels from the module to the store and from there back to the page, which is
 * why many steps poll instead of reading once.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import type { Backend } from '../backend/server.ts';
import { scroll, scrollToEnd } from './hands.ts';
import {
  findConnection,
  finishModule,
  goBack,
  journey,
  journeyForAll,
  loseConnection,
  meet,
  seeCacheStored,
  seeWholeHome,
  systemBars,
  turn,
  until,
} from './harness.ts';

type Statement = {
  verb: { id: string };
  object: { id: string; definition?: { type: string } };
  result?: { extensions?: Record<string, unknown> };
};

/**
 * Takes the part after the last slash, so an address ending in /verbs/passed gives "passed". A
 * missing address stays undefined.
 */
const lastWord = (address?: string) => address?.split('/').at(-1);
const percent = /progress$/;

/** What the store holds of learning: verb, thing, kind and progress */
const learned = ({ state }: Backend) =>
  [...state.people.statements.values()].flatMap(({ statement }) => {
    const { verb, object, result } = statement as Statement;
    // The name of the extension is a long address, so it is matched by its ending. Statements
    // without one, such as a pass, get undefined here.
    const [, progress] = Object.entries(result?.extensions ?? {}).find(([name]) => percent.test(name)) ?? [];
    // The outer brackets keep a record together as one row when flatMap flattens the result; an
    // empty list drops the daily visit.
    return lastWord(verb.id) === 'visited' ? [] : [[lastWord(verb.id), object.id, lastWord(object.definition?.type), progress]];
  });

/**
 * The name has to exist in the backend's content. For an unknown one the result is undefined
 * despite its type, and the journey breaks at the first use.
 */
const lessonNamed = ({ state }: Backend, name: string) => state.content.lessons.find(({ teaser }) => teaser.name === name)!;
const launchButton = (page: Page) => page.getByTestId('lesson-path-launch');
const title = (page: Page, name: string) => page.getByTestId('lesson-path-title').getByText(name).waitFor();
const module = (page: Page) => page.frameLocator('iframe');

journeyForAll('a course goes on with its next module, and its card shows how far it is', async ({ page, backend, signIn, look }) => {
  const { teaser, modules } = lessonNamed(backend, 'Finding the Right Red');
  const [first, second] = modules;
  await signIn();
  const card = page.getByTestId('home-courses-for-you-lessons-item-0');
  await card.getByText(teaser.name!).click();
  await launchButton(page).getByText('Launch course').click();
  await module(page).getByText(first!.name).waitFor();
  await finishModule(page);

  await launchButton(page).getByText('Resume course').waitFor();
  // One finished module out of three equal ones gives 33. Half of the next makes (1 + 0.5) / 3,
  // the 50 expected further down.
  await page.waitForFunction(() => document.querySelector('[data-testid="lesson-path-progress"]')?.getAttribute('aria-valuenow') === '33');
  await look('lesson resumed');
  // The module's own records carry no kind, unlike the two that are marked as belonging to a
  // course.
  const own = [`http://${first!.uuid}`, undefined];
  // The order counts: the course is launched, its module begins at 0, the cards add 25, 50 and 75,
  // and the last one brings the pass instead of 100.
  assert.deepEqual(learned(backend), [
    ['launched', `http://${teaser.uuid}`, 'course', undefined],
    ['progressed', `http://${first!.uuid}`, 'course', 0],
    ...[25, 50, 75].map((progress) => ['progressed', ...own, progress]),
    ['passed', ...own, undefined],
  ]);

  await launchButton(page).click();
  await module(page).getByText(second!.name).waitFor();
  // Going on with the second module is no new launch of the course.
  assert.equal(learned(backend).filter(([verb]) => verb === 'launched').length, 1);

  await module(page).getByRole('button', { name: 'Next', exact: true }).click();
  // Index 3 of a row is the progress. The module must not be closed before this record is in the
  // store, or the page could not show it.
  await until(() => learned(backend).at(-1)![3] === 50);

  // The first refresh after the return is refused; the page stays, and the next one succeeds.
  const refreshes = () => backend.control.operations('LessonDetails').length;
  const before = refreshes();
  backend.control.faults = [{ match: 'LessonDetails', kind: 'graphqlError', code: '500', times: 1 }];
  await page.getByTestId('web-view-close').click();
  // Two more requests are needed, the refused one and its repetition. Each poll also checks that
  // no error has replaced the page in the meantime.
  await until(async () => {
    assert.equal(await page.getByTestId('error-text').count(), 0);
    return refreshes() >= before + 2;
  });
  await page.waitForFunction(() => document.querySelector('[data-testid="lesson-path-progress"]')?.getAttribute('aria-valuenow') === '50');
  await launchButton(page).getByText('Resume course').click();
  // Half of four cards was recorded, so the module opens again at the second.
  await module(page).getByText('2 / 4').waitFor();
  await page.getByTestId('web-view-close').click();

  await page.getByRole('button', { name: 'Back' }).first().click();
  // The place in the row may vary, so the card is found by its name. A course once begun moves
  // here and leaves its slot among the suggestions.
  const begun = page.getByTestId(/^home-courses-keep-learning-lessons-item-\d$/).filter({ hasText: teaser.name! });
  await begun.waitFor();
  assert.notEqual(await begun.getByRole('progressbar').getAttribute('aria-valuenow'), '0');
  assert.equal(await card.getByText(teaser.name!).count(), 0);
});

journey('who comes back to the app sees what was learned on another device', async (journey) => {
  const { page, backend, signIn } = journey;
  const { teaser } = lessonNamed(backend, 'Finding the Right Red');
  await signIn();
  // The home page must be complete before the app is hidden; otherwise its first load could bring
  // the new progress by itself.
  await seeWholeHome(page);
  const other = await meet(journey, 'mia@example.com');
  await other.goto(`${backend.url}/lessons/${teaser.id}?type=Course`);
  const learn = async () => {
    await launchButton(other).click();
    await finishModule(other);
  };
  await turn(page, 'hidden');
  await learn();
  await turn(page, 'visible');
  await page
    .getByTestId(/^home-courses-keep-learning-lessons-item-\d$/)
    .getByText(teaser.name!)
    .click();

  const progress = page.getByTestId('lesson-path-progress');
  // Polls, because the new figure arrives some time after the app is visible again.
  const see = (percent: number) => until(async () => (await progress.getAttribute('aria-valuenow')) === `${percent}`);
  await see(33);
  await turn(page, 'hidden');
  // The system takes the network from an app that is away.
  await page.context().setOffline(true);
  backend.control.dropConnections();
  await learn();
  await page.context().setOffline(false);
  await turn(page, 'visible');
  // Two of three modules are done, 66.7 rounded to 67. The page has to fetch this itself, as
  // nothing on it is pressed or reloaded.
  await see(67);
});

journey(
  'a lesson in a player that holds it in a frame is read, recorded, and left by Back',
  async ({ page, backend, signIn, open, look }) => {
    const { teaser, modules } = lessonNamed(backend, 'Hand Massage in Three Minutes');
    // Nobody waits for the last picture.
    await page.route('**/pages/slow.jpg', () => undefined);
    await signIn();
    await open(`/lessons/${teaser.id}?type=Course`);
    await launchButton(page).click();
    // The player is itself a page in a frame, so the cards are two frames deep.
    const cards = module(page).frameLocator('iframe');
    const next = cards.getByRole('button', { name: 'Next' });
    await next.click();
    await cards.getByText('2 / 4').waitFor();
    await next.click();
    await cards.getByText('3 / 4').waitFor();
    await look('lesson in a player');
    // The driver's own way back waits for the whole page to change.
    await page.evaluate(() => history.back());
    // Back turns one card back, from 3 to 2, and does not leave the lesson.
    await cards.getByText('2 / 4').waitFor();
    await finishModule(page, cards);
    assert.deepEqual(learned(backend).at(-1), ['passed', `http://${modules[0]!.uuid}`, undefined, undefined]);

    await launchButton(page).getByText('Resume course').waitFor();
    // With the module finished, a single step back must reach the home page, so the cards turned
    // before may leave no entries in the history.
    await page.goBack();
    await page.getByTestId('home-tab').waitFor();
  },
);

journey('a locked course names what must come first, and leads there', async ({ page, backend, signIn, open, look }) => {
  const { teaser, prerequisites } = lessonNamed(backend, 'The Second Visit');
  await signIn();
  await open(`/lessons/${teaser.id}?type=Course`);
  await title(page, teaser.name!);
  await look('lesson locked');
  assert.ok(await launchButton(page).isDisabled());
  // Playwright would otherwise wait for the row to become clickable. Forcing the click shows that
  // even a press that lands opens nothing.
  await page.getByTestId('lesson-path-module-0').click({ force: true });
  assert.equal(await page.locator('iframe').count(), 0);

  await page.getByText('To unlock it you must first complete the following:').waitFor();
  const [needed] = prerequisites;
  await page.getByRole('link', { name: needed!.teaser.name! }).first().click();
  await title(page, needed!.teaser.name!);
  // Neither the forced click nor the visit to the required course may leave a record.
  assert.deepEqual(learned(backend), []);
});

journey('a learning path shows its next unit, and a unit opens alone', async ({ page, backend, signIn, open, look }) => {
  const path = lessonNamed(backend, 'Hands and Nails');
  const [unit] = path.units;
  await signIn();
  await open(`/lessons/${path.teaser.id}?type=LearningPath`);
  await title(page, path.teaser.name!);
  const row = page.getByTestId('lesson-path-unit-0');
  const seeAtTop = () =>
    page.waitForFunction((statusBar) => {
      // The height of the status bar is taken off first. With a bar of 40 and the row at 120 the
      // result is 80, inside the range from 56 to 120. The bar is handed over as an argument
      // because this function runs in the browser, where the test's variables do not exist.
      const top = document.querySelector('[data-testid="lesson-path-unit-0"]')!.getBoundingClientRect().top - statusBar;
      return top > 56 && top < 120;
    }, systemBars.top);
  // For a path this button scrolls to the next unit and opens no module.
  await launchButton(page).click();
  await seeAtTop();
  await look('lesson next unit');

  // The bar that comes in on the way back up has the same button.
  await scrollToEnd(page);
  // A short way up from the end is what brings in the floating bar.
  await scroll(page, { x: 195, y: 400 }, 0, -100);
  await page.getByTestId('lesson-details-floating-launch').click();
  await seeAtTop();
  await look('lesson floating launch');
  await row.getByText(unit!.teaser.name!).click();
  await title(page, unit!.teaser.name!);
  assert.equal(await page.locator('iframe').count(), 0);
  // The button was pressed twice, at the top and in the bar, but the path counts as launched once,
  // and opening the unit's page adds nothing.
  assert.deepEqual(learned(backend), [['launched', `http://${path.teaser.uuid}`, 'learningpath', undefined]]);

  // Whoever comes back finds the next unit, wherever the page had been left.
  await goBack(page);
  await title(page, path.teaser.name!);
  await seeAtTop();
  await look('lesson back from a unit');
});

journey('what cannot be recorded does not begin, and says so', async ({ page, backend, signIn, open, look }) => {
  // Set before signing in, so the app never sees a store until the setting is turned back on.
  backend.state.settings.hasRecordStore = false;
  const { teaser } = lessonNamed(backend, 'Finding the Right Red');
  await signIn();
  await open(`/lessons/${teaser.id}?type=Course`);
  await launchButton(page).click();
  const refusal = page.getByRole('dialog');
  await refusal.getByText('something is wrong').waitFor();
  await look('lesson without record store');
  assert.equal(await page.locator('iframe').count(), 0);

  backend.state.settings.hasRecordStore = true;
  // Waiting starts before the click, or a quick answer could be missed. The operation is
  // recognised by its quoted name in the request body.
  const refreshed = page.waitForResponse((response) => response.request().postData()?.includes('"LessonDetails"') ?? false);
  await refusal.getByRole('button', { name: 'Refresh' }).click();
  await refreshed;
  await refusal.waitFor({ state: 'detached' });
  // The attempt that was turned down must not be delivered later, now that there is a store.
  assert.deepEqual(learned(backend), []);
  await launchButton(page).click();
  await module(page).getByRole('button', { name: 'Next' }).waitFor();
});

journey(
  'a lesson’s text leads to its footnotes, and to another lesson on a page of its own',
  async ({ page, backend, signIn, open, look }) => {
    const from = lessonNamed(backend, 'Finding the Right Red');
    const to = lessonNamed(backend, 'Hands and Nails');
    // The backend's own content is changed before the page asks for it. The text holds a link to
    // the other lesson and a footnote with its reference.
    from.description = `First see [the other one](/lessons/${to.teaser.id}?type=LearningPath).[^1]\n\n[^1]: It takes a minute.`;
    await signIn();
    await open(`/lessons/${from.teaser.id}?type=Course`);
    await page.locator('[data-testid$="footnote-ref-1"]').click();
    const note = page.getByTestId('lesson-path-footnotes').getByText('It takes a minute.');
    // Being in the document is not enough: the lower edge of the note must lie within the window,
    // so the page has really scrolled there.
    await page.waitForFunction((element) => element!.getBoundingClientRect().bottom <= innerHeight, await note.elementHandle());
    await look('lesson footnote');

    await page.getByRole('link', { name: 'the other one' }).click();
    await title(page, to.teaser.name!);
    await look('lesson linked');
    await goBack(page);
    await title(page, from.teaser.name!);
  },
);

journey(
  'without a connection, a lesson that was read before opens, and others as soon as it is back',
  async ({ page, signIn, open, look }) => {
    await signIn();
    const card = (place: number) => page.getByTestId(`home-courses-for-you-lessons-item-${place}-poster-image`);
    const back = () => page.getByRole('button', { name: 'Back' }).first().click();
    const heading = page.getByTestId('lesson-path-title');
    await card(0).click();
    await heading.waitFor();
    await back();
    await card(0).waitFor();
    // Opening the app again without a network relies on what was stored, so losing the connection
    // earlier would leave nothing to show.
    await seeCacheStored(page);
    await loseConnection(page);
    await open();
    await page
      .getByTestId(/no-internet-label/)
      .first()
      .waitFor();

    await card(0).click();
    await heading.waitFor();
    // The text can be read offline, but a module cannot be started.
    assert.ok(await launchButton(page).isDisabled());
    await look('lesson read offline');
    await back();
    // This second lesson was never opened, so there is no stored copy and the error appears.
    await card(1).click();
    await page.getByTestId('error-text').getByText('No Internet Connection').waitFor();
    await page.getByRole('button', { name: 'Refresh' }).waitFor();
    await findConnection(page);
    // Refresh is offered but not pressed: the lesson must load by itself once the connection
    // returns.
    await heading.waitFor();
  },
);
