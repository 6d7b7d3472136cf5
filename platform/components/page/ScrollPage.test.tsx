import '@/testing/brand';
import { act, fireEvent, render, screen } from '@testing-library/react';
import type { MessageKey } from '@/platform/translations/messages';
import { InternetContextProvider } from '@/platform/utils/InternetContext';
import { setOnline } from '@/testing/connectivity';
import { testScreen } from '@/testing/screen';
import { ScrollPage } from './ScrollPage';

jest.mock('@/platform/device/connectivity', () => require('@/testing/connectivity'));

test('the first load runs once, and after a failure only on request or when the internet returns', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const { TestScreen } = testScreen();
  let finish: { resolve: () => void; reject: (reason: Error) => void };
  const onInit = jest.fn(
    () =>
      new Promise<void>((resolve, reject) => {
        finish = { resolve, reject };
      }),
  );
  const page = () => (
    <InternetContextProvider>
      <TestScreen>
        <ScrollPage headerType="title-header" headerTitle="navigation.items.lessons" onInit={() => onInit()} testID="page" />
      </TestScreen>
    </InternetContextProvider>
  );
  const veil = () => screen.queryByTestId('page-loading-overlay-spinner');
  const fail = () => act(async () => finish.reject(new Error('No answer')));

  const { rerender } = render(page());
  rerender(page());
  await act(async () => undefined);
  expect(onInit).toHaveBeenCalledTimes(1);
  expect(veil()).toBeTruthy();

  await fail();
  rerender(page());
  expect(onInit).toHaveBeenCalledTimes(1);
  expect(veil()).toBeNull();

  fireEvent.click(screen.getByTestId('page-load-failure-button'));
  expect(onInit).toHaveBeenCalledTimes(2);
  await fail();

  await act(async () => setOnline(false));
  await act(async () => setOnline(true));
  expect(onInit).toHaveBeenCalledTimes(3);
  await act(async () => finish.resolve());
  rerender(page());
  expect(onInit).toHaveBeenCalledTimes(3);
  expect(screen.queryByTestId('page-load-failure')).toBeNull();
});

test('the floating header comes in on the way back up, and only another item moves the page to its top', async () => {
  jest.useFakeTimers();
  const { TestScreen, navigation } = testScreen();
  const page = (title: MessageKey, id = '1') => (
    <TestScreen>
      <ScrollPage headerType="title-header" headerTitle={title} headerContent={{ id }} headerBackButton testID="page">
        <p>Content</p>
      </ScrollPage>
    </TestScreen>
  );
  const { rerender } = render(page('navigation.items.lessons'));
  await act(async () => undefined);
  const scroller = screen.getByText('Content').closest<HTMLElement>('[class*="overflowY"]')!;
  const scrollTo = (offset: number) => {
    scroller.scrollTop = offset;
    fireEvent.scroll(scroller);
    act(() => jest.advanceTimersByTime(200));
  };
  const isFloating = () => Boolean(screen.queryAllByRole('button', { name: 'Back' })[1]);

  const seen = [0, 400, 380, 900, 880, 1000, 0].map((offset) => {
    scrollTo(offset);
    return isFloating();
  });
  expect(seen).toEqual([false, false, false, false, true, false, false]);

  const scrolls = jest.fn();
  Object.assign(scroller, { scroll: scrolls });
  rerender(page('navigation.items.videos'));
  // Comments that have been scrolled to say so in the parameters.
  act(() => navigation.setParams({ scrollToComments: false }));
  expect(scrolls).not.toHaveBeenCalled();
  rerender(page('navigation.items.videos', '2'));
  expect(scrolls).toHaveBeenCalledTimes(1);
});

test('keys and screen readers come to a title that stays first, and to the footer last', async () => {
  const { TestScreen } = testScreen();
  const { container } = render(
    <TestScreen>
      <ScrollPage headerType="sticky-title-header" headerTitle="navigation.items.lessons" footer={<p>Footer</p>} testID="page">
        <p>Content</p>
      </ScrollPage>
    </TestScreen>,
  );
  await act(async () => undefined);
  expect(container.textContent).toMatch(/^LessonsContentFooter/);
});
