import '@/testing/brand';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { persistentStore } from '@/platform/device/persistentStore';
import { restartApp } from '@/platform/device/restart';
import * as storage from '@/platform/storage/secureStorage';
import { SPStorage } from '@/platform/storage/SPStorage';
import { Content } from './Content';
import { Navigation } from './Navigation';

jest.mock('@/platform/device/restart', () => ({ restartApp: jest.fn() }));
beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(console, 'warn').mockImplementation();
});

const getClient = async () => new ApolloClient({ cache: new InMemoryCache(), link: ApolloLink.empty() });
const start = async () => {
  const view = render(<Content getClient={getClient} NavigatorComponent={<p>Screens</p>} />);
  await screen.findByText('Screens');
  view.unmount();
};

test('until the first login, a start forgets what an earlier installation loaded', async () => {
  const store = new SPStorage();
  store.setItem('graphql-cache', 'old');
  await start();
  expect(await store.getItem('graphql-cache')).toBeUndefined();

  await persistentStore.setItem('firstLaunch', '1');
  store.setItem('graphql-cache', 'own');
  await start();
  expect(await store.getItem('graphql-cache')).toBe('own');
});

test('the app starts also when the old data cannot be removed', async () => {
  await persistentStore.removeItem('firstLaunch');
  jest.spyOn(storage, 'clearAllSecureData').mockRejectedValue(new Error('The store is locked'));
  await start();
});

test('one failure starts the screens over, a second one offers to restart the app', async () => {
  const failures = { left: 1 };
  const Screens = () => {
    if (failures.left-- > 0) throw new Error('Broken');
    return <p>Screens</p>;
  };
  const { unmount } = render(<Navigation NavigatorComponent={<Screens />} />);
  await screen.findByText('Screens');
  unmount();

  failures.left = Infinity;
  render(<Navigation NavigatorComponent={<Screens />} />);
  await act(async () => undefined);
  fireEvent.click(screen.getByTestId('app-failure-button'));
  expect(restartApp).toHaveBeenCalled();
});
