import assert from 'node:assert/strict';
import { describe } from 'node:test';
import { setTimeout as sleep } from 'node:timers/promises';
import { getNullableType, isListType, isNonNullType, isObjectType } from 'graphql';
import type { Page } from 'playwright-core';
import type { Fault } from '../backend/control.ts';
import { schema } from '../backend/schema.ts';
import type { Backend } from '../backend/server.ts';
import { findConnection, finishModule, journey, loseConnection, until } from './harness.ts';
import { patience } from './patience.ts';

const email = (page: Page) => page.getByLabel('Email or employee ID');
const password = (page: Page) => page.getByLabel('Password', { exact: true });
const COURSE = 'Finding the Right Red';
const course = (page: Page) => page.getByText(COURSE).first();
const launch = (page: Page) => page.getByTestId('lesson-path-launch');

// What never answers may hold up the end of loading.
const reopen = (page: Page) => page.reload({ waitUntil: 'commit' });

/** A step of the road from a cold start to an open module */
type Step = {
  go: (page: Page) => Promise<unknown>;
  arrived: (page: Page) => ReturnType<Page['locator']>;
  /** Tells people that it went wrong. */
  trouble: string | RegExp;
  /** What people do about it */
  tryAgain: (page: Page) => Promise<unknown>;
};

const road = {
  start: {
    go: reopen,
    arrived: email,
    trouble: 'app-failure',
    tryAgain: (page) => page.getByTestId('app-failure-button').click(),
  },
  email: {
    go: async (page) => {
      await email(page).fill('mia@example.com');
      await email(page).press('Enter');
    },
    arrived: password,
    trouble: 'login-email-error',
    tryAgain: (page) => email(page).press('Enter'),
  },
  password: {
    go: async (page) => {
      await password(page).fill('Sample-pass1');
      await password(page).press('Enter');
    },
    arrived: course,
    trouble: 'login-password-password-error',
    tryAgain: (page) => password(page).press('Enter'),
  },
  restart: {
    go: reopen,
    arrived: course,
    // The page itself may be on the device, and its lessons not yet.
    trouble: /^home-(screen-load|courses)-failure$/,
    tryAgain: (page) =>
      page
        .getByTestId(/^home-(screen-load|courses)-failure-button$/)
        .first()
        .click({ timeout: patience(5000) }),
  },
  lesson: {
    go: (page) => course(page).click(),
    arrived: launch,
    trouble: 'error-text',
    tryAgain: async (page) => {
      await page.getByTestId('error-back-button').click({ timeout: patience(5000) });
      await page.waitForTimeout(patience(2000)); // Cards take a second press only after a while.
      await course(page).click();
    },
  },
  module: {
    go: (page) => launch(page).click(),
    arrived: (page) => page.frameLocator('iframe').getByRole('button', { name: 'Next' }),
    trouble: /^(web-view-failure|lesson-path-refusal)$/,
    tryAgain: async (page) => {
      const refresh = page.getByTestId('lesson-path-refusal-leave-button');
      if (!(await refresh.isVisible())) return page.getByTestId('web-view-failure-button').click();
      // The module lacked what an earlier fault had kept back.
      await refresh.click();
      await refresh.waitFor({ state: 'detached' });
      await launch(page).click({ timeout: patience(5000) });
    },
  },
} satisfies Record<string, Step>;

const toLesson: Step[] = [road.start, road.email, road.password, road.restart, road.lesson];
const toModule = [...toLesson, road.module];

async function takeStep(page: Page, { go, arrived }: Step) {
  await go(page);
  await arrived(page).waitFor();
}

/** The module is done, and the store knows it: of this user, and once, whatever went wrong on the way. */
async function finish(page: Page, { state, control }: Backend) {
  await finishModule(page);
  const learned = () =>
    [...state.people.statements.values()].flatMap(({ statement, userId }) => {
      const { verb, object } = statement as { verb: { id: string }; object: { definition?: object } };
      const name = verb.id.split('/').at(-1)!;
      // The module reports its own progress, too.
      return name === 'visited' || (name === 'progressed' && !object.definition) ? [] : `${userId} ${name}`;
    });
  const { id } = control.account('mia@example.com').user;
  const expected = ['launched', 'passed', 'progressed'].map((name) => `${id} ${name}`);
  await until(() => learned().length >= expected.length);
  // A launch that was cut off is made again, and tells again that the lesson stands at its beginning.
  const told = learned().filter((record, index, all) => !record.endsWith('progressed') || all.indexOf(record) === index);
  assert.deepEqual(told.sort(), expected);
}

const paths = ['/graphql', '/auth', '/translations', '/brand-theme-settings', '/feature-toggles', '/config', '/sites'];
const store = '/lrs';
const meet = (fault: object, matches: string[]) => ({
  begin: async (_: Page, { control }: Backend) => void (control.faults = matches.map((match) => ({ match, ...fault }) as Fault)),
  end: async (_: Page, { control }: Backend) => void (control.faults = []),
});

const faults = {
  'answers with server errors': { ...meet({ kind: 'status', status: 500 }, [...paths, store, '/modules']), steps: toModule },
  'answers with errors of GraphQL': { ...meet({ kind: 'graphqlError', code: 'INTERNAL_SERVER_ERROR' }, paths), steps: toModule },
  'refuses new tokens': {
    ...meet({ kind: 'status', status: 401 }, ['GetUserInfo', 'Login', 'HomePage', 'LessonDetails', store]),
    steps: toModule,
  },
  'drops connections': { ...meet({ kind: 'drop' }, [...paths, store]), steps: toModule },
  'cannot be reached': { begin: loseConnection, end: findConnection, steps: toLesson },
};

describe('the road to a finished module', { concurrency: 3 }, () => {
  for (const [name, { begin, end, steps }] of Object.entries(faults)) {
    journey(`a backend that ${name} at any step holds people up no longer than the fault lasts`, async ({ page, backend, open }) => {
      await open();
      for (const step of steps) {
        await begin(page, backend);
        await step.go(page);
        await Promise.any([step.arrived(page).waitFor(), page.getByTestId(step.trouble).waitFor()]);
        await end(page, backend);
        for (let tries = 0; tries < 20 && !(await step.arrived(page).isVisible()); tries++) {
          // Some troubles pass by themselves, also while somebody reaches for the button.
          if (await page.getByTestId(step.trouble).isVisible()) await step.tryAgain(page).catch(() => undefined);
          await page.waitForTimeout(250);
        }
        await step.arrived(page).waitFor();
      }
      if (steps === toLesson) await takeStep(page, road.module);
      await finish(page, backend);
    });
  }

  journey('a backend that never answers is given up', async ({ page, backend, open }) => {
    const { begin, end } = meet({ kind: 'delay', milliseconds: 600_000 }, paths);
    await page.clock.install();
    await open();
    for (const step of toLesson) {
      await begin(page, backend);
      await step.go(page);
      const outcome = step.arrived(page).or(page.getByTestId(step.trouble)).first();
      for (let seconds = 0; seconds < 90 && !(await outcome.isVisible()); seconds += 5) {
        await page.clock.fastForward(5000);
        await page.waitForTimeout(200);
      }
      assert.ok(await outcome.isVisible());
      await end(page, backend);
      if (!(await step.arrived(page).isVisible())) await step.tryAgain(page);
      await step.arrived(page).waitFor();
    }
  });

  journey('an app that is killed at any step opens again where people can go on', async ({ page, backend, open }) => {
    await open();
    await email(page).waitFor();
    let current = page;
    for (const [index, step] of toModule.entries()) {
      const isAsking = current.waitForRequest(/graphql|lrs/);
      await step.go(current);
      await isAsking;
      // Closed in the moment in which it loads anew, a page may never say that it is closed.
      await Promise.race([current.close(), sleep(5000)]);
      current = await page.context().newPage();
      await current.goto(backend.url);
      await email(current).or(course(current)).first().waitFor();
      if (await email(current).isVisible()) {
        for (const missed of toModule.slice(1, Math.min(index + 1, 3))) {
          // The killed app may still have stored its session, and the new one goes on with it.
          await Promise.any([takeStep(current, missed), course(current).waitFor()]);
        }
      }
      for (const missed of toModule.slice(4, index + 1)) await takeStep(current, missed);
    }
    await finish(current, backend);
  });

  journey('a page whose answer is empty says so, and loads with the next try', async ({ page, backend, signIn, open }) => {
    await signIn();
    const { products, articles, events, resources, lessons } = backend.state.content;
    const paths = Object.entries({ products, blog: articles, events, resources, lessons }).map(([path, [item]]) => ({
      path: `/${path}/${item!.teaser.id}`,
      name: item!.teaser.name!,
    }));
    const pages = ['ProductDetails', 'Article', 'Event', 'ResourceDetails', 'LessonDetails'];
    for (const { path, name } of paths) {
      backend.control.faults = pages.map((match) => ({ match, kind: 'status', status: 200, body: { data: null } }));
      await open(path);
      await page.getByTestId('error-text').waitFor();
      backend.control.faults = [];
      await page.getByTestId('error-button').click();
      await page.getByText(name).filter({ visible: true }).first().waitFor();
    }
  });

  journey('half-filled answers still lead to the end', async ({ page, backend, open }) => {
    const errors = [{ message: 'The rest is missing', extensions: { code: 'INTERNAL_SERVER_ERROR' } }];
    await page.route('**/graphql', async (route) => {
      const { operationName } = route.request().postDataJSON() as { operationName: string };
      const response = await route.fetch();
      const { data } = (await response.json()) as { data: unknown };
      await route.fulfill({ response, json: { data: leaveOut(data), ...(!allOrNothing.has(operationName) && { errors }) } });
    });
    await open();
    for (const step of toModule) await takeStep(page, step);
    await finish(page, backend);
  });
});

/** What the app takes only without errors */
const allOrNothing = new Set(['Login', 'LessonDetails', 'LrsConfig']);

const leftOut = /name$|image|preview|photo|icon|^brands?$|^location$|description|duration|highlights|badges|related|categories/i;

/** The answer without names, pictures, brands and more, as far as the schema lets a backend leave them out */
function leaveOut(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(leaveOut);
  if (typeof value !== 'object' || value === null) return value;
  const type = schema.getType((value as { __typename?: string }).__typename ?? '');
  const fields = isObjectType(type) ? type.getFields() : {};
  return Object.fromEntries(
    Object.entries(value).map(([name, content]) => {
      const kind = fields[name]?.type;
      if (!kind || !leftOut.test(name) || content === COURSE) return [name, leaveOut(content)];
      if (isListType(getNullableType(kind))) return [name, []];
      return [name, isNonNullType(kind) ? leaveOut(content) : null];
    }),
  );
}
