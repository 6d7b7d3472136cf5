import '@/testing/brand';
import { useNavigation } from '@react-navigation/native';
import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react';
import { appInfo } from '@/platform/device/appInfo';
import { SessionContextProvider } from '@/platform/storage/SessionContext';
import { bottomTabListener } from './bottomTabListener';
import { NewFeaturesTooltip } from './NewFeaturesTooltip';
import { useFlatListTabNavigation } from './tabScroll';
import { enterAs } from '@/testing/session';

jest.mock('@react-navigation/native', () => ({ ...jest.requireActual('@react-navigation/native'), useNavigation: jest.fn() }));

const features = ['notificationCenter'] as const;

async function openApp(version: string) {
  Object.assign(appInfo, { version });
  const { unmount } = render(
    <SessionContextProvider>
      <NewFeaturesTooltip featuresId={features} testID="hint">
        <p>More</p>
      </NewFeaturesTooltip>
    </SessionContextProvider>,
  );
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  return unmount;
}

test('the version that brings a feature points at it until the user has seen the hint', async () => {
  enterAs('mia@example.com');
  (await openApp('1.8.0'))();
  expect(screen.queryByTestId('hint-content')).toBeNull();

  const close = await openApp('1.7.3');
  fireEvent.click(await screen.findByTestId('hint-content-cta'));
  await waitFor(() => expect(screen.queryByTestId('hint-content')).toBeNull());
  close();

  (await openApp('1.7.3'))();
  expect(screen.queryByTestId('hint-content')).toBeNull();
});

test('a tab opens once every listener has agreed', () => {
  const open = jest.fn();
  const answers: (() => void)[] = [];
  const listener = { resolver: ({ resolve }: { resolve: () => void }) => void answers.push(resolve) };
  const removers = [bottomTabListener.addListener(listener), bottomTabListener.addListener({ resolver: ({ resolve }) => resolve() })];

  bottomTabListener.notifyListeners(open, 'Home');
  expect(open).not.toHaveBeenCalled();
  answers[0]!();
  expect(open).toHaveBeenCalledTimes(1);

  removers.forEach((remove) => remove());
  bottomTabListener.notifyListeners(open, 'Home');
  expect(open).toHaveBeenCalledTimes(2);
});

test('a press on its tab brings a page back to its top, but not from another tab', () => {
  const heard: Record<string, () => void> = {};
  const addListener = (name: string, listener: () => void) => {
    heard[name] = listener;
    return () => delete heard[name];
  };
  let isFocused = true;
  jest.mocked(useNavigation).mockReturnValue({ addListener, isFocused: () => isFocused, getParent: () => ({ addListener }) });
  const scrollToOffset = jest.fn();
  renderHook(() => useFlatListTabNavigation({ current: { scrollToOffset } }, 'Home'));

  heard.tabPress?.();
  expect(scrollToOffset).toHaveBeenCalledTimes(1);
  isFocused = false;
  heard.tabPress?.();
  expect(scrollToOffset).toHaveBeenCalledTimes(1);
});
