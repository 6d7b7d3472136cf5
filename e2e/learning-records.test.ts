import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { startBackend, type Backend } from '../backend/server.ts';
import { findConnection, type Journey, journey, loseConnection } from './harness.ts';

type Statement = { id: string; verb: { id: string }; object: { id: string } };

const dashboard = (page: Page) => page.getByTestId('more-tab').waitFor();
const message = (page: Page, text: string) => page.getByTestId('progress-sync-message').getByText(text).waitFor();
const nextCard = (page: Page) => page.frameLocator('iframe').getByRole('button', { name: 'Next' });

async function closeWebView(page: Page) {
  await page.getByTestId('web-view-close').click();
  await page.locator('iframe').waitFor({ state: 'detached' });
}

/** Opens a page inside the app as a link in some text could, through the navigation that every screen has at hand. */
async function openInApp(page: Page, params: object) {
  await page.evaluate((given) => {
    type Fiber = { memoizedProps?: { value?: { navigate?: (name: string, params: object) => void } }; child?: Fiber; sibling?: Fiber };
    const root = document.getElementById('root') as unknown as Record<string, Fiber>;
    const waiting = [root[Object.keys(root).find((key) => key.startsWith('__reactContainer'))!]];
    while (waiting.length > 0) {
      const fiber = waiting.pop();
      if (!fiber) continue;
      const value = fiber.memoizedProps?.value;
      if (value?.navigate) return value.navigate('Web view', given);
      waiting.push(fiber.sibling, fiber.child);
    }
    throw new Error('No screen is open');
  }, params);
}

/** Waits until the browser has stored learning about the uuid: unlike a phone, it takes a moment to write. */
async function isOnDevice(page: Page, uuid: string) {
  await page.waitForFunction(async (wanted) => {
    const answer = <Value>(request: IDBRequest<Value>) =>
      new Promise<Value>((resolve) => request.addEventListener('success', () => resolve(request.result)));
    const database = await answer(indexedDB.open('device'));
    const read = <Value>(table: string, key: string): Promise<Value> => answer(database.transaction(table).objectStore(table).get(key));
    const key = await read<CryptoKey>('secureKeys', 'mySharedPrefs');
    const sealed = await read<{ iv: BufferSource; data: BufferSource } | undefined>('secure', 'mySharedPrefs/graphql-client-only');
    database.close();
    return (
      sealed && new TextDecoder().decode(await crypto.subtle.decrypt({ name: 'AES-GCM', iv: sealed.iv }, key, sealed.data)).includes(wanted)
    );
  }, uuid);
}

/** What the store holds, without the daily visits */
const stored = ({ state }: Backend) =>
  [...state.people.statements.values()].map(({ statement }) => statement as Statement).filter(({ verb }) => !verb.id.endsWith('visited'));

/** Opens the page of a course that nobody has begun. */
async function openLesson({ backend, signIn, open }: Journey) {
  const { teaser, modules } = backend.state.content.lessons.find((lesson) => lesson.modules.length > 1 && !lesson.done)!;
  await signIn();
  await open(`/lessons/${teaser.id}?type=Course`);
  return { uuid: teaser.uuid, modules: modules.map(({ uuid }) => uuid) };
}

const refusing = { match: '/lrs/statements', kind: 'status', status: 503, body: { message: 'Busy' } } as const;

journey(
  'learning that could not be sent outlasts a restart and a refusing record store, and arrives once and in order',
  async (journey) => {
    const { page, backend, open, look } = journey;
    const { uuid, modules } = await openLesson(journey);
    backend.control.faults = [refusing];
    await page.getByTestId('lesson-path-launch').click();
    await nextCard(page).waitFor();
    await closeWebView(page);
    await isOnDevice(page, modules[0]!);

    await loseConnection(page);
    await open();
    await dashboard(page);
    assert.deepEqual(stored(backend), []);

    await findConnection(page);
    await message(page, 'Some of your progress');
    await look('sync refused');
    await page.getByTestId('progress-sync-skip').click();
    await page.getByRole('dialog').waitFor();
    await look('sync skip');
    await page.getByRole('dialog').getByText('Cancel').click();

    // The app ends while an answer is on its way: the store has the statement, the app can't know.
    backend.control.faults = [{ match: '/lrs/statements', kind: 'delay', milliseconds: 1000 }];
    const sent = page.waitForRequest(/lrs\/statements/);
    await page.getByTestId('progress-sync-try-again').click();
    await message(page, 'Syncing your progress');
    await look('sync');
    await sent;
    await open();
    await message(page, 'Syncing your progress');
    backend.control.faults = [];
    await dashboard(page);

    assert.deepEqual(
      stored(backend).map(({ verb, object }) => [verb.id.split('/').at(-1), object.id]),
      [
        ['launched', `http://${uuid}`],
        ['progressed', `http://${modules[0]}`],
      ],
    );
  },
);

journey('a launched module records learning by itself, and no other page gets the token', async (journey) => {
  const { page, look } = journey;
  const { modules } = await openLesson(journey);
  const launch = async () => {
    await page.getByTestId('lesson-path-launch').click();
    await nextCard(page).waitFor();
  };
  const isRecorded = page.waitForResponse((response) => /lrs\/statements/.test(response.url()) && response.frame() !== page.mainFrame());
  await launch();
  assert.equal((await isRecorded).status(), 200);
  await look('module');
  await closeWebView(page);

  const foreign = await startBackend();
  const foreignPage = `${foreign.url}/modules/${modules[0]}`;
  const openModule = () => page.frames().find((frame) => frame !== page.mainFrame())!;
  const ways = {
    'from a link': () => openInApp(page, { url: foreignPage }),
    'from a launched module': async () => {
      await launch();
      await openModule().goto(foreignPage);
    },
  };
  try {
    for (const [way, openForeignPage] of Object.entries(ways)) {
      await openForeignPage();
      await nextCard(page).waitFor();
      const answers = await openModule().evaluate(async () => {
        const heard: unknown[] = [];
        window.addEventListener('message', ({ data }) => heard.push((data as { type: string }).type));
        for (const type of ['token/request', 'lrsConfig/request', 'checkParent/request']) window.parent.postMessage({ type }, '*');
        await new Promise((resolve) => setTimeout(resolve, 1000));
        return heard;
      });
      assert.deepEqual(answers, ['checkParent/provided'], way);
      await closeWebView(page);
    }
  } finally {
    await foreign.close();
  }
});
