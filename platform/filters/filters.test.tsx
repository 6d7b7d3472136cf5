import '@/testing/brand';
import { ApolloLink, type OperationVariables } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook, waitFor } from '@testing-library/react';
import { Subject } from 'rxjs';
import { Bundle, LessonStatus } from '@/platform/api/generated/schema';
import { FilterId } from '@/platform/constants/filters';
import { offlineContent } from '@/platform/offline/records/offlineContent';
import { progressListener } from '@/platform/utils/appEvents';
import { InternetContextProvider } from '@/platform/utils/InternetContext';
import { createTestClient } from '@/testing/client';
import { comeBack, setOnline } from '@/testing/connectivity';
import { sortingAtoZ, sortingZtoA } from './sorting';
import { useFilters } from './useFilters';
import { useTempFilters } from './useTempFilters';

jest.mock('@/platform/device/connectivity', () => require('@/testing/connectivity'));

type Request = { name?: string; variables: OperationVariables; answer: Subject<ApolloLink.Result> };

const facet = (field: string, active: string[], ...ids: string[]) => ({
  field,
  label: field,
  items: ids.map((id) => ({
    id,
    uuid: null,
    name: id,
    count: 1,
    active: active.includes(id),
    sourceName: id,
    translationKey: null,
    children: [],
  })),
});

/** A list of 30 items, whose names tell which request brought them */
const page = ({ variables }: Request, name = 'item', total = 30, moved = 0) => {
  const { offset, limit } = (variables.page ?? { offset: 0, limit: 0 }) as { offset: number; limit: number };
  const items = Array.from({ length: Math.min(limit, total - offset) }, (_, index) => ({
    id: `${name} ${offset + index - moved}`,
    uuid: `${index}`,
  }));
  const chosen = variables.facets as Record<string, string[]> | undefined;
  const facets = ['brand', 'resourceCategory', 'topics'].map((field) => facet(field, chosen?.[field] ?? [], 'a', 'b'));
  return { data: { nextPage: { items, facets, meta: { offset, limit, total } } } };
};

async function openList(filterId: FilterId, options: { brandId?: string } = {}) {
  const { client } = await createTestClient({});
  const requests: Request[] = [];
  client.setLink(
    new ApolloLink(({ operationName: name, variables }) => {
      const answer = new Subject<ApolloLink.Result>();
      requests.push({ name, variables, answer });
      return answer;
    }),
  );
  const wrapper = ({ children }: { children: React.ReactNode }) => (
    <InternetContextProvider>
      <ApolloProvider client={client}>{children}</ApolloProvider>
    </InternetContextProvider>
  );
  const { result } = renderHook(() => useFilters({ filterId, itemsPerPage: 12, ...options }), { wrapper });
  const answer = (request: Request, ...given: [name?: string, total?: number, moved?: number]) =>
    act(async () => {
      request.answer.next(page(request, ...given));
      request.answer.complete();
    });
  const last = () => requests.at(-1)!;
  return { client, requests, last, answer, list: () => result.current, ids: () => result.current.items.map(({ id }) => id), wrapper };
}

beforeEach(() => {
  jest.spyOn(console, 'debug').mockImplementation();
  jest.spyOn(console, 'warn').mockImplementation();
  setOnline(true);
});

test('only the answer to the last choice is shown, whatever arrives when', async () => {
  const { requests, answer, list, ids } = await openList(FilterId.Lessons);
  await act(async () => list().init({}));
  await act(async () => list().updateSorting(sortingZtoA));
  expect(requests).toHaveLength(2);
  await answer(requests[1]!, 'new');
  await answer(requests[0]!, 'old');
  expect(ids()[0]).toBe('new 0');
});

test('pages follow each other to the end, and a page that failed can be asked for again', async () => {
  const { requests, last, answer, list, ids } = await openList(FilterId.Lessons);
  await act(async () => list().init({}));
  await answer(last());
  await act(async () => list().loadNextPage());
  await act(async () => last().answer.error(new Error('The line is dead')));
  expect([ids().length, list().dataLoading, list().error?.message]).toEqual([12, false, 'The line is dead']);
  for (const length of [24, 30]) {
    await act(async () => list().loadNextPage());
    await answer(last());
    expect(ids()).toHaveLength(length);
  }
  expect(requests.map(({ variables }) => variables.page.offset)).toEqual([0, 12, 12, 24]);

  act(() => progressListener.notify({ uuid: '3', progress: 40, status: LessonStatus.InProgress }));
  expect(list().items.filter(({ progress }) => progress === 40)).toHaveLength(3);

  // Two new items have moved the last ones of the first page on to the next.
  await act(async () => list().init({}));
  await answer(last());
  await act(async () => list().loadNextPage());
  await answer(last(), 'item', 30, 2);
  expect(ids()).toEqual(Array.from({ length: 22 }, (_, index) => `item ${index}`));
});

test('a list that has fewer items than the backend counts ends all the same', async () => {
  const { last, answer, list } = await openList(FilterId.Badges);
  await act(async () => list().init({}));
  await answer(last());
  await act(async () => list().loadNextPage());
  await answer({ ...last(), variables: { page: { offset: 12, limit: 0 } } });
  expect([list().items.length, list().hasNextPage]).toEqual([12, false]);
});

test('a list that was read to its end is whole also where the backend gives less of it at once, unless it has changed', async () => {
  const { last, answer, list, ids } = await openList(FilterId.Lessons);
  const loadAnew = async (total: number, moved?: number) => {
    await act(async () => list().refetchShown());
    await answer({ ...last(), variables: { page: { offset: 0, limit: 15 } } }, 'item', total, moved);
    return [ids().length, list().hasNextPage];
  };
  await act(async () => list().init({}));
  await answer(last(), 'item', 23);
  await act(async () => list().loadNextPage());
  await answer(last(), 'item', 23);
  expect(await loadAnew(23)).toEqual([23, false]);
  expect(await loadAnew(24)).toEqual([23, true]);
  await act(async () => list().loadNextPage());
  await answer(last(), 'item', 24);
  expect([ids().length, list().hasNextPage]).toEqual([24, false]);
  // A new item has come, and the last one has gone.
  expect(await loadAnew(24, 1)).toEqual([24, true]);
});

test('a list whose filters failed asks for them once somebody comes back, and for nothing more', async () => {
  const { requests, last, answer, list, ids } = await openList(FilterId.Lessons);
  await act(async () => list().init({}));
  const { data } = page(last());
  await act(async () => {
    last().answer.next({ data: { nextPage: { ...data.nextPage, facets: undefined } } });
    last().answer.complete();
  });
  expect([ids().length, list().facetsData]).toEqual([12, []]);
  await act(async () => comeBack());
  expect(ids()).toHaveLength(12);
  await answer(last());
  expect(list().facetsData).toHaveLength(3);
  await act(async () => comeBack());
  expect(requests).toHaveLength(2);
});

test('after an outage, a list loads anew by itself, as far as somebody has read', async () => {
  const { last, answer, list, ids } = await openList(FilterId.Lessons);
  await act(async () => list().init({}));
  await answer(last());
  await act(async () => list().loadNextPage());
  await answer(last());
  act(() => setOnline(false));
  act(() => setOnline(true));
  // All of it is there to read and to filter meanwhile.
  expect([ids().length, last().variables.page, list().dataLoading]).toEqual([24, { offset: 0, limit: 24 }, false]);
  // Where that fails nothing is missing, and there is nothing to tell.
  await act(async () => last().answer.error(new Error('The line is dead')));
  expect([ids().length, list().error]).toEqual([24, undefined]);
  act(comeBack);
  await answer(last(), 'new');
  expect([ids().length, ids()[0]]).toEqual([24, 'new 0']);

  // A backend that gives less at once takes nothing away.
  await act(async () => list().refetchShown());
  const short = { ...last(), variables: { page: { offset: 0, limit: 20 } } };
  await answer(short, 'newer');
  expect([ids().length, ids()[19], ids()[20]]).toEqual([24, 'newer 19', 'new 20']);
  // What it left out comes with the next page, for the list may have changed there.
  await act(async () => list().loadNextPage());
  expect(last().variables.page).toEqual({ offset: 20, limit: 16 });
});

test('a list that found nothing says no more than that where it could not be loaded anew', async () => {
  const { requests, last, answer, list } = await openList(FilterId.Search);
  await act(async () => list().init({ search: 'rose' }));
  await answer(last(), 'none', 0);
  act(() => setOnline(false));
  act(() => setOnline(true));
  await act(async () => last().answer.error(new TypeError('Failed to fetch')));
  expect([requests.length, list().dataLoading, list().error]).toEqual([2, false, undefined]);
});

test('a list that is loaded again meanwhile still brings the page that was asked for last', async () => {
  const { last, answer, list, ids } = await openList(FilterId.EventCategories);
  await act(async () => list().init({}));
  await answer(last());
  // Whoever registers for an event may read on before the answer, which loads the list again.
  const { refetchShown } = list();
  await act(async () => list().loadNextPage());
  await act(async () => refetchShown());
  await answer(last());
  expect(ids()).toHaveLength(24);

  // Or read on while the list that was pulled down is on its way.
  await act(async () => list().refetchData());
  await act(async () => list().loadNextPage());
  await answer(last(), 'new');
  expect([ids().length, ids()[0]]).toEqual([30, 'new 0']);
});

test('a brand’s resources stay with the brand when all filters are cleared, on the list and on the filter page', async () => {
  jest.useFakeTimers({ doNotFake: ['queueMicrotask'] });
  const { last, answer, list, wrapper } = await openList(FilterId.BrandResources, { brandId: 'a' });
  await act(async () => list().init({}, { topics: ['b'] }));
  await answer(last());
  const { facetsData, filters, tag } = list();
  expect(list().visibleTags.map(({ id }) => id)).toEqual(['b']);

  const sheet = renderHook(() => useTempFilters(FilterId.BrandResources, filters ?? {}, facetsData, tag), { wrapper }).result;
  await act(async () => sheet.current.clearFacets());
  await act(async () => jest.advanceTimersByTimeAsync(800));
  expect(last()).toMatchObject({ name: 'FacetsResources', variables: { facets: { brand: ['a'] } } });
  await answer(last());
  expect(sheet.current.hasChanges).toBe(true);
  await act(async () => sheet.current.saveGlobalFacets());
  expect(last()).toMatchObject({ name: 'PageResources', variables: { facets: { brand: ['a'] }, page: { offset: 0 } } });
  jest.useRealTimers();
});

test('a chosen parent that is taken away leaves its children chosen', async () => {
  const { last, list } = await openList(FilterId.ProductCategories);
  await act(async () => list().init({}));
  const { data } = page(last());
  const [lips] = facet('makeupType', ['lips'], 'lips').items;
  const makeup = { field: 'makeupType', label: null, items: [{ ...lips, children: facet('', ['gloss'], 'gloss', 'stick').items }] };
  await act(async () => last().answer.next({ data: { nextPage: { ...data.nextPage, facets: [makeup] } } }));
  expect(list().filterTags.map(({ id }) => id)).toEqual(['lips']);
  await act(async () => list().deselectFacet('makeupType', 'lips'));
  expect(last().variables.facets).toEqual({ makeupType: ['gloss', 'stick'] });
});

test('a hundred choices leave nothing in the stored cache', async () => {
  const { client, last, answer, list, requests } = await openList(FilterId.Lessons);
  const size = () => JSON.stringify(client.cache.extract()).length;
  const before = size();
  await act(async () => list().init({}));
  for (let choice = 0; choice < 100; choice++) {
    await answer(last(), `choice ${choice}`);
    await act(async () => list().updateSorting(choice % 2 ? sortingZtoA : sortingAtoZ));
  }
  expect(requests).toHaveLength(101);
  expect(size()).toBe(before);
});

test('a library whose filters leave nothing shows others of the kind, then everything, and then says that it is empty', async () => {
  const { requests, last, answer, list } = await openList(FilterId.Bookmarks);
  await act(async () => list().init({}, { bundle: ['a'], brand: ['b'] }));
  for (let left = 3; left > 0; left--) await answer(last(), 'none', 0);
  expect(requests.map(({ variables }) => variables.facets)).toEqual([{ bundle: ['a'], brand: ['b'] }, { bundle: ['a'] }, {}]);
  expect([list().dataLoading, list().items]).toEqual([false, []]);
});

test('without internet the library shows what the device keeps, by kind', async () => {
  const kept = [Bundle.Article, Bundle.ZoomWebinar, Bundle.Article, Bundle.Webinar];
  for (const [index, bundle] of kept.entries()) await offlineContent.saveItem({ id: String(index), bundle });
  setOnline(false);
  const { requests, list, ids } = await openList(FilterId.Bookmarks);
  await act(async () => list().init({}));
  await waitFor(() => expect(ids()).toHaveLength(4));
  expect(list().facetsData[0]?.items?.map(({ id, count }) => [id, count])).toEqual([
    ['article', 2],
    ['webinar_event', 2],
  ]);
  await act(async () => list().updateCategory('webinar_event'));
  await waitFor(() => expect(ids().toSorted()).toEqual(['1', '3']));
  expect(requests).toEqual([]);
});

test('a library whose copies are being read as the internet comes back asks the backend', async () => {
  setOnline(false);
  await offlineContent.saveItem({ id: 'kept', bundle: Bundle.Article });
  const { requests, last, answer, list, ids } = await openList(FilterId.Bookmarks);
  let tell = (_: never[]) => undefined as void;
  jest.spyOn(offlineContent, 'getAll').mockReturnValueOnce(new Promise((resolve) => (tell = resolve)));
  await act(async () => list().init({}));
  await act(async () => setOnline(true));
  await act(async () => tell([]));
  expect(requests).toHaveLength(1);
  await act(async () => last().answer.error(new TypeError('Failed to fetch')));
  await waitFor(() => expect(ids()).toContain('kept'));
  await act(async () => comeBack());
  await answer(last());
  expect(ids()).toHaveLength(12);
});

test('a library that the backend gave stays whole without internet, whatever the device keeps of it', async () => {
  const { last, answer, list, ids } = await openList(FilterId.Bookmarks);
  await act(async () => list().init({}));
  await answer(last());
  act(() => setOnline(false));
  await act(async () => list().refetchShown());
  await act(async () => list().refetchData());
  expect([ids().length, list().dataLoading]).toEqual([12, false]);
});

test('while the backend gives no answer, the library shows what the device keeps, and its own list once that is back', async () => {
  const kept = ['a', 'b'];
  for (const id of kept) await offlineContent.saveItem({ id, bundle: Bundle.Article });
  const { requests, last, answer, list, ids } = await openList(FilterId.Bookmarks);
  const fail = () => act(async () => last().answer.error(new TypeError('Failed to fetch')));
  await act(async () => list().init({}));
  await fail();
  await waitFor(() => expect(ids()).toEqual(expect.arrayContaining(kept)));
  await act(async () => comeBack());
  await answer(last());
  expect([requests.length, ids().length, ids()[0]]).toEqual([2, 12, 'item 0']);

  // What is on show stays.
  await act(async () => list().loadNextPage());
  await fail();
  expect([ids().length, list().error?.message]).toEqual([12, 'Failed to fetch']);
});

test('a library is read on without internet, and lacks nothing once that is back, however little the backend gives at once', async () => {
  for (let index = 15; index < 45; index++) await offlineContent.saveItem({ id: `item ${index}`, bundle: Bundle.Article });
  const { last, answer, list, ids } = await openList(FilterId.Bookmarks);
  await act(async () => list().init({}));
  await answer(last());
  act(() => setOnline(false));
  for (const length of [24, 36]) {
    await act(async () => list().loadNextPage());
    await waitFor(() => expect(ids()).toHaveLength(length));
  }
  act(() => setOnline(true));
  await answer({ ...last(), variables: { page: { offset: 0, limit: 15 } } });
  await act(async () => list().loadNextPage());
  await answer(last());
  expect(ids()).toEqual(Array.from({ length: 30 }, (_, index) => `item ${index}`));
});
