import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { startBackend, type Backend } from '../backend/server.ts';
import { journey } from './harness.ts';

type Statement = { id: string; verb: { id: string }; object: { id: string } };
type Call = [operation: string, ...args: unknown[]];

async function signIn(page: Page) {
  const email = page.getByLabel('Email or employee ID');
  await email.fill('mia@example.com');
  await email.press('Enter');
  const password = page.getByLabel('Password', { exact: true });
  await password.fill('Sample-pass1');
  await password.press('Enter');
  await dashboard(page);
}

const dashboard = (page: Page) => page.getByTestId('more-tab').waitFor();
const message = (page: Page, text: string) => page.getByTestId('progress-sync-message').getByText(text).waitFor();

/** Calls what every screen has at hand: the tracker, or the navigation. Waits until it offers what is asked for. */
async function callInApp(page: Page, has: Record<string, unknown>, calls: Call[]) {
  await page.waitForFunction(
    ([wanted, work]) => {
      type Fiber = { memoizedProps?: { value?: Record<string, unknown> }; child?: Fiber; sibling?: Fiber };
      const root = document.getElementById('root') as unknown as Record<string, Fiber>;
      const waiting = [root[Object.keys(root).find((key) => key.startsWith('__reactContainer'))!]];
      while (waiting.length > 0) {
        const fiber = waiting.pop();
        if (!fiber) continue;
        const value = fiber.memoizedProps?.value;
        if (
          value &&
          work.every(([name]) => typeof value[name] === 'function') &&
          Object.entries(wanted).every(([name, is]) => value[name] === is)
        ) {
          for (const [name, ...args] of work) void (value[name] as (...args: unknown[]) => unknown)(...args);
          return true;
        }
        waiting.push(fiber.sibling, fiber.child);
      }
      return false;
    },
    [has, calls] as const,
  );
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
    return sealed && new TextDecoder().decode(await crypto.subtle.decrypt({ name: 'AES-GCM', iv: sealed.iv }, key, sealed.data)).includes(wanted);
  }, uuid);
}

/** Cuts the app off from its backend, while the browser can still load the app. */
async function loseConnection(page: Page) {
  const ofBackend = /graphql|generate_204|\/auth\/|translations|brand-theme-settings|feature-toggles|mobile-versions|config\/providers|lrs/;
  await page.route(ofBackend, (route) => route.abort());
  await page.evaluate(() => window.dispatchEvent(new Event('offline')));
}

async function findConnection(page: Page) {
  await page.unrouteAll();
  await page.evaluate(() => window.dispatchEvent(new Event('online')));
}

/** What the store holds, without the daily visits */
const stored = ({ state }: Backend) =>
  [...state.people.statements.values()].map(({ statement }) => statement as Statement).filter(({ verb }) => !verb.id.endsWith('visited'));

function lessonOf({ state }: Backend) {
  const lesson = state.content.lessons.find(({ modules, done }) => modules.length > 1 && !done)!;
  return { uuid: lesson.teaser.uuid, modules: lesson.modules.map(({ uuid }) => uuid) };
}

journey(
  'what was learned offline outlasts a restart and a refusing record store, and arrives once and in order',
  async ({ page, backend, open, look }) => {
    await open();
    await signIn(page);
    const { uuid, modules } = lessonOf(backend);

    await loseConnection(page);
    await callInApp(page, { isInitialized: true, isOnlineTracker: false }, [
      ['launchLesson', 'course', uuid, '12', 'multi'],
      ['trackProgress', 'course', modules[0], 0, '12', 'multi'],
      ['trackView', 'article', modules[1]],
    ]);
    await isOnDevice(page, modules[1]!);
    await open();
    await dashboard(page);
    assert.deepEqual(stored(backend), []);

    backend.control.faults = [{ match: '/lrs/statements', kind: 'status', status: 503, body: { message: 'Busy' } }];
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
        ['viewed', `http://${modules[1]}`],
      ],
    );
  },
);

journey('a launched module records learning by itself, and no other page gets the token', async ({ page, backend, open, look }) => {
  await open();
  await signIn(page);
  const { modules } = lessonOf(backend);
  const lessonConfig = {
    endpoint: `${backend.url}/lrs`,
    actor: JSON.stringify({ mbox_sha1sum: 'a'.repeat(40) }),
    language: 'en',
  };
  const url = `${backend.url}/modules/${modules[0]}`;
  await callInApp(page, {}, [['navigate', 'Web view', { url, lessonConfig, unlockOrientations: true }]]);
  const content = page.frameLocator('iframe');
  const isRecorded = page.waitForResponse(/lrs\/statements/);
  await content.getByRole('button', { name: 'Next' }).waitFor();
  assert.equal((await isRecorded).status(), 200);
  await look('module');
  await page.getByTestId('web-view-close').click();
  await dashboard(page);

  const foreign = await startBackend();
  try {
    const foreignPage = `${foreign.url}/modules/${modules[0]}`;
    // Opened from a link, and reached from a module that the app launched
    for (const params of [{ url: foreignPage }, { url, lessonConfig }]) {
      await callInApp(page, {}, [['navigate', 'Web view', params]]);
      await content.getByRole('button', { name: 'Next' }).waitFor();
      const frame = page.frames().find((one) => one !== page.mainFrame())!;
      if (params.url === url) await frame.goto(foreignPage);
      const answers = await frame.evaluate(async () => {
        const heard: unknown[] = [];
        window.addEventListener('message', ({ data }) => heard.push((data as { type: string }).type));
        for (const type of ['token/request', 'lrsConfig/request', 'checkParent/request']) window.parent.postMessage({ type }, '*');
        await new Promise((resolve) => setTimeout(resolve, 1000));
        return heard;
      });
      assert.deepEqual(answers, ['checkParent/provided']);
      await page.getByTestId('web-view-close').click();
      await dashboard(page);
    }
  } finally {
    await foreign.close();
  }
});
