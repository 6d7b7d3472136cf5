import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import type { Backend } from '../backend/server.ts';
import { scroll } from './hands.ts';
import { goBack, journey, phone, readOn, until } from './harness.ts';

const eventNamed = ({ state }: Backend, name: string) => state.content.events.find(({ teaser }) => teaser.name === name)!;
const pageOf = (page: Page, name: string) => page.getByTestId('event-details-title').getByText(name).waitFor();
/** Sooner, each press would count as the second half of a double tap on what was there before. */
const leaveDialog = async (page: Page) => {
  await page.waitForTimeout(700);
  await page.keyboard.press('Escape');
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await page.waitForTimeout(700);
};
const action = (page: Page, name: 'register' | 'exclude' | 'join-link') => page.getByTestId(`event-details-card-${name}-button`);

journey('who registers is reminded of the date and asked where the gift goes', async ({ page, backend, signIn, open, look }) => {
  const { teaser } = eventNamed(backend, 'Candles After Dark');
  await signIn();
  await open(`/events/${teaser.id}`);
  await pageOf(page, teaser.name);
  await action(page, 'register').click();
  const reminder = page.getByRole('dialog').filter({ hasText: 'Save the date' });
  await reminder.getByRole('link', { name: 'Add to calendar' }).waitFor();
  await look('event registered');
  await reminder.getByRole('button', { name: 'Got it' }).click();
  await page.getByRole('dialog').filter({ hasText: 'A gift for you' }).waitFor();
  await leaveDialog(page);

  await action(page, 'exclude').click();
  await action(page, 'register').waitFor();
  assert.deepEqual(
    backend.control.operations('subscribeEvent').map(({ variables }) => variables?.subscribe),
    [true, false],
  );
});

journey('a registration that the backend refuses is no registration', async ({ page, backend, signIn, open }) => {
  const { teaser } = eventNamed(backend, 'Skin Clinic: Four Questions');
  await signIn();
  await open(`/events/${teaser.id}`);
  await action(page, 'register').waitFor();
  // The last seat goes while the page is open.
  backend.control.changeContent(teaser.id, { registrationAvailable: false });
  await action(page, 'register').click();
  await page.getByText('This event is fully booked').waitFor();
  assert.equal(await page.getByRole('dialog').count(), 0);
  assert.ok(await action(page, 'register').isDisabled());
});

journey(
  'the way into a webinar opens in time by itself, and who takes it has that recorded',
  async ({ page, backend, signIn, open, look }) => {
    const { teaser, details } = eventNamed(backend, 'Ask the Artist: Red, Live');
    await page.clock.install();
    await signIn();
    await open(`/events/${teaser.id}`);
    await action(page, 'exclude').waitFor();
    await page.clock.fastForward('06:00');
    const opened = page.context().waitForEvent('page');
    await action(page, 'join-link').click();
    await look('event to join');
    await (await opened).close();
    assert.equal(await action(page, 'exclude').count(), 0);

    const recorded = () => [...backend.state.people.statements.values()].map(({ statement }) => JSON.stringify(statement));
    await until(() => recorded().some((statement) => statement.includes(teaser.uuid)));
    assert.ok(details.joinLink);
    await page.clock.fastForward('14:30');
    await page.getByTestId('event-details-chip').getByText('Live').waitFor();
  },
);

journey('a registration shows on the card, on the page and among the own events', async ({ page, backend, signIn, look }) => {
  const { teaser } = eventNamed(backend, 'Gift Wrapping Workshop');
  const card = page.getByTestId(`events-card-${teaser.id}`);
  const onCard = (name: 'register' | 'exclude') => page.getByTestId(`events-card-${teaser.id}-card-${name}-button`);
  await signIn();
  await page.getByTestId('Events-title').click();
  await page.getByText('Live', { exact: true }).first().waitFor();
  await look('events list');
  await onCard('register').click();
  await page.getByRole('dialog').filter({ hasText: 'A gift for you' }).waitFor();
  await leaveDialog(page);
  await page.getByText('You’re registered').waitFor();
  await look('events registered');

  await card.getByText(teaser.name).click();
  await pageOf(page, teaser.name);
  await action(page, 'exclude').click();
  await action(page, 'register').waitFor();
  await goBack(page);
  // The list still holds the answer from before.
  await onCard('register').waitFor();

  await page.getByText('My events').click();
  await page.getByText('Archived').first().waitFor();
  await look('events own');
  assert.equal(await card.count(), 0);
  const own = page.getByText('Ask the Artist: Red, Live');
  await own.click();
  await action(page, 'exclude').click();
  await action(page, 'register').waitFor();
  await goBack(page);
  await own.waitFor({ state: 'detached' });
});

journey('the date of the events in view stays below the bar', async ({ page, signIn }) => {
  await signIn();
  await page.getByTestId('Events-title').click();
  const date = page.getByRole('heading', { name: /^\d\d\/\d\d\/\d\d$/ }).first();
  await date.waitFor();
  for (let push = 0; push < 2; push += 1) await scroll(page, { x: 195, y: 400 }, 0, 350);
  const controls = page.getByTestId('events-floating-filter-button');
  await controls.waitFor();
  const bottomOf = async (part: typeof date) => part.boundingBox().then((box) => box!.y + box!.height);
  await page.waitForFunction(() =>
    document.querySelector('[data-testid=events-floating-title]')?.checkVisibility({ opacityProperty: true }),
  );
  const [bar, heading] = [await bottomOf(controls), await bottomOf(date)];
  assert.ok(heading > bar && heading < bar + 100, `The date ends at ${heading}, the controls at ${bar}`);
});

journey(
  'in Seoul, an event of the evening in Europe stands under the next day, and the calendar finds it there',
  async ({ page, backend, signIn, look }) => {
    const { teaser, startsAt } = eventNamed(backend, 'Scalp Care Explained');
    const dayInSeoul = (moment: Date) => moment.toLocaleDateString('sv', { timeZone: 'Asia/Seoul' });
    const day = dayInSeoul(startsAt);
    assert.notEqual(day, startsAt.toISOString().slice(0, 10));
    const card = page.getByTestId(`events-card-${teaser.id}`);
    await signIn();
    await page.getByTestId('Events-title').click();
    await page.getByTestId('events-sort-button').click();
    const show = page.getByRole('button', { name: 'Show results' });
    await show.waitFor();
    assert.ok(await show.isDisabled());
    await page.getByText('Day', { exact: true }).click();
    const month = startsAt.toLocaleString('en', { month: 'long', year: 'numeric', timeZone: 'Asia/Seoul' });
    while ((await page.getByTestId('period-calendar-month').textContent()) !== month)
      await page.getByTestId('period-calendar-ArrowRight').click();
    await page.getByTestId(`period-day-${day}`).click();
    await page.getByTestId(`period-day-${day}-dot`).waitFor();
    await look('period day');
    await show.click();
    await card.waitFor();
    await look('events of a day');
    const sameDay = backend.state.content.events.filter((event) => dayInSeoul(event.startsAt) === day);
    assert.equal(await page.getByTestId(/^events-card-\d+$/).count(), sameDay.length);
    const shown = await card.getByTestId(`events-card-${teaser.id}-time-date`).first().textContent();
    await page.getByRole('heading', { name: shown!, exact: true }).waitFor();
  },
  { ...phone, timezoneId: 'Asia/Seoul' },
);

journey('a card far down the list says why its registration was refused', async ({ page, backend, signIn, open, look }) => {
  const { content } = backend.state;
  const free = eventNamed(backend, 'Skin Clinic: Four Questions');
  const more = Array.from({ length: 12 }, (_, index) => {
    const id = `${free.details.id}${index}`;
    const date = { ...free.details.date!, start: '2099-01-01T10:00:00', end: '2099-01-01T11:00:00' };
    const [startsAt, endsAt] = [new Date(date.start), new Date(date.end)];
    return { ...free, startsAt, endsAt, teaser: { ...free.teaser, id }, details: { ...free.details, id, date, name: `Talk ${index}` } };
  });
  content.events.push(...more);
  await signIn();
  await open('/events');
  await readOn(page, page.getByTestId('events-more-results-button'));
  await page.getByTestId('events-more-results-button').click();
  const id = more.at(-1)!.details.id;
  const register = page.getByTestId(`events-card-${id}-card-register-button`);
  await readOn(page, register);
  more.at(-1)!.details.registrationAvailable = false;
  await register.click();
  await page.getByTestId(`events-card-${id}`).getByText('This event is fully booked').waitFor();
  await look('events refused');
});
