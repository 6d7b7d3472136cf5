import '@/testing/brand';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { appInfo } from '@/platform/device/appInfo';
import { SessionContextProvider } from '@/platform/storage/SessionContext';
import { sessionStorage } from '@/platform/storage/sessionStorage';
import { bottomTabListener } from './bottomTabListener';
import { NewFeaturesTooltip } from './NewFeaturesTooltip';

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
  sessionStorage.setItem('email', 'mia@example.com');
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
