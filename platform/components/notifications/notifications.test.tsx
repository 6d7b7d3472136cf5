import '@/testing/brand';
import { act, fireEvent, screen } from '@testing-library/react';
import { userEvent } from '@testing-library/user-event';
import { useState } from 'react';
import { openLink } from '@/platform/links/openLink';
import { notificationEvents, type NotificationToast } from '@/platform/notifications/events';
import { NotificationsContext } from '@/platform/notifications/NotificationsContext';
import { openApp } from '@/testing/navigator';
import { Notification } from './Notification';
import { NotificationBell } from './NotificationBell';

jest.mock('@/platform/links/openLink', () => ({ openLink: jest.fn() }));

const show = (uid: string, toast?: Partial<NotificationToast>) =>
  act(() => notificationEvents.emit('show', { uid, desc: `Text of ${uid}`, ...toast }));
const texts = () => screen.queryAllByText(/^Text of/).map(({ textContent }) => textContent?.slice(-1));
const wait = (time: number) => act(() => jest.advanceTimersByTime(time));

test('each toast stays for five seconds of its own, or until it is closed or followed', () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  openApp({ Home: Notification, 'Lesson details': () => 'The lesson' });
  show('a');
  wait(3000);
  show('b');
  show('c');
  show('c');
  expect(texts()).toEqual(['a', 'b', 'c', 'c']);
  wait(2500);
  expect(texts()).toEqual(['b', 'c', 'c']);
  fireEvent.click(screen.getAllByLabelText('Close')[1]!);
  wait(500);
  expect(texts()).toEqual(['b']);
  wait(5000);

  show('d', { linkLabel: 'Email', openUrl: 'mailto:gifts@zaq.example' });
  fireEvent.click(screen.getByText('Email'));
  expect(openLink).toHaveBeenCalledWith('mailto:gifts@zaq.example');
  wait(500);
  expect(texts()).toEqual([]);

  // This build has no page for posts.
  show('e', { link: { route: 'Post details', params: { id: '1' } } });
  fireEvent.click(screen.getByText('Text of e'));
  expect(screen.queryByText('The lesson')).toBeNull();
  show('f', { link: { route: 'Lesson details', params: { lessonId: '1' } } });
  fireEvent.click(screen.getByText('Text of f'));
  expect(screen.getByText('The lesson')).toBeTruthy();
});

test('while somebody is busy, toasts wait, the last of them come afterwards, and what was on show before is over', async () => {
  jest.useFakeTimers();
  const Home = () => {
    const [isBusy, setBusy] = useState(false);
    return (
      <>
        <button onClick={() => setBusy(!isBusy)}>Turn</button>
        <Notification isHeld={isBusy} />
      </>
    );
  };
  openApp({ Home });
  const turn = () => fireEvent.click(screen.getByText('Turn'));
  for (const uid of 'abcde') show(uid);
  expect(texts()).toEqual([...'abcde']);
  wait(3000);
  turn();
  for (const uid of 'fghij') show(uid);
  wait(60_000);
  expect(texts()).toEqual([]);
  turn();
  expect(texts()).toEqual([...'ghij']);
  // Whoever presses at once means the page that has come up with them.
  const { click } = userEvent.setup({ advanceTimers: wait });
  await expect(click(screen.getAllByLabelText('Close')[0]!)).rejects.toThrow('pointer-events: none');
  // But not whoever presses what answers a press.
  show('k', { isAnswer: true });
  await click(screen.getAllByLabelText('Close').at(-1)!);
  wait(1500);
  // On with the next module, before anybody could read them
  turn();
  wait(60_000);
  expect(texts()).toEqual([]);
  turn();
  expect(texts()).toEqual([...'ghij']);
  wait(4500);
  expect(texts()).toEqual([...'ghij']);
  wait(1500);
  expect(texts()).toEqual([]);

  // What nobody waits for comes again only once.
  turn();
  show('l');
  for (const shown of [['l'], ['l'], []]) {
    turn();
    expect(texts()).toEqual(shown);
    wait(500);
    turn();
  }
});

test('the bell tells how much is unread, and opens the notification centre', () => {
  const bellWith = (unreadCount: number) =>
    function Home() {
      return (
        <NotificationsContext value={{ unreadCount, loadingUnreadCount: false, reload: async () => undefined }}>
          <NotificationBell testID={`home${unreadCount}`} />
        </NotificationsContext>
      );
    };
  openApp({ Home: bellWith(0), Notifications: bellWith(3) });
  expect(screen.queryByTestId('home0-notification-indicator')).toBeNull();
  fireEvent.click(screen.getByRole('button', { name: 'Notifications' }));
  expect(screen.getByRole('button', { name: 'Notifications, 3 new' })).toBeTruthy();
  expect(screen.getByTestId('home3-notification-indicator')).toBeTruthy();
});
