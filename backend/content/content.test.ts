/*
 * Checks the sample content against the real schema and resolvers without a server, as queries run
 * straight through `graphql`. `visit` gives a test a state of its own and the means to question
 * it, so that what one test records, registers or withholds stays out of the others. Some tests go
 * past the queries and look at the state, or at the video files on disk. Several find items by
 * their exact names, so renaming content can break them.
 */
import assert from 'node:assert/strict';
import { readdirSync, readFileSync } from 'node:fs';
import { test } from 'node:test';
import { graphql } from 'graphql';
import { createSchema } from 'graphql-yoga';
import { itemKinds } from '../../platform/content/bundles.ts';
import { resolvers } from '../resolvers/index.ts';
import { createState } from '../state.ts';
import { everything } from './index.ts';
import { films, lengthOf, video } from './media.ts';
import { recordLearning } from './progress.ts';

const folder = new URL('../schema/', import.meta.url);
/**
 * Whatever lies in the schema folder is read as type definitions, so no other file may be put
 * there.
 */
const schema = createSchema({ typeDefs: readdirSync(folder).map((name) => readFileSync(new URL(name, folder), 'utf8')), resolvers });

/**
 * Who asks is chosen with each question and is person 1 by default, so one test can compare two
 * people in the same state.
 */
function visit() {
  const state = createState();
  const ask = async (source: string, userId = '1') => {
    const { data, errors } = await graphql({
      schema,
      source,
      contextValue: { state, user: { id: userId, uuid: userId, mail: 'a@b.example' } },
    });
    // A failing resolver is reported in `errors` while data may still come. Checked first, it
    // stops the test at the cause and not at a missing field.
    assert.deepEqual(errors, undefined);
    // GraphQL's result objects have no prototype, and the strict `deepEqual` tells them from plain
    // ones. The detour through JSON makes them plain.
    return JSON.parse(JSON.stringify(data));
  };
  const lesson = (name: string) => state.content.lessons.find(({ teaser }) => teaser.name === name)!;
  return { state, ask, lesson };
}

const facetOf = (
  page: { facets: { field: string; items: { id: string; name: string; count: number; active: boolean }[] }[] },
  field: string,
) => page.facets.find((facet) => facet.field === field)!.items;

test('the search and the library know every kind of item that has a page, but for material to share', () => {
  // The two sets have to be equal, so a kind too many in `everything` fails as well as one too
  // few. Material to share has a page but must be absent there.
  const withPage = Object.entries(itemKinds).flatMap(([kind, { page }]) => (page && kind !== 'ClientelingAsset' ? [kind] : []));
  const known = new Set<string>(everything(createState().content).map(({ teaser }) => teaser.bundle));
  assert.deepEqual(known, new Set(withPage));
});

test('a facet counts what choosing its value would show', async () => {
  const { ask } = visit();
  const products = (facets: string) =>
    ask(
      `{ productsBFF(facets: {${facets}}, page: {limit: 5}) { items { id } facets { field items { id name count active } } meta { total } } }`,
    );
  // The limit cuts the items to five, but not the counts, which tell of all matches.
  const all = (await products('')).productsBFF;
  assert.equal(all.items.length, 5);
  const [makeup] = facetOf(all, 'productCategory');
  const inMakeup = (await products(`productCategory: ["${makeup!.id}"]`)).productsBFF;
  assert.equal(inMakeup.meta.total, makeup!.count);
  // A facet's own choice doesn't narrow its own counts, so the other categories still show what
  // they have to offer.
  assert.deepEqual(
    facetOf(inMakeup, 'productCategory').map(({ count }) => count),
    facetOf(all, 'productCategory').map(({ count }) => count),
  );
  // The brand counts do take the chosen category into account: category and brand together must
  // give the total that the brand's count promised.
  for (const { id, count } of facetOf(inMakeup, 'brand').slice(0, 4)) {
    const both = (await products(`productCategory: ["${makeup!.id}"], brand: ["${id}"]`)).productsBFF;
    assert.equal(both.meta.total, count);
    assert.equal(facetOf(both, 'brand').find((item) => item.id === id)!.active, true);
  }
});

test('pages follow each other without gaps, in the order asked for', async () => {
  const { ask, state } = visit();
  const names: string[] = [];
  // Offsets 0, 40, 80 and 120 reach 160 products. With more than that the comparison below fails,
  // and the bound has to grow.
  for (let offset = 0; offset < 150; offset += 40) {
    const { productsBFF } = await ask(
      `{ productsBFF(page: {offset: ${offset}, limit: 40}, sorting: {by: Title, dir: DESC}) { items { name } } }`,
    );
    names.push(...productsBFF.items.map(({ name }: { name: string }) => name));
  }
  // Comparing `other` with `one` sorts from Z to A. Products of the same name could change places
  // unnoticed, as names are all that is compared.
  assert.deepEqual(
    names,
    state.content.products.map(({ teaser }) => teaser.name).sort((one, other) => other.localeCompare(one, 'en')),
  );
});

test('a total can be larger than what is served', async () => {
  const { ask, state } = visit();
  // A withheld manual is no longer served but still counts in the total.
  state.content.withheld.add(state.content.manuals[0]!.teaser.uuid);
  const { retailStoreManuals } = await ask('{ retailStoreManuals { items { id } meta { total } } }');
  // The query asks for no page size, so this holds as long as the default page takes all manuals.
  assert.equal(retailStoreManuals.items.length, retailStoreManuals.meta.total - 1);
});

test('completed modules move the course, its paths and what waited for it, for one person only', async () => {
  const { ask, state, lesson } = visit();
  const first = lesson('The First Hello');
  const query = `{
    course: lessonDetailsBFF(id: "${first.teaser.id}") { progress status badges { isLocked } }
    next: lessonDetailsBFF(id: "${lesson('The Second Visit').teaser.id}") { isLocked prerequisites { name } }
    path: lessonDetailsBFF(id: "${lesson('From Hello to See You Soon').teaser.id}") { units { status isLocked } }
    lessonsBFF { ids { completed } }
  }`;
  const before = await ask(query);
  assert.deepEqual(before.course, { progress: 40, status: 'InProgress', badges: [{ isLocked: true }] });
  assert.deepEqual(before.next, { isLocked: true, prerequisites: [{ name: 'The First Hello' }] });

  // The subscription and its first `next` come before the learning, so that the message finds a
  // listener. It is awaited further down.
  const heard = state.messages.subscribe('lessonsProgress', '1')[Symbol.asyncIterator]();
  const message = heard.next();
  for (const { uuid } of first.modules) {
    recordLearning(state, '1', { verb: { id: 'http://adlnet.gov/expapi/verbs/passed' }, object: { id: `http://${uuid}` } });
  }

  const after = await ask(query);
  assert.deepEqual(after.course, { progress: 100, status: 'Completed', badges: [{ isLocked: false }] });
  assert.deepEqual(after.next, { isLocked: false, prerequisites: [] });
  assert.equal(after.path.units[0].status, 'Completed');
  assert.equal(after.lessonsBFF.ids.completed.length, before.lessonsBFF.ids.completed.length + 1);
  const { value } = await message;
  // The first message tells of a step on the way: 60, between the 40 before and the 100 after.
  assert.deepEqual([value!.uuid, value!.progress], [first.teaser.uuid, 60]);
  // `before` is what person 1 saw at first. Both people begin alike, so an equal answer shows that
  // person 2 has gained nothing.
  assert.deepEqual(await ask(query, '2'), before);
});

test('progress is taken as far as a statement tells it, and never back', () => {
  const { state, lesson } = visit();
  const { uuid } = lesson('Finding the Right Red').modules[0]!;
  // Undefined means that there is no mark for the module yet, which the cases tell from a progress
  // of 0.
  const reached = () => state.content.learners.get('1')?.marks.get(uuid)?.progress;
  // Names the module by `context.registration`, where the test above uses `object.id`. The verbs
  // have another prefix as well, so their last part has to be enough.
  const tell = (verb: string, progress?: unknown) =>
    recordLearning(state, '1', {
      verb: { id: `https://x.example/${verb}` },
      context: { registration: uuid },
      result: { extensions: { 'https://x.example/progress': progress } },
    });
  // One state goes through all rows, so their order matters. A visit or an unreadable value leaves
  // no mark, and a launch sets 0. Then 50 is followed by 20 and stays 50, and a launch after
  // completion leaves 100.
  const cases: [string, unknown, number | undefined][] = [
    ['visited', undefined, undefined],
    ['progressed', 'half', undefined],
    ['launched', undefined, 0],
    ['progressed', 50, 50],
    ['progressed', 20, 50],
    ['completed', undefined, 100],
    ['launched', undefined, 100],
  ];
  for (const [verb, progress, expected] of cases) {
    tell(verb, progress);
    assert.equal(reached(), expected, verb);
  }
});

test('registering moves an event to the person’s own, where registration is possible', async () => {
  const { ask, state } = visit();
  const idOf = (name: string) => state.content.events.find(({ teaser }) => teaser.name === name)!.teaser.id;
  const mine = async () =>
    (await ask('{ eventsBFF(facets: {BFF_FACET: ["registered"]}) { items { name } } }')).eventsBFF.items.map(
      ({ name }: { name: string }) => name,
    );
  // Just the first event takes registrations. For the others `success` has to be false, and the
  // event must stay out of the person's own as well.
  const cases: [string, boolean][] = [
    ['Gift Wrapping Workshop', true],
    ['Masterclass with the Founder', false],
    ['Foundation Matching Lab', false],
    ['Summer Looks, Outdoors', false],
    ['Winter Skin Q&A', false],
  ];
  for (const [name, isPossible] of cases) {
    const { subscribeEvent } = await ask(`mutation { subscribeEvent(id: "${idOf(name)}", subscribe: true) { success } }`);
    assert.equal(subscribeEvent.success, isPossible, name);
    assert.equal((await mine()).includes(name), isPossible, name);
  }
  await ask(`mutation { subscribeEvent(id: "${idOf('Gift Wrapping Workshop')}", subscribe: false) { success } }`);
  assert.equal((await mine()).includes('Gift Wrapping Workshop'), false);
});

test('a search finds every word, forgives accents and offers the word that was meant', async () => {
  const { ask } = visit();
  // The text is put into the query as it stands, so it may hold no quotation marks.
  const search = async (text: string) => {
    const { autocompleteBff, searchBFF } = await ask(
      `{ autocompleteBff(search: "${text}") { suggestion spellcheck top { name } } searchBFF(filters: {search: "${text}"}) { meta { total } } }`,
    );
    return { ...autocompleteBff, total: searchBFF.meta.total };
  };
  assert.equal((await search('matinee lipstick')).top[0].name, 'Matinée Lipstick');
  assert.deepEqual((await search('lipstik')).spellcheck, ['lipstick']);
  // The word that was right stays as typed, without its accent, and just the other one is
  // replaced.
  assert.deepEqual((await search('matinee lipstik')).spellcheck, ['matinee lipstick']);
  assert.deepEqual((await search('matinee seum')).spellcheck, []);
  // The whole answer is compared, so a field added to the query has to be added here too.
  assert.deepEqual(await search('qqqqqqqq'), { suggestion: [], spellcheck: [], top: [], total: 0 });
});

test('a film lasts as long as its video says', () => {
  for (const [place, film] of films.entries()) {
    const file = readFileSync(new URL(`../files/videos/${film}.mp4`, import.meta.url));
    // `mvhd` names the movie header of an MP4 file. In version 0 of that header the time scale
    // stands 16 bytes after the start of the name, and the duration, in units of that scale, 20
    // bytes after it.
    const header = file.indexOf('mvhd');
    const seconds = file.readUInt32BE(header + 20) / file.readUInt32BE(header + 16);
    // Parts of a second are dropped: 5800 units at 1000 a second make 5.8 seconds and count as 5.
    assert.equal(Math.floor(seconds), lengthOf(film), film);
    // The workshop tries the form with hours, as 3723 seconds are 1:02:03. The other films have to
    // last 5 or 6 seconds.
    assert.match(video(place, '', film).duration!, film === 'workshop' ? /^1:02:03$/ : /^0:0[56]$/);
  }
});
