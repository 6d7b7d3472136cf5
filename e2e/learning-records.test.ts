/*
 * Checks that learning records reach the store when sending them goes wrong: refusals, no
 * connection, lost answers, several tabs, a sign-out. A journey breaks the traffic through the
 * backend's fault list or a browser route, lets somebody learn, then repairs it and compares what
 * the store holds. The helpers turn stored statements into short texts for that comparison. Waits
 * for a response or a failed request are set up before the step that causes it, since an event
 * that has already passed would be missed.
 */
import assert from 'node:assert/strict';
import type { Page, Route } from 'playwright-core';
import { startBackend, type Backend } from '../backend/server.ts';
import { scrollToEnd } from './hands.ts';
import {
  findConnection,
  goBack,
  isStored,
  type Journey,
  journey,
  loseConnection,
  readModule,
  readOn,
  refusedLogout,
  seeModuleClosed,
  until,
} from './harness.ts';

type Statement = { id: string; verb: { id: string }; object: { id: string } };

const dashboard = (page: Page) => page.getByTestId('more-tab').waitFor();
const message = (page: Page, text: string) => page.getByTestId('progress-sync-message').getByText(text).waitFor();
const nextCard = (page: Page) => page.frameLocator('iframe').getByRole('button', { name: 'Next' });

async function closeWebView(page: Page) {
  await page.getByTestId('web-view-close').click();
  await seeModuleClosed(page);
}

/** What the store holds, without the daily visits */
const stored = ({ state }: Backend) =>
  [...state.people.statements.values()].map(({ statement }) => statement as Statement).filter(({ verb }) => !verb.id.endsWith('visited'));

/** Opens the page of a course that nobody has begun. */
async function openLesson({ backend, signIn, open }: Journey) {
  // More than one module keeps the course unfinished after the first, and a course not yet done
  // has no earlier result to disturb the counts.
  const { teaser, modules } = backend.state.content.lessons.find((lesson) => lesson.modules.length > 1 && !lesson.done)!;
  await signIn();
  await open(`/lessons/${teaser.id}?type=Course`);
  return { uuid: teaser.uuid, modules: modules.map(({ uuid }) => uuid) };
}

/**
 * Stays in force until the fault list is replaced. A journey that wants a single refusal spreads
 * this object and adds a count.
 */
const refusing = { match: '/lrs/statements', kind: 'status', status: 503, body: { message: 'Busy' } } as const;

const told = (backend: Backend) => stored(backend).map(({ verb, object }) => `${verb.id.split('/').at(-1)} ${object.id.slice(7)}`);

/**
 * Returns as soon as there are enough records, even if there are more. Journeys that must rule out
 * duplicates compare the exact content afterwards.
 */
const waitForRecords = (backend: Backend, count: number) => until(() => stored(backend).length >= count);

journey('a refusing record store keeps nobody from learning, and gets all of it later: of each tab, and once', async (journey) => {
  const { page, backend, signIn, open } = journey;
  // A course with prerequisites would be locked. The first two that remain are used, one for each
  // tab.
  const lessons = backend.state.content.lessons.filter(
    ({ modules, prerequisites, done }) => modules.length > 1 && prerequisites.length === 0 && !done,
  );
  await signIn();
  const other = await page.context().newPage();
  backend.control.faults = [refusing];
  const tabs = [page, other];
  for (const [index, tab] of tabs.entries()) await tab.goto(`${backend.url}/lessons/${lessons[index]!.teaser.id}?type=Course`);
  for (const tab of tabs) await tab.getByTestId('lesson-path-launch').click();
  for (const tab of tabs) {
    await nextCard(tab).waitFor();
    await closeWebView(tab);
  }
  // From here on the first tab is the one left to deliver the records of both.
  await other.close();
  assert.deepEqual(stored(backend), []);

  // A start without a connection comes between the learning and the delivery, so the records have
  // to outlast it.
  await loseConnection(page);
  await open();
  await dashboard(page);
  await findConnection(page);
  const isRefused = page.waitForResponse(/lrs\/statements/);
  await open();
  await isRefused;
  await dashboard(page);
  // The store has just refused again, yet the dashboard is shown without the sync message in its
  // way.
  assert.ok(await page.getByTestId('progress-sync').isHidden());

  backend.control.faults = [];
  await open();
  // Two tabs with two records each: the launch of the course and the start of its first module.
  await waitForRecords(backend, 4);
  const expected = lessons.slice(0, 2).flatMap(({ teaser, modules }) => [`launched ${teaser.uuid}`, `progressed ${modules[0]!.uuid}`]);
  // The order between the tabs is not fixed, so both sides are sorted. A record that had arrived
  // twice would make the lists differ.
  assert.deepEqual(told(backend).sort(), expected.sort());
});

journey('what was learned offline is sent behind whoever goes on, and keeps nobody from the link that opened the app', async (journey) => {
  const { page, backend, signIn, open, look } = journey;
  const [article] = backend.state.content.articles;
  const uuid = article!.teaser.uuid;
  await signIn();
  await open(`/blog/${article!.teaser.id}`);
  await page.getByTestId('article-details-footnotes').waitFor();
  await loseConnection(page);
  await readOn(page, page.getByTestId('article-details-footnotes'));
  await scrollToEnd(page);
  // The reading must be on the device before the routes are lifted, because the next start is
  // meant to find it there unsent.
  await until(() => isStored(page, 'unsent-progress'));
  await page.unrouteAll();
  backend.control.faults = [refusing];

  await open(`/blog/${article!.teaser.id}`);
  await message(page, 'Some of your progress');
  await look('sync refused');
  await page.getByTestId('progress-sync-skip').click();
  await page.getByRole('dialog').waitFor();
  await look('sync skip');
  // Cancel in the skip dialog leaves the sync message in place, so trying again is still possible.
  await page.getByRole('dialog').getByText('Cancel').click();
  await page.getByTestId('progress-sync-try-again').click();
  await message(page, 'Some of your progress');
  // Going on leads to the article from the link, not to the dashboard, although nothing has been
  // delivered yet.
  await page.getByTestId('progress-sync-continue').click();
  await page.getByTestId('article-details-footnotes').waitFor();
  await goBack(page);
  await dashboard(page);
  assert.ok(await page.getByTestId('progress-sync').isHidden());
  await open();
  await dashboard(page);

  backend.control.faults = [];
  await open();
  await waitForRecords(backend, 1);
  assert.deepEqual(told(backend), [`viewed ${uuid}`]);
});

journey('what a shared device could not send goes before its user does, who goes in any case', async ({ page, backend, open, look }) => {
  const { teaser } = backend.state.content.lessons.find((lesson) => lesson.teaser.name === 'Finding the Right Red')!;
  // The link is opened without signing in first, because the box for a public device is part of
  // the sign-in form filled in below.
  await open(`/lessons/${teaser.id}?type=Course`);
  await page.getByLabel('Email or employee ID').fill('mia@example.com');
  await page.keyboard.press('Enter');
  await page.getByRole('checkbox', { name: "I'm using a public device" }).click();
  await page.getByLabel('Password', { exact: true }).fill('Sample-pass1');
  await page.keyboard.press('Enter');
  await page.getByTestId('lesson-path-launch').waitFor();
  backend.control.faults = [refusing];
  await page.getByTestId('lesson-path-launch').click();
  await nextCard(page).waitFor();
  await closeWebView(page);
  const isRefused = () => backend.control.requests.filter(({ path, status }) => path.startsWith('/lrs') && status === 503).length;
  // The pauses between two tries have grown longer than it takes to sign out.
  await until(() => isRefused() >= 8);
  await goBack(page);
  await page.getByTestId('more-tab').click();
  await page.getByRole('button', { name: 'Sign out' }).click();
  await page.getByRole('dialog').getByText('may be lost').waitFor();
  await look('sign out with unsent work');
  // Replacing the list ends the refusal by the store and puts the logout fault in its place. The
  // record can now be delivered, and the user gets out although the logout fails.
  backend.control.faults = [refusedLogout];
  await page.getByRole('dialog').getByRole('button', { name: 'Sign out' }).click();
  await page.getByLabel('Email or employee ID').waitFor();
  // Other records of the module may have arrived as well, so the launch alone is compared, and it
  // must be there once.
  assert.deepEqual(
    told(backend).filter((record) => record.startsWith('launched')),
    [`launched ${teaser.uuid}`],
  );
});

journey('a day has one visit, though its answer is lost and three tabs open', async ({ page, backend, signIn }) => {
  // A route on the context also covers tabs that are opened later; one on the page would miss
  // them.
  const context = page.context();
  // The store takes them, but the app never learns of it.
  await context.route(/lrs\/statements/, async (route) => {
    await route.fetch();
    await route.abort();
  });
  await signIn();
  const tabs = await Promise.all([context.newPage(), context.newPage()]);
  const isSent = tabs.map((tab) => tab.waitForEvent('requestfailed', (request) => /lrs\/statements/.test(request.url())));
  for (const tab of tabs) await tab.goto(backend.url);
  await Promise.all(isSent);
  // Counts everything in the store, visits included, which the other helpers leave out. Both new
  // tabs have sent by now, so repeated visits must end up as one entry.
  assert.equal(backend.state.people.statements.size, 1);
});

journey('a module repeats what was refused or met a login page, and passes once though the answer is lost', async (journey) => {
  const { page, backend } = journey;
  await openLesson(journey);
  await page.getByTestId('lesson-path-launch').click();
  await nextCard(page).waitFor();
  await waitForRecords(backend, 3);
  // One refusal is enough here: the module must report its work as saved although this record did
  // not get through.
  backend.control.faults = [{ ...refusing, times: 1 }];
  const module = page.frameLocator('iframe');
  await nextCard(page).click();
  await module.getByText(/saved/).waitFor();
  const before = stored(backend).length;
  await nextCard(page).click();
  // The second click brings the refused record along with its own. With 3 before, there must be 5.
  await waitForRecords(backend, before + 2);
  assert.equal(stored(backend).length, before + 2);

  // The first answer looks like a success but is a web page, and the record never reaches the
  // store. In the second case the store takes the record and the module sees a failure.
  const mishaps = [
    (route: Route) => route.fulfill({ body: '<html>Welcome to our network</html>' }),
    async (route: Route) => {
      await route.fetch();
      await route.abort();
    },
  ];
  await page.route(/lrs\/statements/, (route) => {
    // Records without a pass go through untouched. Each pass uses up one mishap, and the third
    // finds none left and is sent normally.
    const meet = route.request().postData()?.includes('passed') ? mishaps.shift() : undefined;
    return meet ? meet(route) : route.continue();
  });
  const done = await readModule(page);
  for (const left of [1, 0]) {
    await done.click();
    await module.getByText(/saved/).waitFor();
    assert.equal(mishaps.length, left);
  }
  await done.click();
  await seeModuleClosed(page);
  // The store was given the pass twice, by the second try and the third, and must hold it once.
  assert.equal(told(backend).filter((record) => record.startsWith('passed')).length, 1);
});

journey('a launched module records learning by itself, and no other page gets the token', async (journey) => {
  const { page, look } = journey;
  const { modules } = await openLesson(journey);
  const launch = async () => {
    await page.getByTestId('lesson-path-launch').click();
    await nextCard(page).waitFor();
  };
  // The frame of the response tells the module's own requests from those of the app around it.
  const isRecorded = page.waitForResponse((response) => /lrs\/statements/.test(response.url()) && response.frame() !== page.mainFrame());
  await launch();
  assert.equal((await isRecorded).status(), 200);
  await look('module');
  await closeWebView(page);

  // A second backend has another address, so its copy of the module page counts as a foreign
  // origin to the app.
  const foreign = await startBackend();
  // Looked up anew at each use, since closing and launching replaces the frame.
  const openModule = () => page.frames().find((frame) => frame !== page.mainFrame())!;
  try {
    await launch();
    await openModule().goto(`${foreign.url}/modules/${modules[0]}`);
    await nextCard(page).waitFor();
    const answers = await openModule().evaluate(async () => {
      const heard: unknown[] = [];
      window.addEventListener('message', ({ data }) => {
        const { type, payload } = data as { type: string; payload?: object };
        // A token is searched for anywhere in the payload, so it would be noticed under an
        // unexpected message type too.
        if (type === 'checkParent/provided' || JSON.stringify(payload).includes('accessToken')) heard.push(type);
      });
      for (const type of ['token/request', 'lrsConfig/request', 'checkParent/request']) window.parent.postMessage({ type }, '*');
      // An answer that must not come cannot be waited for, so the frame listens for one second.
      await new Promise((resolve) => setTimeout(resolve, 1000));
      return heard;
    });
    assert.deepEqual(answers, ['checkParent/provided']);
  } finally {
    await foreign.close();
  }
});
