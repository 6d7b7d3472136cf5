import assert from 'node:assert/strict';
import { startBackend } from '../backend/server.ts';
import { journey, readOn } from './harness.ts';

const script = 'top.isTakenOver=true';
const markup = `\n\n[read on](javascript:${script})\n\n<img src="/nothing" onerror="${script}"><script>${script}</script>`;
const text = /^(?!__)(\w*name|\w*title|body|description|text|question|answer)$/i;
const picture = /^(url|sm|md|lg|xl)$/;
const link = /link$|^icsFile$/i;

journey('nobody who writes content runs a script in the app or learns who reads it', async ({ page, backend, signIn, open, look }) => {
  const foreign = await startBackend();
  const poison = (value: unknown): unknown => {
    if (Array.isArray(value)) return value.map(poison);
    if (typeof value !== 'object' || value === null) return value;
    const change = (name: string, content: unknown) => {
      if (typeof content !== 'string') return poison(content);
      if (picture.test(name)) return `${foreign.url}/picture.svg`;
      if (link.test(name)) return `javascript:${script}`;
      return text.test(name) ? content + markup : content;
    };
    return Object.fromEntries(Object.entries(value).map(([name, content]) => [name, change(name, content)]));
  };
  try {
    await signIn();
    await page.route('**/graphql', async (route) => {
      const response = await route.fetch();
      const { data, ...rest } = (await response.json()) as { data: unknown };
      await route.fulfill({ response, json: { ...rest, data: poison(data) } });
    });
    const { articles, events } = backend.state.content;

    await open(`/blog/${articles[0]!.teaser.id}`);
    const readOnLink = page.getByText('read on', { exact: true }).first();
    await readOn(page, readOnLink);
    await readOnLink.click();
    await look('foreign article');
    await readOn(page, page.getByTestId('article-details-comments-item-0-body').getByText('<script>'));
    await look('foreign comment');

    await open(`/events/${events.find(({ teaser }) => teaser.name === 'Candles After Dark')!.teaser.id}`);
    await page.getByTestId('event-details-card-register-button').click();
    await page.getByRole('link', { name: 'Add to calendar' }).click();
    await look('foreign event');

    assert.equal(await page.evaluate(() => 'isTakenOver' in window), false);
    const { requests } = foreign.control;
    assert.ok(requests.length > 0);
    for (const { headers } of requests)
      assert.deepEqual([headers.authorization, headers.email, headers.cookie], [undefined, undefined, undefined]);
  } finally {
    await foreign.close();
  }
});
