import '@/testing/brand';
import { ApolloLink } from '@apollo/client';
import { act, render, screen } from '@testing-library/react';
import { NEVER, of } from 'rxjs';
import { FlagType } from '@/platform/api/generated/schema';
import { toggleMark } from '@/platform/marks/marks';
import { InternetContextProvider } from '@/platform/utils/InternetContext';
import { testScreen } from '@/testing/screen';
import { MyLibraryLandingScreen } from './MyLibraryLandingScreen';

jest.mock('@/platform/device/connectivity', () => require('@/testing/connectivity'));

test('whoever bookmarks something above the empty library finds its kind there on the way back', async () => {
  const kinds: object[] = [];
  const backend = new ApolloLink(({ operationName }) => {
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
  await screen.findByTestId('my-library-landing-no-content');
  act(() => navigation.navigate('Above'));
  const names = { name: 'Products', uuid: '1', sourceName: null, translationKey: null };
  kinds.push({ __typename: 'FacetItem', id: '1', ...names, count: 1, active: false, children: null });
  await act(() => toggleMark(FlagType.Bookmark, 'a', async (flagged) => ({ flagged })));
  act(() => navigation.goBack());
  await screen.findByTestId('my-library-landing-0-loading-spinner');
});
