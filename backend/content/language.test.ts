import assert from 'node:assert/strict';
import { test } from 'node:test';
import { graphql } from 'graphql';
import { schema } from '../schema.ts';
import { createState } from '../state.ts';
import { brandTeasers } from './brands.ts';
import { contentRoutes } from './routes.ts';

const source = `{
  bannersBFF { items { name subtitle cta } }
  trapdoors { items { name subtitle } }
  lessonsBFF {
    items { name subtitle duration category { name } importance { name } }
  }
  lessonDetailsBFF(id: "2001") { name description highlights modules { name url } badges { name } }
  productDetailsBFF(id: "1001") {
    name
    summary { overview highlights help usage types { name } }
    howToDemo { text steps }
    faq { question answer }
    drawers { title text }
  }
}`;

const texts = (value: unknown): string[] =>
  typeof value === 'string' ? [value] : value && typeof value === 'object' ? Object.values(value).flatMap(texts) : [];

test('who reads Korean finds banners, products, lessons and their modules in Korean', async () => {
  const state = createState();
  const user = state.people.accounts.find(({ user: { language } }) => language === 'ko')!.user;
  const { data, errors } = await graphql({ schema, source, contextValue: { state, user } });
  assert.equal(errors, undefined);
  const seen = texts(data);
  const address = seen.find((text) => text.includes('/modules/'))!;
  const url = new URL(address, 'http://localhost');
  const { handle } = contentRoutes.find(({ path }) => path === '/modules/:uuid')!;
  const page = await handle({ request: new Request(url), url, params: { uuid: url.pathname.split('/').at(-1)! }, state });
  const { uuid, language, ...shown } = JSON.parse(/window\.content = (.*);<\/script>/.exec(await page.text())![1]!);
  assert.deepEqual([language, typeof uuid], ['ko', 'string']);

  const names = new RegExp(brandTeasers.map(({ name }) => name).join('|'), 'g');
  const all = [...seen.filter((text) => !text.includes('/modules/')), ...texts(shown)];
  assert.ok(all.length > 200);
  assert.deepEqual(
    all.filter((text) => /[a-z]{2}/i.test(text.replaceAll(names, ''))),
    [],
  );
});

test('who reads Korean searches and sorts by the Korean names, and still finds the English ones', async () => {
  const state = createState();
  const user = state.people.accounts.find(({ user: { language } }) => language === 'ko')!.user;
  const search = `query ($text: String) { searchBFF(filters: { search: $text }) { items { name } } }`;
  const ask = (source: string, variableValues = {}) => graphql({ schema, source, variableValues, contextValue: { state, user } });
  const found = async (text: string) => texts((await ask(search, { text })).data);
  assert.deepEqual(await found('레드 찾기'), ['나에게 맞는 레드 찾기']);
  assert.ok((await found('finding the right')).includes('나에게 맞는 레드 찾기'));

  const sorted = texts((await ask('{ lessonsBFF(sorting: { by: Title, dir: ASC }) { items { name } } }')).data);
  assert.deepEqual(
    sorted,
    sorted.toSorted((one, other) => one.localeCompare(other, 'en')),
  );
});
