import '@/testing/brand';
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { type ComponentProps, useState } from 'react';
import { AnalyticsContextProvider } from '@/platform/analytics/AnalyticsContext';
import { COLLECTIONS_FACET, FilterId } from '@/platform/constants/filters';
import { FiltersContextProvider } from '@/platform/filters/FiltersContext';
import { setOfflineActive } from '@/platform/offline/offlineActive';
import { InternetContextProvider } from '@/platform/utils/InternetContext';
import { setOnline } from '@/testing/connectivity';
import { openApp, takeEvents } from '@/testing/navigator';
import { Categories } from './Categories';
import { ClearAllButtonAE } from './ClearAllButton';

jest.mock('@/platform/device/connectivity', () => require('@/testing/connectivity'));
jest.mock('@/app/brand/constants/analytics', () => {
  const { analytics } = jest.requireActual('@/app/brand/constants/analytics').analytics;
  return { analytics: { analytics: { ...analytics, blankScreenParams: { screen_collection: '_empty_' } } } };
});

const facet = (field: string, active: string, ...names: string[]) => ({
  field,
  items: names.map((name) => ({ id: name, name, sourceName: name, active: name === active })),
});

type ListProps = ComponentProps<typeof Categories> & { filterId?: FilterId };

/** A list, of products where nothing else is said; the button beside its categories chooses the collection. */
function List({ filterId = FilterId.ProductCategories, ...props }: ListProps) {
  const [collection, setCollection] = useState('');
  const [category, updateCategory] = useState('Lips');
  const collections = facet(COLLECTIONS_FACET, collection, 'Summer', 'Winter');
  const facets = [facet('category', category, 'Lips', 'Eyes'), collections];
  const filters = {
    filterId,
    categoryField: 'category',
    selectedFacets: { category: [category] },
    updateCategory,
  };
  return (
    <AnalyticsContextProvider>
      <FiltersContextProvider data={{ ...filters, facets, facetsData: facets } as never}>
        <Categories {...props} aeMode="all" />
        <ClearAllButtonAE testID="clear" />
        <button onClick={() => setCollection('Summer')}>Summer</button>
      </FiltersContextProvider>
    </AnalyticsContextProvider>
  );
}

test('in a build that reports collections, events of a list name its collection beside its category', () => {
  openApp({
    'Products list': () => (
      <InternetContextProvider>
        <List />
      </InternetContextProvider>
    ),
  });
  const clearAfter = (choice: string) => {
    fireEvent.click(screen.getByText(choice));
    takeEvents();
    fireEvent.click(screen.getByTestId('clear'));
    return takeEvents('screen_subtype', 'screen_collection');
  };
  expect(['Lips', 'Summer', 'Eyes'].flatMap(clearAfter)).toEqual([
    ['filter_cleared', 'Lips', '_empty_'],
    ['filter_cleared', 'Lips', 'Summer'],
    ['filter_cleared', 'Eyes', 'Summer'],
  ]);
});

test('categories that are led back return to the one they began with', async () => {
  openApp({
    'Products list': () => (
      <InternetContextProvider>
        <List initialCategory="Eyes" isReset />
      </InternetContextProvider>
    ),
  });
  await waitFor(() => expect(screen.getByRole('tab', { selected: true }).textContent).toBe('Eyes'));
});

test.each([
  [null, false, true],
  [false, false, false],
  [false, true, true],
])('with internet %s and downloads %s, the library’s categories can be pressed: %s', (isOnline, isKept, canChoose) => {
  setOnline(isOnline);
  setOfflineActive(isKept);
  openApp({
    'My Library': () => (
      <InternetContextProvider>
        <List filterId={FilterId.Bookmarks} />
      </InternetContextProvider>
    ),
  });
  fireEvent.click(screen.getByText('Eyes'));
  expect(screen.getByRole('tab', { selected: true }).textContent).toBe(canChoose ? 'Eyes' : 'Lips');
});
