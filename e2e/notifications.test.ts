import assert from 'node:assert/strict';
import { swipe } from './hands.ts';
import { finishModule, goBack, journey, type Journey, routeOf, seeRoute, until } from './harness.ts';
import { patience } from './patience.ts';

const june = 'june@example.com';

const toast = ({ page }: Journey, text: string) => page.getByTestId('notification').filter({ hasText: text });

const subscriptions = ({ backend }: Journey) => backend.control.operations('LessonCreated');

/** Waits until the app has asked so many times for news of lessons. */
async function seeListening(journey: Journey, times: number) {
  await until(() => subscriptions(journey).length >= times);
  // By the answer to a later request the backend has taken this one up.
  await journey.page.evaluate(() => fetch('/'));
}

function tellOfLesson({ backend }: Journey, place: number): string {
  const { id, name } = backend.state.content.lessons.filter(({ units }) => units.length === 0)[place]!.teaser;
  backend.control.tell(june, { type: 'CourseCreated', id });
  return name!;
}

journey('a new lesson is told, marks the menu, and opens by a press', async (journey) => {
  const { page, signIn, look } = journey;
  await signIn(june);
  await seeListening(journey, 1);
  const dot = page.getByTestId('indicator-more-tab');
  assert.equal(await dot.count(), 0);

  const lesson = tellOfLesson(journey, 0);
  await toast(journey, lesson).waitFor();
  await dot.waitFor();
  await look('notification');
  await toast(journey, lesson).click();
  await seeRoute(page, 'Lesson details');

  // The next one lies over the page that the first has opened.
  const next = toast(journey, tellOfLesson(journey, 1));
  await next.getByRole('button', { name: 'Close' }).click();
  await next.waitFor({ state: 'detached' });
});

journey('each message is told once, also after a renewed token and a dropped connection', async (journey) => {
  const { page, backend, signIn } = journey;
  await signIn(june);
  await seeListening(journey, 1);

  // The count that follows a message is refused, and with the new token the app listens anew.
  backend.control.faults = [{ match: 'UnreadNotificationsCount', kind: 'status', status: 401, times: 1 }];
  const before = subscriptions(journey).length;
  await toast(journey, tellOfLesson(journey, 0)).waitFor();
  await seeListening(journey, before + 1);
  const [old, renewed] = subscriptions(journey)
    .slice(-2)
    .map(({ variables }) => JSON.stringify(variables));
  assert.notEqual(old, renewed);

  const tellTwo = async (place: number) => {
    const [first, second] = [tellOfLesson(journey, place), tellOfLesson(journey, place + 1)];
    await toast(journey, second).waitFor();
    assert.equal(await toast(journey, first).count(), 1);
  };
  await tellTwo(1);

  const beforeDrop = subscriptions(journey).length;
  backend.control.dropConnections();
  await seeListening(journey, beforeDrop + 1);
  await tellTwo(3);
  assert.equal(await routeOf(page), 'Home screen');
});

journey('the toast of a badge waits until the module is done, whose buttons it would cover', async (journey) => {
  const { page, backend, signIn, open } = journey;
  await signIn(june);
  const { teaser } = backend.state.content.lessons.find(({ modules, done }) => modules.length > 1 && !done)!;
  backend.control.requests = [];
  await open(`/lessons/${teaser.id}?type=Course`);
  await page.getByTestId('lesson-path-launch').click();
  await page.frameLocator('iframe').getByRole('button', { name: 'Next', exact: true }).waitFor();
  await seeListening(journey, 1);
  const counts = () => backend.control.operations('UnreadNotificationsCount').length;
  const before = counts();
  backend.control.tell(june, { type: 'BadgeAssigned', id: '9601' });
  // Each toast has the app count anew.
  await until(() => counts() > before);
  assert.equal(await toast(journey, 'New badge').count(), 0);
  await finishModule(page);
  await toast(journey, 'New badge').waitFor();
});

journey('a toast is swiped away without being opened', async (journey) => {
  const { page, signIn } = journey;
  await signIn(june);
  await seeListening(journey, 1);
  const told = toast(journey, tellOfLesson(journey, 0));
  await (await told.elementHandle())!.waitForElementState('stable');
  await swipe(told, 150);
  await told.waitFor({ state: 'detached', timeout: patience(2000) });
  assert.equal(await routeOf(page), 'Home screen');
});

journey('unread notifications show right after sign-in, and a new rank leads to the profile in the menu', async (journey) => {
  const { page, backend, signIn } = journey;
  await signIn('mia@example.com');
  await page.getByTestId('indicator-more-tab').waitFor();
  await seeListening(journey, 1);
  backend.control.tell('mia@example.com', { type: 'RankAchieved', id: '4271' });
  await toast(journey, 'New rank').click();
  await seeRoute(page, 'Profile');
  await goBack(page);
  await seeRoute(page, 'More overlay');

  backend.control.tell('mia@example.com', { type: 'BadgeAssigned', id: '9601' });
  await toast(journey, 'New badge').click();
  await seeRoute(page, 'My badges');

  backend.control.tell('mia@example.com', { type: 'PostLiked', id: '6', author: june });
  await toast(journey, 'liked your post').click();
  await seeRoute(page, 'Profile');
});
