/*
 * Renders the library's landing screen against a fake backend and checks that loading, failure,
 * emptiness and offline copies are told apart. openLibrary builds the backend from functions, so a
 * test can change an answer after the screen is up. The brand import stands first because the
 * screen reads its brand configuration while its module loads.
 */
import '@/testing/brand';
import { ApolloLink } from '@apollo/client';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { NEVER, type Observable, of, Subject, throwError } from 'rxjs';
import { Bundle, FlagType } from '@/platform/api/generated/schema';
import { createOfflineStub } from '@/platform/offline/createOfflineStub';
import { OfflineContext } from '@/platform/offline/OfflineContext';
import { OfflineEntityStatus } from '@/platform/offline/records/entity';
import { offlineContent } from '@/platform/offline/records/offlineContent';
import { toggleMark } from '@/platform/marks/marks';
import { InternetContextProvider } from '@/platform/utils/InternetContext';
import { comeBack } from '@/testing/connectivity';
import { testScreen } from '@/testing/screen';
import { MyLibraryLandingScreen } from './MyLibraryLandingScreen';

// The factory is hoisted above the imports, so it has to require the replacement itself. The
// `comeBack` imported here comes from that same module and so acts on the connectivity the screen
// sees.
jest.mock('@/platform/device/connectivity', () => require('@/testing/connectivity'));

const names = { name: 'Products', uuid: '1', sourceName: null, translationKey: null };
const products = { __typename: 'FacetItem', id: '1', ...names, count: 1, active: false, children: null };

/**
 * Reports each item as downloaded, whatever its id.
 */
const offlineManager = { ...createOfflineStub(), getItemDownloadingStatus: async () => OfflineEntityStatus.Success };

/**
 * Without `kinds` the answer has no facets at all, which is a failed load, not an empty library.
 * The default `loadKind` gives no answer, so a kind's row stays in its loading state.
 */
function openLibrary(kinds?: object[], loadKind: () => Observable<ApolloLink.Result> = () => NEVER, isDown = () => false) {
  // Operations other than these two stay unanswered, so they can neither fail a test nor change
  // the screen.
  const backend = new ApolloLink(({ operationName }) => {
    if (operationName === 'PageBookmarks') return loadKind();
    if (operationName !== 'FacetsBookmarks') return NEVER;
    if (isDown()) return throwError(() => new TypeError('Failed to fetch'));
    // Copies the list at each request, so a kind pushed later shows up in the next answer and not
    // in one already given.
    const facets = kinds && [{ __typename: 'Facet', field: 'bundle', label: null, items: [...kinds] }];
    return of({ data: { nextPage: { __typename: 'BookmarksPage', facets, meta: null } } });
  });
  const { navigation, TestScreen } = testScreen(backend);
  const library = (
    <InternetContextProvider>
      <OfflineContext value={{ offlineManager }}>
        <MyLibraryLandingScreen />
      </OfflineContext>
    </InternetContextProvider>
  );
  // The navigation is handed back so that a test can leave the screen and return.
  render(library, { wrapper: TestScreen });
  return navigation;
}

// The screen stays mounted under 'Above', so its first load alone would leave it empty. The
// spinner of row 0 proves that the kinds were asked for again.
test('whoever bookmarks something above the empty library finds its kind there on the way back', async () => {
  const kinds: object[] = [];
  const navigation = openLibrary(kinds);
  await screen.findByTestId('my-library-landing-no-content');
  act(() => navigation.navigate('Above'));
  // Must come before the toggle, whose new bookmark version sets off the reload.
  kinds.push(products);
  await act(() => toggleMark(FlagType.Bookmark, 'a', async (flagged) => ({ flagged })));
  act(() => navigation.goBack());
  await screen.findByTestId('my-library-landing-0-loading-spinner');
});

// No kinds are passed, and the page has to offer its retry button in place of the empty text.
test('a library whose kinds do not load is no empty one', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  openLibrary();
  await screen.findByTestId('my-library-landing-load-failure-button');
});

test('a kind of bookmarks that does not load is no empty kind, and comes with a press', async () => {
  for (const level of ['warn', 'error'] as const) jest.spyOn(console, level).mockImplementation();
  // Read at each request, so the retry after the flip gets the page while the first request
  // failed.
  let isDown = true;
  const items = [{ __typename: 'ExtendedEntityTeaser', id: '1', uuid: '1', name: 'Red Lips' }];
  const page = { __typename: 'BookmarksPage', items, meta: { __typename: 'Meta', total: 1, offset: 0, limit: 6 } };
  openLibrary([products], () => (isDown ? throwError(() => new TypeError('Failed to fetch')) : of({ data: { nextPage: page } })));
  await screen.findByTestId('my-library-landing-0-failure');
  // The failed row still names its kind, in capitals.
  screen.getByText('PRODUCTS');
  isDown = false;
  fireEvent.click(screen.getByText('Refresh'));
  await screen.findByText('Red Lips');
});

test('a library that opened from the device shows its copies until the backend’s list is there', async () => {
  for (const level of ['warn', 'error'] as const) jest.spyOn(console, level).mockImplementation();
  await offlineContent.saveItem({ id: '1', uuid: '1', bundle: Bundle.Article, name: 'Old Lips' });
  let isDown = true;
  // Holds the answer back, which opens a gap between request and result in which the old copy can
  // be checked.
  const answer = new Subject<ApolloLink.Result>();
  const loadKind = jest.fn(() => answer);
  openLibrary([{ ...products, id: 'article' }], loadKind, () => isDown);
  await screen.findByText('Old Lips');
  isDown = false;
  act(comeBack);
  // Waits for the request to leave, so that the next check falls between question and answer.
  await waitFor(() => expect(loadKind).toHaveBeenCalled());
  // getByText does not wait: the copy has to be on screen right now, with no spinner in between.
  screen.getByText('Old Lips');
  const items = [{ __typename: 'ExtendedEntityTeaser', id: '1', uuid: '1', name: 'Red Lips' }];
  const meta = { __typename: 'Meta', total: 1, offset: 0, limit: 6 };
  await act(async () => answer.next({ data: { nextPage: { __typename: 'BookmarksPage', items, meta } } }));
  await screen.findByText('Red Lips');
});
