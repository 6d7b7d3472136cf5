import '@/testing/brand';
import { act, render, screen } from '@testing-library/react';
import { PNG } from '@/platform/config/assets';
import type { PictureProps } from '@/platform/device/picture';
import { fastAccess } from '@/platform/offline/fastAccess';
import { InternetContextProvider } from '@/platform/utils/InternetContext';
import { setOnline } from '@/testing/connectivity';
import { Image } from './Image';

let picture: PictureProps;
jest.mock('@/platform/device/picture', () => ({
  Picture: (props: PictureProps) => {
    picture = props;
    return null;
  },
}));

jest.mock('@/platform/device/connectivity', () => require('@/testing/connectivity'));

const goOnline = (isInternetReachable: boolean) => act(() => setOnline(isInternetReachable));
const fail = () => act(() => picture.onError?.({ error: 'Not found' }));
const shown = () => (picture.source as { uri?: string } | null)?.uri ?? picture.source;
const image = (uri?: string) => (
  <InternetContextProvider>
    <Image uri={uri} style={{ width: 300 }} testID="picture">
      <input />
    </Image>
  </InternetContextProvider>
);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a picture is tried twice, and another one starts afresh below what lies on it', () => {
  const { rerender } = render(image());
  const field = screen.getByRole('textbox');
  rerender(image('http://pictures.test/a.png'));
  goOnline(true);
  expect(shown()).toBe('https://pictures.test/a.png');
  fail();
  expect(shown()).toBeNull();
  act(() => jest.advanceTimersByTime(1000));
  expect(shown()).toBe('https://pictures.test/a.png');
  fail();
  expect(shown()).toBe(PNG.FallBackImage);
  act(() => jest.advanceTimersByTime(60_000));
  expect(shown()).toBe(PNG.FallBackImage);

  rerender(image('https://pictures.test/b.png'));
  expect(shown()).toBe('https://pictures.test/b.png');
  expect(screen.getByRole('textbox')).toBe(field);
});

test('a picture that failed offline returns with the internet', () => {
  render(image('https://pictures.test/a.png'));
  goOnline(false);
  fail();
  expect(shown()).toBe(PNG.FallBackImage);
  goOnline(true);
  expect(shown()).toBe('https://pictures.test/a.png');
  fail();
  expect(shown()).toBeNull();
});

test('the downloaded copy comes first, in its own proportions', () => {
  fastAccess['https://pictures.test/a.png'] = 'file:///a.png';
  const { container } = render(image('http://pictures.test/a.png'));
  const height = () => (container.firstElementChild as HTMLElement).style.height || getComputedStyle(container.firstElementChild!).height;
  expect([shown(), height(), screen.queryByTestId('picture-loading-spinner') !== null]).toEqual(['file:///a.png', '100px', true]);
  act(() => picture.onLoad?.({ cacheType: 'none', source: { url: '', width: 1200, height: 800, mediaType: null } }));
  expect([height(), screen.queryByTestId('picture-loading-spinner')]).toEqual(['200px', null]);
});
