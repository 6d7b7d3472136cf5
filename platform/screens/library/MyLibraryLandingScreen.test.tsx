import '@/testing/brand';
import { ApolloLink } from '@apollo/client';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { NEVER, type Observable, of, throwError } from 'rxjs';
import { FlagType } from '@/platform/api/generated/schema';
import { toggleMark } from '@/platform/marks/marks';
import { InternetContextProvider } from '@/platform/utils/InternetContext';
import { testScreen } from '@/testing/screen';
import { MyLibraryLandingScreen } from './MyLibraryLandingScreen';

jest.mock('@/platform/device/connectivity', () => require('@/testing/connectivity'));

const names = { name: 'Products', uuid: '1', sourceName: null, translationKey: null };
const products = { __typename: 'FacetItem', id: '1', ...names, count: 1, active: false, children: null };

function openLibrary(kinds: object[], loadKind: () => Observable<ApolloLink.Result> = () => NEVER) {
  const backend = new ApolloLink(({ operationName }) => {
    if (operationName === 'PageBookmarks') return loadKind();
    if (operationName !== 'FacetsBookmarks') return NEVER;
    const facets = [{ __typename: 'Facet', field: 'bundle', label: null, items: [...kinds] }];
    return of({ data: { nextPage: { __typename: 'BookmarksPage', facets, meta: null } } });
  });
  const { navigation, TestScreen } = testScreen(backend);
  const library = (
    <InternetContextProvider>
      <MyLibraryLandingScreen />
    </InternetContextProvider>
  );
  render(library, { wrapper: TestScreen });
  return navigation;
}

test('whoever bookmarks something above the empty library finds its kind there on the way back', async () => {
  const kinds: object[] = [];
  const navigation = openLibrary(kinds);
  await screen.findByTestId('my-library-landing-no-content');
  act(() => navigation.navigate('Above'));
  kinds.push(products);
  await act(() => toggleMark(FlagType.Bookmark, 'a', async (flagged) => ({ flagged })));
  act(() => navigation.goBack());
  await screen.findByTestId('my-library-landing-0-loading-spinner');
});

test('a kind of bookmarks that does not load is no empty kind, and comes with a press', async () => {
  for (const level of ['warn', 'error'] as const) jest.spyOn(console, level).mockImplementation();
  let isDown = true;
  const items = [{ __typename: 'ExtendedEntityTeaser', id: '1', uuid: '1', name: 'Red Lips' }];
  const page = { __typename: 'BookmarksPage', items, meta: { __typename: 'Meta', total: 1, offset: 0, limit: 6 } };
  openLibrary([products], () => (isDown ? throwError(() => new TypeError('Failed to fetch')) : of({ data: { nextPage: page } })));
  await screen.findByTestId('my-library-landing-0-failure');
  screen.getByText('PRODUCTS');
  isDown = false;
  fireEvent.click(screen.getByText('Refresh'));
  await screen.findByText('Red Lips');
});
