/*
 * Checks the pure functions that fit values to the limits of the analytics: joining, cutting and
 * numbering texts, naming screens and menus, and sorting content into categories. Most checks are
 * rows of one table, run by a single `test.each`; the numbering of filters has a test of its own
 * because it needs tags, facets and texts together. Nothing is rendered or sent.
 */
import { categoryBasedParams, getEventBrands, getEventCollection, getRelatedType } from './contentValues';
import { formatFilterData } from './filterValues';
import { formatFieldValue, formatMenuName, formatScreenTitle, formatScreenType, formatUserProperty, splitEventValues } from './valueRules';

/**
 * Builds a text of an exact length, so that rows can sit right at the limit of 36 characters or
 * just beyond it.
 */
const long = (length: number) => 'x'.repeat(length);
const named = (...names: string[]) => names.map((name) => ({ name }));
/**
 * It holds nothing but a uuid, so the "PDF" expected below has to be found from that uuid.
 */
const pdf = { uuid: '59d2c4ae-d9c7-4e30-8ae9-8bd963cd8c4d' };

/**
 * Each row is a title, a function to run and the expected result. The call is wrapped in a
 * function so that it runs inside its own test, and an error fails that row alone. The separator
 * counts towards the limit: 19 + 2 + 19 = 40 characters do not fit into 36, so the second office
 * opens `brand1`, where "East" still fits (25). A text of 40 does not fit even an empty slot and
 * moves on to the next name, which leaves `b` out. A text of 80 is cut into 36, 36 and 8.
 */
const cases: [string, () => unknown, unknown][] = [
  ['joins what fits', () => splitEventValues('brand', ['Alpha', 'Beta', '', null, 'Gamma']), { brand: 'Alpha, Beta, Gamma' }],
  [
    'opens the next name for what does not fit',
    () => splitEventValues('brand', ['North Region Office', 'South Region Office', 'East']),
    { brand: 'North Region Office', brand1: 'South Region Office, East' },
  ],
  [
    'leaves the first name out for an over-long first text',
    () => splitEventValues('b', [long(40), 'Short']),
    { b1: long(40), b2: 'Short' },
  ],
  ['fills a value to the limit', () => splitEventValues('b', [long(36), 'a']), { b: long(36), b1: 'a' }],
  ['marks a list without texts', () => splitEventValues('b', ['', undefined]), { b: '_empty_' }],

  ['numbers user properties from 1', () => formatUserProperty('r', [{ id: '101' }, { id: '102' }]), { r1: '101, 102' }],
  [
    'takes the items themselves as texts',
    () => formatUserProperty('r', ['SALES_ADVISOR_LEVEL_ONE', 'STORE_MANAGER', '', 'TRAINER'], null),
    { r1: 'SALES_ADVISOR_LEVEL_ONE', r2: 'STORE_MANAGER, TRAINER' },
  ],
  ['marks a missing list', () => formatUserProperty('r', null), { r1: '_empty_' }],
  ['has nothing to say of an empty list', () => formatUserProperty('r', []), {}],

  ['keeps a text at the limit whole', () => formatFieldValue(long(36), 't'), { t: long(36) }],
  ['cuts a text beyond the limit', () => formatFieldValue(long(80), 't'), { t1: long(36), t2: long(36), t3: long(8) }],

  ['splits bundle names', () => formatScreenType('LearningPath'), 'Learning Path'],
  ['tames abbreviations', () => formatScreenType('RSM'), 'Rsm'],
  ['finds words everywhere', () => formatScreenType("In-Person event's HTMLPage2x"), 'In Person Events Html Page 2 X'],
  ['needs no screen type', () => formatScreenType(undefined), ''],
  ['cuts titles', () => formatScreenTitle(long(50)), long(36)],
  ['names menus', () => ['Trends landing', 'My Library Landing', 'Home'].map(formatMenuName), ['Tamseltrends', 'My Library', 'Home']],

  ['keeps a single brand whole', () => getEventBrands('b', { brand: { name: long(50) }, brands: named('A') }), { b: long(50) }],
  ['joins several brands', () => getEventBrands('b', { brands: named('A', 'B') }), { b: 'A, B' }],
  ['marks an item without collections', () => getEventCollection('c', {}), { c: '_empty_' }],

  [
    'categorises a video by its own categories',
    () => categoryBasedParams({ bundle: 'Video', videoCategory: [], categories: named('Other') }),
    { subcategory: '_empty_', category: 'Video' },
  ],
  [
    'categorises a resource by its material',
    () => categoryBasedParams({ bundle: 'Resource', relatedLearning: [{ materials: pdf }] }, 'Guides'),
    { subcategory: 'Guides', category: 'PDF' },
  ],
  [
    'categorises an event without a subtype',
    () => categoryBasedParams({ bundle: 'Webinar', categories: named('Care') }, 'Guides'),
    { subcategory: 'Care', category: 'Virtual event' },
  ],
  [
    'takes a single subcategory as the subtype',
    () => categoryBasedParams({ bundle: 'LearningPath', category: { sourceName: 'Care' } }),
    { subcategory: 'Care', category: 'Learning Path', screen_subtype: 'Care' },
  ],
  [
    'says that an item is unknown',
    () => categoryBasedParams({}),
    { subcategory: '_empty_', category: '_empty_', screen_subtype: '_empty_' },
  ],

  ['relates by kind', () => ['RecordedEvent', 'Dizirove23', undefined].map((b) => getRelatedType(b)), ['Events', '_empty_', '_empty_']],
  [
    'relates articles and videos by their one special place',
    () => [['Tutorial'], ['Display in Content section'], ['Tutorial', 'Home'], []].map((places) => getRelatedType('Video', places)),
    ['Tutorial', 'Video', 'Video', 'Video'],
  ],
];

// The title fills `%s`; Jest passes the whole row, so the unused first argument has to stay.
test.each(cases)('%s', (_, actual, expected) => expect(actual()).toEqual(expected));

test('filters are numbered in the order of their first choice', () => {
  const texts: Record<string, string> = { 'facet.brand': 'Brand', 'facet.skin': 'Skin type' };
  // Listed with the brand first, the opposite of the order in the tags, so the result shows which
  // of the two lists sets the numbers.
  const facets = [
    { field: 'brand', label: 'facet.brand' },
    { field: 'skintype', label: 'facet.skin' },
  ];
  // The skin type is chosen first and gets 01, and its second tag joins the same filter instead of
  // opening another. The brand gets 02, and the eight further facets take 03 to 10, which makes
  // `f7` the tenth and shows that numbers are padded to two digits.
  const tags = [
    { facetId: 'skintype', label: 'Dry' },
    { facetId: 'brand', label: 'Alpha' },
    { facetId: 'skintype', label: 'Oily' },
    ...Array.from({ length: 8 }, (_, index) => ({ facetId: `f${index}`, label: 'v' })),
  ];
  // `toMatchObject` compares just the keys given here, so filters 03 to 09 are not checked. "Skin
  // type" is reached in two steps, from the facet's field to its label and from there to the text.
  // `f7` is not among the facets and appears under its own id.
  expect(formatFilterData(tags, facets, (key) => texts[key])).toMatchObject({
    filter_name01: 'Skin type',
    filter01_selected01: 'Dry',
    filter01_selected02: 'Oily',
    filter_name02: 'Brand',
    filter02_selected01: 'Alpha',
    filter_name10: 'f7',
    filter10_selected01: 'v',
  });
});
