import '@/testing/brand';
import { MockedProvider } from '@apollo/client/testing/react';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { SessionContextProvider } from '@/platform/storage/SessionContext';
import { filmListeners, inactivityListeners, noteOpenPage } from '@/platform/utils/appEvents';
import { InternetContextProvider } from '@/platform/utils/InternetContext';
import { setOnline } from '@/testing/connectivity';
import { DeviceIntegrity } from './DeviceIntegrity';
import { InactivityTimeout } from './InactivityTimeout';
import { withAuth } from './wrappers/withAuth';
import { enterAs } from '@/testing/session';

jest.mock('@/platform/device/connectivity', () => require('@/testing/connectivity'));
jest.mock('@/platform/device/integrity', () => ({ isDeviceCompromised: () => true }));
jest.mock('@/platform/tracker/TrackerContext', () => ({ useTracker: () => ({ isInitialized: true }) }));
jest.mock('@/platform/profile/currentUser', () => ({ useUserSession: () => undefined }));
const mockSync = jest.fn(async () => undefined);
jest.mock('@/platform/marks/bookmarks', () => ({ syncOfflineBookmarks: () => mockSync(), showKnownBookmarks: async () => undefined }));
jest.mock('@/platform/components/heroes/heroImages', () => ({ initHeroImagesStore: async () => undefined }));

beforeEach(() => void jest.useFakeTimers());
const letPass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

test('a compromised device shows nothing', () => {
  render(
    <DeviceIntegrity>
      <p>Screens</p>
    </DeviceIntegrity>,
  );
  expect(screen.queryByText('Screens')).toBeNull();
});

test('what was done offline is sent as soon as there is internet, and the screen keeps its properties', () => {
  enterAs('mia@example.com');
  const Screen = withAuth(({ title }: { title: string }) => <p>{title}</p>);
  render(
    <InternetContextProvider>
      <SessionContextProvider>
        <MockedProvider>
          <Screen title="Dashboard" />
        </MockedProvider>
      </SessionContextProvider>
    </InternetContextProvider>,
  );
  expect(screen.getByText('Dashboard')).toBeTruthy();
  const goOnline = (isInternetReachable: boolean) => act(() => setOnline(isInternetReachable));

  goOnline(true);
  letPass(2000);
  goOnline(false);
  letPass(4000);
  expect(mockSync).not.toHaveBeenCalled();
  goOnline(true);
  letPass(6000);
  expect(mockSync).toHaveBeenCalledTimes(1);
});

test('somebody who has walked away is reported once, and from an open page only after half an hour', () => {
  const onInactive = jest.fn();
  const stop = inactivityListeners.add(onInactive);
  render(
    <InactivityTimeout>
      <p>Screens</p>
    </InactivityTimeout>,
  );
  const closePage = noteOpenPage();
  letPass(28 * 60_000);
  expect(onInactive).not.toHaveBeenCalled();
  letPass(3 * 60_000);
  expect(onInactive).toHaveBeenCalledTimes(1);
  closePage();
  letPass(60 * 60_000);
  expect(onInactive).toHaveBeenCalledTimes(1);
  stop();
});

test.each([
  ['a film that moves on', () => filmListeners.notify()],
  ['the wheel of a mouse', () => void fireEvent.wheel(screen.getByText('Screens'))],
])('%s counts as use of the device, but not where that has slept for a night', (_, use) => {
  const onInactive = jest.fn();
  const stop = inactivityListeners.add(onInactive);
  render(
    <InactivityTimeout>
      <p>Screens</p>
    </InactivityTimeout>,
  );
  for (let minutes = 0; minutes < 60; minutes += 10) {
    letPass(10 * 60_000);
    use();
  }
  expect(onInactive).not.toHaveBeenCalled();
  jest.setSystemTime(Date.now() + 12 * 60 * 60_000);
  use();
  expect(onInactive).toHaveBeenCalledTimes(1);
  stop();
});
