import '@/testing/brand';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { createRef } from 'react';
import { Text } from 'react-native';
import { setOnline } from '@/testing/connectivity';
import { testScreen } from '@/testing/screen';
import { ListPage, type ListPageHandle } from './ListPage';
import type { ListLoaders } from './usePagedList';

jest.mock('@/platform/device/connectivity', () => require('@/testing/connectivity'));

type Item = { id: string };

const result = (ids: string, hasNextPage = false) => ({ items: [...ids].map((id) => ({ id })), hasNextPage });
const shown = () => screen.queryAllByTestId('item').map((element) => element.textContent);
const settle = () => act(async () => undefined);

function show(loaders: ListLoaders<Item>) {
  const { TestScreen } = testScreen();
  const ref = createRef<ListPageHandle>();
  const page = (id?: string) => (
    <TestScreen>
      <ListPage<Item>
        ref={ref}
        {...loaders}
        headerContent={id ? { id } : undefined}
        renderItem={({ item }) => <Text testID="item">{item.id}</Text>}
        emptyStateLabel="Nothing here"
        testID="list"
      />
    </TestScreen>
  );
  const { rerender } = render(page());
  return { list: () => ref.current!, rerender: (id?: string) => rerender(page(id)) };
}

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

test('a list that failed to load says so and can be asked for again', async () => {
  const onInit = jest.fn().mockRejectedValueOnce(new Error('No answer')).mockResolvedValue(result(''));
  show({ onInit });
  await settle();
  expect(screen.queryByTestId('list-no-content')).toBeNull();

  fireEvent.click(screen.getByTestId('list-load-failure-button'));
  await settle();
  expect(screen.queryByTestId('list-load-failure')).toBeNull();
  expect(screen.getByTestId('list-no-content').textContent).toBe('Nothing here');
});

test('a list that is sent to other items shows the old ones no more, also where the others fail', async () => {
  const onInit = async (choice: unknown) => (choice ? Promise.reject(new Error('No answer')) : result('ab'));
  const { list } = show({ onInit });
  await settle();
  expect(shown()).toEqual(['a', 'b']);
  await act(async () => list().reload('other'));
  expect(shown()).toEqual([]);
  screen.getByTestId('list-load-failure');
});

test('the next page follows without what is already there, and only another item moves the list to its top', async () => {
  const { rerender } = show({ onInit: async () => result('ab', true), onLoadMore: async () => result('bc') });
  await settle();
  fireEvent.click(screen.getByTestId('list-more-results-button'));
  await settle();
  expect(shown()).toEqual(['a', 'b', 'c']);
  expect(screen.queryByTestId('list-more-results-button')).toBeNull();

  const scrolls = jest.fn();
  Object.assign(Element.prototype, { scroll: scrolls });
  rerender();
  expect(scrolls).not.toHaveBeenCalled();
  rerender('2');
  expect(scrolls).toHaveBeenCalled();
});

test('a refresh wins over a next page that comes later', async () => {
  let arrive = (_: ReturnType<typeof result>) => {};
  const onLoadMore = () => new Promise<ReturnType<typeof result>>((resolve) => (arrive = resolve));
  const { list } = show({ onInit: async () => result('ab', true), onRefresh: async () => result('xy', true), onLoadMore });
  await settle();
  fireEvent.click(screen.getByTestId('list-more-results-button'));
  await act(() => list().refresh());
  await act(async () => arrive(result('c')));
  expect(shown()).toEqual(['x', 'y']);
});

test('a list is loaded anew after an outage, unless somebody has read on', async () => {
  show({ onInit: async () => result('ab'), onRefresh: async () => result('xy', true), onLoadMore: async () => result('z') });
  await settle();
  const loseLine = async () => {
    for (const isOnline of [false, true]) await act(async () => setOnline(isOnline));
    return shown();
  };
  expect(await loseLine()).toEqual(['x', 'y']);
  fireEvent.click(screen.getByTestId('list-more-results-button'));
  await settle();
  expect(await loseLine()).toEqual(['x', 'y', 'z']);
});
