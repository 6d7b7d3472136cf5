import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { findConnection, journey, journeyForAll, type Journey, loseConnection, meet, until } from './harness.ts';

const list = 'lesson-path-comments';

async function openLesson(page: Page) {
  await page.getByTestId('home-courses-for-you-lessons-item-0').click();
  await page.getByTestId(`${list}-leave-comment`).scrollIntoViewIfNeeded();
}

const field = (page: Page) => page.getByTestId('comment-input');
const postButton = (page: Page) => page.getByTestId('post-button');
const see = (page: Page, text: string) => page.getByTestId(list).getByText(text, { exact: true }).waitFor();
const written = ({ backend }: Journey, text: string) => backend.state.people.comments.filter(({ body }) => body === text);

/** The lesson's card on the home page and the headers of its two open pages tell the same. */
const seeCount = (page: Page, count: number) =>
  page.waitForFunction((expected) => {
    const counters = ['home-courses-for-you-lessons-item-0-description-comments', 'lesson-details-top'];
    const texts = counters.flatMap((id) =>
      [...document.querySelectorAll(`[data-testid="${id}-replies-count"]`)].map((one) => one.textContent.trim()),
    );
    return texts.join() === `${expected || ''},${expected || ''},${expected || ''}`;
  }, count);

journey('two people talk under a lesson, and all counts follow', async (journey) => {
  const { page, backend, signIn, look } = journey;
  const question = 'Who tried this on a Saturday?';
  await signIn();
  await openLesson(page);
  await page.getByTestId(`${list}-leave-comment`).click();
  await field(page).fill(question);
  await postButton(page).click();
  await see(page, question);
  await page.getByRole('alert').getByText(`Comment: ${question}`).waitFor();

  const { entityId } = written(journey, question)[0]!;
  const countThreads = () => backend.state.people.comments.filter((one) => one.entityId === entityId && !one.top).length;
  const june = await meet(journey, 'june@example.com');
  await june.goto(`${backend.url}/lessons/lesson-${entityId}`);
  await june.getByTestId(`${list}-item-0-reply`).click();
  await june.getByTestId('comment-mention').getByText('@Mia Hartley').waitFor();
  await field(june).fill('I did!');
  await field(june).press('Enter');
  await see(june, '@Mia Hartley I did!');
  await june.context().close();

  await page.getByTestId('notification').click();
  await see(page, '@Mia Hartley I did!');
  await look('comment notification');

  // The notification has opened a page of its own.
  const own = (part: string) => page.getByTestId(`${list}-item-0-${part}`).last();
  await own('more').click();
  await page.getByTestId(`${list}-item-0-more-edit`).click();
  await page.waitForFunction((text) => (document.activeElement as HTMLTextAreaElement).value === text, question);
  await field(page).fill('Who tried this on a Sunday?');
  await postButton(page).click();
  await own('time').getByText('(edited)').waitFor();
  await seeCount(page, countThreads());

  await own('more').click();
  await page.getByTestId(`${list}-item-0-more-delete`).click();
  await page.getByTestId(`${list}-item-0-delete-leave-button`).click();
  await page.waitForFunction(() => !document.body.textContent.includes('Who tried this on a Sunday?'));
  assert.equal(written(journey, 'I did!').length, 0);
  await seeCount(page, countThreads());
});

journeyForAll('what is typed is never lost, and arrives once and as it was typed', async (journey) => {
  const { page, backend, signIn, look } = journey;
  const text = `${'Long text. '.repeat(60)}\n\nשלום 👩🏽‍🎨 <b>not bold</b>`;
  await signIn();
  await openLesson(page);
  const leaveComment = page.getByTestId(`${list}-leave-comment`);
  await leaveComment.click();
  // Neither the edge around the field nor a button that takes no press yet is a place beside it.
  await page.getByTestId('comment-composer').click({ position: { x: 4, y: 4 } });
  await page.getByTestId('comment-composer').click({ position: { x: 372, y: 34 } });
  await page.keyboard.type('Hm');
  assert.equal(await field(page).inputValue(), 'Hm');
  await field(page).fill('👍🏽👍🏽');
  assert.equal(await postButton(page).isDisabled(), true);
  await field(page).press('Enter');
  await page.getByText('3 characters minimum').waitFor();

  await field(page).fill(text);
  const { height, below } = await field(page).evaluate(({ clientHeight, scrollHeight, scrollTop }) => ({
    height: clientHeight,
    below: scrollHeight - scrollTop - clientHeight,
  }));
  assert.ok(height > 100 && below < 10, 'the field has grown, and shows the line that is written');
  backend.control.faults = [{ match: 'CreateComment', kind: 'status', status: 200, body: { data: { createComment: null } }, times: 1 }];
  await postButton(page).click();
  await page.getByTestId('comment-failure').waitFor();
  await look('comment refused');

  await loseConnection(page);
  await postButton(page).click();
  await page.getByTestId('comment-failure').waitFor();
  await findConnection(page);

  // The composer covers the end of the page, which can still be scrolled up.
  await page.getByTestId(`${list}-item-0-body`).scrollIntoViewIfNeeded();
  // Another comment is answered meanwhile, and left by a press beside the field.
  await page.getByTestId(`${list}-item-0-reply`).click();
  await field(page).fill('An answer');
  backend.control.faults = [{ match: 'CreateComment', kind: 'status', status: 500, times: 1 }];
  await postButton(page).click();
  await page.getByTestId('comment-failure').waitFor();
  await page.getByTestId(`${list}-item-0-body`).click();
  await field(page).waitFor({ state: 'detached' });
  await page.getByTestId(`${list}-item-0-reply`).click();
  // Nobody sees it while an answer is written.
  await leaveComment.click();
  assert.equal(await field(page).inputValue(), 'An answer');

  // A phone may end the app at any time.
  await journey.open();
  await openLesson(page);
  await leaveComment.dblclick();
  await until(async () => (await field(page).inputValue()) === text);
  backend.control.faults = [{ match: 'CreateComment', kind: 'delay', milliseconds: 500 }];
  await postButton(page).dblclick();
  await field(page).waitFor({ state: 'detached' });
  await until(() => leaveComment.evaluate((button) => button === document.activeElement));
  assert.equal(written(journey, text).length, 1);
  await look('long comment');
});

journey('a comment is seen though its list fails to load again, and nobody writes it twice', async (journey) => {
  const { page, backend, signIn, look } = journey;
  const write = async (text: string) => {
    await page.getByTestId(`${list}-leave-comment`).click();
    await field(page).fill(text);
    await postButton(page).click();
    await page.getByTestId(`${list}-item-0-body`).getByText(text, { exact: true }).waitFor();
  };
  await signIn();
  await openLesson(page);
  backend.control.faults = [{ match: 'PageComments', kind: 'status', status: 500 }];
  await write('Seen at once');
  await page.getByTestId(`${list}-item-0-author`).getByText('Mia Hartley').waitFor();
  await page.getByTestId(`${list}-loading-spinner`).waitFor({ state: 'detached' });
  await look('comment without its list');
  assert.equal(await page.getByTestId(`${list}-failure`).count(), 0);

  backend.control.faults = [];
  await write('With its list');
  await page.getByTestId(`${list}-loading-spinner`).waitFor({ state: 'detached' });
  const shown = await page.getByTestId(new RegExp(`^${list}-item-\\d+-body$`)).allTextContents();
  assert.deepEqual(shown.slice(0, 2), ['With its list', 'Seen at once']);
  assert.equal(new Set(shown).size, shown.length);
  assert.equal(written(journey, 'Seen at once').length, 1);
});
