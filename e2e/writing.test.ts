import assert from 'node:assert/strict';
import { describe } from 'node:test';
import type { Locator, Page, Request, Route } from 'playwright-core';
import type { Fault } from '../backend/control.ts';
import { learnerOf } from '../backend/content/progress.ts';
import { goBack, journey, type Journey, tablet, until } from './harness.ts';

const list = 'lesson-path-comments';
const TEXT = 'Who tried this on a Saturday?';
const CHANGED = `${TEXT} Me!`;

/** Something that people change at the backend */
type Action = {
  operation: string;
  /** Fills in what the action sends. */
  prepare?: (page: Page) => Promise<unknown>;
  act: (page: Page) => Promise<unknown>;
  /** How often the backend has it */
  count: (journey: Journey) => number;
  /** Stands on the page while the action has not worked, with what was typed; without one, a message says so. */
  trouble?: (page: Page) => Locator;
  /** Stands on the page once it has. */
  done: (page: Page) => Locator;
  /** The page finds out by itself what became of an action whose answer was lost. */
  findsOut?: true;
};
/** Actions that people do one after the other, on one page */
type Visit = { open: (journey: Journey) => Promise<unknown>; actions: Action[]; device?: typeof tablet };

const mia = ({ backend }: Journey) => backend.control.account('mia@example.com').user;
const lessonOf = ({ backend }: Journey) =>
  backend.state.content.lessons.find(({ teaser }) => teaser.name === 'Finding the Right Red')!.teaser;
const commentsWith = ({ backend }: Journey, text: string) => backend.state.people.comments.filter(({ body }) => body === text).length;
const like = (isSet: boolean) => (page: Page) =>
  page.locator(`[data-testid^=lesson-details-top][data-testid$=like-button][aria-checked=${isSet}]`);
const shown = (text: string) => (page: Page) => page.getByTestId(list).getByText(text, { exact: true });
const kept = (text: string) => (page: Page) =>
  page
    .getByTestId('comment-composer')
    .filter({ has: page.getByTestId('comment-failure') })
    .filter({ has: page.getByText(text) });

const eventOf = ({ backend }: Journey) =>
  backend.state.content.events.find(({ teaser }) => teaser.name === 'Gift Wrapping Workshop')!.teaser;
const isRegistered = (journey: Journey) => learnerOf(journey.backend.state.content, mia(journey).id).events.has(eventOf(journey).id);
const eventButton = (name: 'register' | 'exclude') => (page: Page) => page.getByTestId(`event-details-card-${name}-button`);
const pressEventButton = (name: 'register' | 'exclude') => async (page: Page) => {
  // Sooner, it would count as the second half of a double tap.
  await page.waitForTimeout(700);
  await eventButton(name)(page).click();
};

/** Opens the notifications, of which there is one. */
async function openNotification(journey: Journey) {
  const { page, backend } = journey;
  backend.state.people.notifications = backend.state.people.notifications
    .filter(({ userId, notification }) => userId === mia(journey).id && notification.type === 'CourseCreated')
    .slice(0, 1);
  await page.getByTestId('more-tab').click();
  await page.getByText('Notifications', { exact: true }).click();
}

const visits: Record<string, Visit> = {
  'a like and a comment': {
    open: (journey) => journey.open(`/lessons/lesson-${lessonOf(journey).id}`),
    actions: [
      {
        operation: 'UpdateFlag',
        act: (page) => like(false)(page).click(),
        count: (journey) => Number(journey.backend.state.people.flags.status('Like', lessonOf(journey).uuid!, mia(journey).id).flagged),
        trouble: like(false),
        done: like(true),
        findsOut: true,
      },
      {
        operation: 'CreateComment',
        prepare: async (page) => {
          await page.getByTestId(`${list}-leave-comment`).click();
          await page.getByTestId('comment-input').fill(TEXT);
        },
        act: (page) => page.getByTestId('post-button').click(),
        count: (journey) => commentsWith(journey, TEXT),
        trouble: kept(TEXT),
        done: shown(TEXT),
      },
      {
        operation: 'EditComment',
        prepare: async (page) => {
          await page.getByTestId(`${list}-item-0-more`).click();
          await page.getByTestId(`${list}-item-0-more-edit`).click();
          await page.getByTestId('comment-input').fill(CHANGED);
        },
        act: (page) => page.getByTestId('post-button').click(),
        count: (journey) => commentsWith(journey, CHANGED),
        trouble: kept(CHANGED),
        done: shown(CHANGED),
      },
      {
        operation: 'DeleteComment',
        prepare: async (page) => {
          await page.getByTestId(`${list}-item-0-more`).click();
          await page.getByTestId(`${list}-item-0-more-delete`).click();
        },
        act: (page) => page.getByTestId(`${list}-item-0-delete-leave-button`).click(),
        count: (journey) => 1 - commentsWith(journey, CHANGED),
        done: (page) => page.getByTestId(list).filter({ hasNot: page.getByText(CHANGED, { exact: true }) }),
        findsOut: true,
      },
    ],
  },
  'a registration and its end': {
    open: (journey) => journey.open(`/events/${eventOf(journey).id}`),
    actions: [
      {
        operation: 'subscribeEvent',
        act: pressEventButton('register'),
        count: (journey) => Number(isRegistered(journey)),
        done: eventButton('exclude'),
        findsOut: true,
      },
      {
        operation: 'subscribeEvent',
        // Whoever is registered is asked where the gift goes.
        prepare: async (page) => {
          const question = page.getByRole('dialog').filter({ hasText: 'A gift for you' });
          await question.getByRole('button', { name: 'Close' }).click();
          await question.waitFor({ state: 'detached' });
        },
        act: pressEventButton('exclude'),
        count: (journey) => Number(!isRegistered(journey)),
        done: eventButton('register'),
        findsOut: true,
      },
    ],
  },
  'a deleted notification': {
    open: openNotification,
    actions: [
      {
        operation: 'DeleteNotificationById',
        act: (page) => page.getByTestId('notification-0-close').click(),
        count: ({ backend }) => 1 - backend.state.people.notifications.length,
        done: (page) => page.getByText('There are no notifications yet'),
      },
    ],
    device: tablet,
  },
  'cleared notifications': {
    open: openNotification,
    actions: [
      {
        operation: 'DeleteAllNotifications',
        act: (page) => page.getByTestId('notification-center-clear-all').first().click(),
        count: ({ backend }) => 1 - backend.state.people.notifications.length,
        done: (page) => page.getByText('There are no notifications yet'),
        findsOut: true,
      },
    ],
  },
  'a changed profile': {
    open: async ({ page }) => {
      await page.getByTestId('more-tab').click();
      await page.getByText('Settings', { exact: true }).click();
    },
    actions: [
      {
        operation: 'UpdateCurrentUser',
        prepare: async (page) => {
          await page.getByTestId('settings-edit').click();
          await page.getByTestId('settings-personal-data-firstName-input').fill('Amelia');
        },
        act: (page) => page.getByTestId('settings-personal-data-save').click(),
        count: (journey) => Number(mia(journey).firstName === 'Amelia'),
        trouble: (page) => page.getByTestId('settings-personal-data-error'),
        done: (page) => page.getByTestId('settings-edit'),
      },
      {
        operation: 'UpdateUserPassword',
        prepare: async (page) => {
          await page.getByTestId('settings-hero-tabs-personalData').last().click();
          await page.getByTestId('settings-edit').click();
          const values = { oldPassword: 'Sample-pass1', newPassword: 'Lovely-day7', repeatPassword: 'Lovely-day7' };
          for (const [name, value] of Object.entries(values)) await page.getByTestId(`settings-password-${name}-input`).fill(value);
        },
        act: (page) => page.getByTestId('settings-password-save').click(),
        count: ({ backend }) => Number(backend.control.account('mia@example.com').password === 'Lovely-day7'),
        trouble: (page) => page.getByText(/went wrong|INTERNAL_SERVER_ERROR/),
        done: (page) => page.getByTestId('settings-edit'),
      },
    ],
  },
};

const faults: Record<string, { kind?: string; status?: number; code?: string; body?: unknown }> = {
  'a server error': { kind: 'status', status: 500 },
  'an error of GraphQL': { kind: 'graphqlError', code: 'INTERNAL_SERVER_ERROR' },
  'a page of a network that wants a login': { kind: 'status', status: 200, body: '<html></html>' },
  'an empty answer': { kind: 'status', status: 200, body: { data: {} } },
  'a lost connection': {},
};

describe('what people do is done once, or they are told', { concurrency: 4 }, () => {
  for (const [name, { open, actions, device }] of Object.entries(visits)) {
    journey(
      `${name}, whatever goes wrong`,
      async (journey) => {
        const { page, signIn } = journey;
        const messages: string[] = [];
        page.on('dialog', (dialog) => {
          messages.push(dialog.message());
          void dialog.accept();
        });
        await signIn();
        await open(journey);
        for (const action of actions) await tryEverything(journey, action, messages);
      },
      device,
    );
  }
});

async function tryEverything(journey: Journey, { operation, prepare, act, count, trouble, done, findsOut }: Action, messages: string[]) {
  const { page, backend } = journey;
  const seeTrouble = async (fault: string) => {
    if (trouble) return trouble(page).first().waitFor();
    await until(() => messages.length > 0);
    assert.match(messages.splice(0).join(), /went wrong/, fault);
  };
  const isMeant = (request: Request) => request.postData()?.includes(`"${operation}"`) ?? false;
  let meet = (route: Route): Promise<unknown> => route.continue();
  await page.route('**/graphql', (route) => (isMeant(route.request()) ? meet(route) : route.continue()));

  await prepare?.(page);
  for (const [fault, what] of Object.entries(faults)) {
    backend.control.faults = what.kind ? [{ match: operation, ...what } as Fault] : [];
    if (!what.kind) meet = (route) => route.abort();
    const isAnswered = what.kind ? page.waitForEvent('requestfinished', isMeant) : page.waitForEvent('requestfailed', isMeant);
    await act(page);
    await isAnswered;
    await seeTrouble(fault);
    assert.equal(await done(page).count(), 0, fault);
  }
  assert.equal(count(journey), 0);

  // The token has expired, and then the backend does it, but the app never learns of it.
  backend.control.faults = [{ match: operation, kind: 'status', status: 401, times: 1 }];
  meet = async (route) => {
    const response = await route.fetch();
    if (response.status() === 401) return route.fulfill({ response });
    meet = (next) => next.continue();
    return route.abort();
  };
  await act(page);
  if (!findsOut) {
    await seeTrouble('a lost answer');
    await act(page);
  }
  await done(page).waitFor();
  assert.equal(count(journey), 1);
  await page.unrouteAll();
  messages.length = 0;
}

async function signInAgain({ page }: Journey, email: string) {
  await page.getByLabel('Email or employee ID').fill(email);
  await page.keyboard.press('Enter');
  await page.getByLabel('Password', { exact: true }).fill('Sample-pass1');
  await page.keyboard.press('Enter');
}

async function changeUser(journey: Journey, email: string) {
  const { page } = journey;
  await page.getByTestId('more-tab').click();
  await page.getByRole('button', { name: 'Sign out' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Sign out' }).click();
  await signInAgain(journey, email);
  await page.getByTestId('home-tab').waitFor();
}

journey('what one person left half done waits for that person, and not for the next one on the device', async (journey) => {
  const { page, backend, signIn } = journey;
  const openComment = async () => {
    await page.getByTestId(`${list}-leave-comment`).click();
    return page.getByTestId('comment-input');
  };
  const writeComment = async () => {
    await page.getByTestId('home-courses-for-you-lessons-item-0').click();
    return openComment();
  };
  await signIn();
  await (await writeComment()).fill(TEXT);
  backend.state.people.sessions.closeAll(mia(journey).id);
  await page.getByTestId('post-button').click();
  await page.getByText('You were signed out. Please log in again.').waitFor();
  await signInAgain(journey, 'mia@example.com');
  assert.equal(await (await openComment()).inputValue(), TEXT);

  // The refusal of the old token comes when somebody else has a new one.
  backend.control.faults = [
    { match: 'CreateComment', kind: 'delay', milliseconds: 8000 },
    { match: 'CreateComment', kind: 'status', status: 401 },
  ];
  const isRefused = page.waitForEvent('requestfinished', (request) => request.postData()?.includes('"CreateComment"') ?? false);
  await page.getByTestId('post-button').click();
  await goBack(page);
  await changeUser(journey, 'june@example.com');
  await isRefused;
  backend.control.faults = [];
  assert.equal(await (await writeComment()).inputValue(), '');
  assert.equal(commentsWith(journey, TEXT), 0);
  await goBack(page);
  await changeUser(journey, 'mia@example.com');
  assert.equal(await (await writeComment()).inputValue(), TEXT);
});
