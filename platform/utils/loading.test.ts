import { allPagesLoader } from './loading';

test.each([
  [0, [0]],
  [24, [0, 12]],
  [25, [0, 12, 24]],
])('a list of %d loads the pages from %j', async (total, offsets) => {
  const all = Array.from({ length: total }, (_, index) => index);
  const loadPage = jest.fn(async ({ offset, limit }: { offset: number; limit: number }) => ({
    items: all.slice(offset, offset + limit),
    meta: { total },
  }));
  expect(await allPagesLoader(undefined, loadPage)).toEqual({ items: all, total });
  expect(loadPage.mock.calls.map(([{ offset }]) => offset)).toEqual(offsets);
});

test('a list that holds less than it counts ends', async () => {
  const loadPage = async ({ offset }: { offset: number }) => ({ items: offset < 24 ? [offset] : [], meta: { total: 1000 } });
  expect(await allPagesLoader(12, loadPage)).toEqual({ items: [0, 12], total: 1000 });
});
