/*
 * Checks how hero pictures are fetched, shared and shown, with a scripted Apollo link in place of
 * the backend. The request and the picture store live at module level and outlast each test, so
 * the order of the tests matters and each one leaves the brand unset. Tests that need a silent or
 * late answer hold a Subject and settle it by hand. The brand import comes first, so it is
 * evaluated before the modules that read the configuration as they load.
 */
import '@/testing/brand';
import { ApolloLink, Observable } from '@apollo/client';
import { Subject } from 'rxjs';
import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react';
import { Brightness, PageType } from '@/platform/api/generated/schema';
import { setMonobrandData } from '@/platform/config/store';
import { InternetContextProvider } from '@/platform/utils/InternetContext';
import { comeBack } from '@/testing/connectivity';
import { testScreen } from '@/testing/screen';
import { HeroImage } from './HeroImage';
import { heroImagesVar, initHeroImagesStore } from './heroImages';
import { LoadingOverlay } from './LoadingOverlay';
import { useHeroImageWithLoading } from './useHeroImage';

// Jest hoists this call above the imports, hence the require inside the factory. comeBack is
// imported from the same replacement module, which is how it can drive the connection.
jest.mock('@/platform/device/connectivity', () => require('@/testing/connectivity'));

/**
 * Serves as both the mobile and the tablet picture, so the tests do not depend on the device kind.
 */
const picture = 'https://pictures.test/hero.png';
const heroes = [PageType.Login, PageType.Badges, PageType.Social].map((pageType) => ({
  __typename: 'HeroImage',
  pageType,
  backgrounds: { __typename: 'Backgrounds', mobile: picture, tablet: picture, desktop: null },
  settings: { __typename: 'HeroImageSettings', brightness: Brightness.Light },
}));

/**
 * Neither list is ever cleared, and the second test compares them whole. A test that used this
 * backend before it would break those expectations.
 */
const offsets: number[] = [];
const brands: unknown[] = [];
const backend = new ApolloLink(({ variables }) => {
  offsets.push(variables.page.offset);
  brands.push(variables.filters.brand);
  // A total of 23 in pages of ten makes three requests. The first two pages repeat the login
  // picture, so the badges picture arrives only with the last page, at offset 20.
  const items = variables.page.offset === 20 ? heroes : Array(10).fill(heroes[0]);
  const meta = { __typename: 'Meta', total: 23, offset: variables.page.offset, limit: 10 };
  return new Observable((observer) => {
    observer.next({ data: { heroImages: { __typename: 'HeroImagePage', items, meta } } });
    observer.complete();
  });
});

test('a page stops waiting for a picture that does not come', async () => {
  jest.useFakeTimers();
  // A Subject that emits nothing keeps the request pending until the test ends it.
  const silence = new Subject<ApolloLink.Result>();
  const { TestScreen } = testScreen(new ApolloLink(() => silence));
  const { result, unmount } = renderHook(() => useHeroImageWithLoading(PageType.Login), { wrapper: TestScreen });
  expect(result.current.heroLoading).toBe(true);
  // Matches the limit that loadHeroImages sets on waiting; the request itself goes on after it.
  await act(() => jest.advanceTimersByTimeAsync(3000));
  expect(result.current.heroLoading).toBe(false);
  jest.spyOn(console, 'warn').mockImplementation();
  // The failure clears the stored request. Left pending, it would be reused by the next test,
  // which has the same undefined brand, and no offsets would be recorded.
  await act(async () => silence.error(new Error('no answer')));
  unmount();
  jest.useRealTimers();
});

// Surveys is absent from the answers and stands for a page type without a picture; mounting it
// again must not ask the backend once more.
test('all pictures come with one round of requests, also for page types that have none and for the session that follows', async () => {
  const { TestScreen, client } = testScreen(backend);
  const page = (
    <TestScreen>
      <HeroImage pageType={PageType.Badges} titleText="Badges" testID="badges" />
      <HeroImage pageType={PageType.Surveys} titleText="Surveys" testID="surveys" />
    </TestScreen>
  );
  const { unmount } = render(page);
  // Lets the pending promises settle, so that all three pages have arrived before the unmount.
  await act(async () => undefined);
  unmount();
  render(page);
  await act(async () => undefined);
  // The pictures themselves never load here.
  void initHeroImagesStore(client);
  await act(async () => undefined);
  expect(offsets).toEqual([0, 10, 20]);

  // What was asked for before the brand was known may show other brands.
  setMonobrandData({ id: '7', uuid: 'own' });
  // The stored request belongs to another brand, so it is dropped and three new ones carry "7".
  void initHeroImagesStore(client);
  await act(async () => undefined);
  expect(brands).toEqual([undefined, undefined, undefined, '7', '7', '7']);
  setMonobrandData(undefined);
});

// The first call starts without a brand and stays open while the second, for brand "8", fills the
// store.
test("an answer from before the brand was known does not replace the brand's pictures", async () => {
  const late = new Subject<ApolloLink.Result>();
  void initHeroImagesStore(testScreen(new ApolloLink(() => late)).client);
  setMonobrandData({ id: '8', uuid: 'own' });
  void initHeroImagesStore(testScreen(backend).client);
  await act(async () => undefined);
  const own = heroImagesVar();
  expect(own).toHaveProperty(PageType.Badges);
  // A total of zero ends the late round after a single page, with no pictures to offer.
  const meta = { __typename: 'Meta', total: 0, offset: 0, limit: 10 };
  await act(async () => {
    late.next({ data: { heroImages: { __typename: 'HeroImagePage', items: [], meta } } });
    late.complete();
  });
  // Compares identity and not content: each write to the store hands it a new object, so even a
  // harmless merge would be caught.
  expect(heroImagesVar()).toBe(own);
  setMonobrandData(undefined);
});

test("the title is dark until a picture comes, light on the build's own after two failures, and then as the picture says", async () => {
  const { TestScreen } = testScreen(backend);
  render(
    <InternetContextProvider>
      <HeroImage pageType={PageType.Badges} titleText="Badges" testID="badges" />
    </InternetContextProvider>,
    { wrapper: TestScreen },
  );
  // Computed afresh at each call, as the title's style changes between the steps.
  const color = () => getComputedStyle(screen.getByTestId('badges-hero-title')).color;
  const remote = () => [...document.querySelectorAll('img')].find(({ src }) => src === picture);
  await waitFor(() => expect(remote()).toBeDefined());
  const [dark, light] = ['rgb(3, 0, 0)', 'rgb(255, 255, 255)'];
  expect(color()).toBe(dark);
  // After this first failure the picture leaves the page and is requested again, and the title
  // stays dark meanwhile.
  fireEvent.error(remote()!);
  await waitFor(() => expect(remote()).toBeUndefined());
  expect(color()).toBe(dark);
  await waitFor(() => expect(remote()).toBeDefined(), { timeout: 3000 });
  fireEvent.error(remote()!);
  // Now the address counts as failed, so the build's own picture shows and the title takes its
  // default, white.
  await waitFor(() => expect(color()).toBe(light));
  // Regaining the connection forgets the failure, so the picture is awaited again on a white
  // ground.
  act(comeBack);
  await waitFor(() => expect(remote()).toBeDefined());
  expect(color()).toBe(dark);
  fireEvent.load(remote()!);
  // Dark once more, but for another reason: the loaded picture declares itself light, and that
  // calls for black text.
  expect(color()).toBe(dark);
});

test('the veil of a page with a transparent header is white', () => {
  render(<LoadingOverlay backgroundColor="transparent" testID="page" />);
  // The veil's own element has no test id, so it is reached through the spinner inside it.
  const veil = screen.getByTestId('page-loading-overlay-spinner').parentElement!;
  expect(getComputedStyle(veil).backgroundColor).toBe('rgba(255, 255, 255, 0.85)');
});
