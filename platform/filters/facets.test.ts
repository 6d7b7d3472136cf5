import '@/testing/brand';
import { CategoryUUID } from '@/platform/constants/categories';
import { FilterId } from '@/platform/constants/filters';
import { type Facet, getFilterTags, getSelectedFacets, getVisibleFacets, mergeFacets } from './facets';
import { toggleItem } from './toggleItem';

type Seed = { id: string; active?: boolean; count?: number; name?: string; children?: Seed[] };
const item = ({ id, active = false, count = 1, name = id, children = [] }: Seed): NonNullable<Facet['items']>[number] => ({
  ...{ id, active, count, name, uuid: id, sourceName: name, translationKey: null },
  children: children.map((child) => ({ ...item(child) })),
});
const facet = (field: string, ...items: Seed[]): Facet => ({ field, label: field, items: items.map(item) });
const lips = (active: boolean, ...chosen: string[]) => ({
  id: 'lips',
  active,
  children: ['gloss', 'stick'].map((id) => ({ id, active: chosen.includes(id) })),
});

test('a chosen parent stands for its children, and has one tag', () => {
  expect(getSelectedFacets([facet('makeupType', lips(true)), facet('finish', { id: 'matte' })])).toEqual({
    makeupType: ['gloss', 'stick', 'lips'],
  });
  const tagsOf = (seed: Seed) => getFilterTags([facet('makeupType', seed)], FilterId.ProductCategories).map(({ id }) => id);
  expect(tagsOf(lips(true, 'gloss'))).toEqual(['lips']);
  expect(tagsOf(lips(false, 'gloss'))).toEqual(['gloss']);
});

test.each([
  ['a parent brings its children', [], { itemId: 'lips' }, ['gloss', 'stick', 'lips']],
  ['and takes them away', ['gloss', 'stick', 'lips', 'eyes'], { itemId: 'lips' }, ['eyes']],
  ['the last child brings its parent', ['gloss'], { itemId: 'stick', parentId: 'lips' }, ['gloss', 'stick', 'lips']],
  ['one child less is not the parent', ['gloss', 'stick', 'lips'], { itemId: 'gloss', parentId: 'lips' }, ['stick']],
])('%s', (_, ids, press, result) => {
  expect(toggleItem(ids, facet('makeupType', lips(false), { id: 'eyes' }), press)).toEqual(result);
});

test('what is chosen stays on show where an answer leaves it out', () => {
  const known = [facet('finish', { id: 'matte', active: true, count: 4 }, { id: 'satin', active: true }), facet('gone', { id: '1' })];
  const merged = mergeFacets(known, [facet('finish', { id: 'new', name: 'satin' })], { finish: ['matte', 'satin'] });
  expect(merged?.map(({ field, items }) => [field, items?.map(({ id, count }) => [id, count])])).toEqual([
    [
      'finish',
      [
        ['new', 1],
        ['matte', 0],
      ],
    ],
  ]);
  expect(mergeFacets(known, null)).toBeUndefined();
});

test.each([
  ['everything without a category', FilterId.ProductCategories, undefined, ['skinType', 'finish', 'brand']],
  ['what suits the category, in its order', FilterId.ProductCategories, CategoryUUID.Makeup, ['brand', 'finish', 'skinType']],
  ['everything for a category without a list', FilterId.Resources, 'visuals', ['skinType', 'finish', 'brand']],
])('the filter page offers %s', (_, filterId, category, fields) => {
  const categories = filterId === FilterId.Resources ? 'resourceCategory' : 'productCategory';
  const facets = [
    facet(categories, { id: category ?? 'all', active: Boolean(category) }),
    ...['skinType', 'finish', 'brand'].map((field) => facet(field, { id: '1' })),
    facet('coverage'),
  ];
  expect(getVisibleFacets(facets, filterId).map(({ field }) => field)).toEqual(fields);
});
