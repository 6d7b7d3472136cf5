import '@/testing/brand';
import { act, fireEvent, render, screen } from '@testing-library/react';
import type { EventItem } from '@/platform/components/cards/cardItem';
import { EventButton } from './EventButton';

let mockFocused = true;
jest.mock('@react-navigation/native', () => ({ useNavigation: () => ({}), useIsFocused: () => mockFocused }));
let mockReachable = true;
jest.mock('@/platform/utils/InternetContext', () => ({
  useInternetContext: () => ({ isInternetReachable: mockReachable }),
  useInternetReachable: () => undefined,
}));

const NOW = Date.parse('2026-07-01T09:00:00Z');
const event: EventItem = {
  id: '1',
  bundle: 'Webinar',
  status: 'Active',
  date: { start: '2026-07-01T10:00:00', end: '2026-07-01T11:00:00' },
  registrationAvailable: true,
  registrationClosing: null,
};
const giftForm = { gift: true, addressLink: '/form' };

beforeEach(() => {
  jest.useFakeTimers({ now: NOW });
  mockReachable = true;
});
afterEach(() => jest.useRealTimers());

const press = (id: string) => act(async () => void fireEvent.click(screen.getByTestId(`event-card-${id}-button`)));
const isShown = (dialog: 'reg-reminder' | 'gift-go-to-form') => screen.queryByTestId(`event-${dialog}-title`) !== null;

test.each<[Partial<EventItem>, boolean, RegExp]>([
  [{}, true, /^Register$/],
  [{ registrationAvailable: undefined }, true, /^Register$/],
  [{ registrationAvailable: null }, true, /^This event is fully booked$/],
  [{ registrationClosing: 7200 }, true, /^Registration is closed$/],
  [{ registrationClosing: 7200, registrationAvailable: false }, false, /^Register.*event is closed.*fully booked$/s],
  [{ bundle: 'Dizirove23', registrationAvailable: false }, true, /^Go to event$/],
])('%j, listed %s, offers %s', (more, isEventListing, text) => {
  const { container } = render(<EventButton event={{ ...event, ...more }} isEventListing={isEventListing} testID="event" />);
  expect(container.textContent).toMatch(text);
});

test('who has registered is reminded of the date, then asked where the gift goes', async () => {
  const register = jest.fn(async () => true);
  const show = (more: Partial<EventItem>) => (
    <EventButton event={{ ...event, ...giftForm, ...more }} onRegisterToggle={register} testID="event" />
  );
  const { rerender } = render(show({}));
  await press('register');
  rerender(show({ subscribed: true }));
  expect([isShown('reg-reminder'), isShown('gift-go-to-form')]).toEqual([true, false]);
  fireEvent.click(screen.getByText('Got it'));
  act(() => void jest.advanceTimersByTime(400));
  // The second half of a double tap meets the next dialog.
  for (const name of ['Add my address', 'Close']) fireEvent.click(screen.getByRole('button', { name }));
  expect(isShown('gift-go-to-form')).toBe(true);
  act(() => void jest.advanceTimersByTime(600));
  fireEvent.click(screen.getByRole('button', { name: 'Close' }));
  expect(isShown('gift-go-to-form')).toBe(false);
});

test.each([
  ['was refused', '2026-07-01T10:00:00', false],
  ['comes into a running event', '2026-07-01T08:30:00', true],
])('who %s is told nothing of the date', async (_, start, isTaken) => {
  const shown = { ...event, date: { start, end: '2026-07-01T11:00:00' } };
  render(<EventButton event={shown} onRegisterToggle={async () => isTaken} testID="event" />);
  await press('register');
  expect(isShown('reg-reminder')).toBe(false);
});

test.each([
  ['before the start', '2026-07-01T09:30:00', giftForm, true],
  ['after the start', '2026-07-01T08:30:00', giftForm, false],
  ['without a form', '2026-07-01T09:30:00', { gift: true }, false],
])('going to an event with a gift %s', async (_, start, gift, asks) => {
  const join = jest.fn();
  const shown = { ...event, ...gift, bundle: 'Dizirove23' as const, date: { start, end: '2026-07-01T11:00:00' } };
  const button = () => <EventButton event={shown} onJoinLinkPress={join} testID="event" />;
  const { rerender } = render(button());
  await press('link');
  expect(join).toHaveBeenCalledTimes(1);
  // The page that the press has opened covers this one.
  mockFocused = false;
  rerender(button());
  act(() => void jest.advanceTimersByTime(1100));
  expect(isShown('gift-go-to-form')).toBe(false);
  mockFocused = true;
  rerender(button());
  act(() => void jest.advanceTimersByTime(1100));
  expect(isShown('gift-go-to-form')).toBe(asks);
});

test('without internet only a recording can be opened', () => {
  mockReachable = false;
  const { rerender } = render(<EventButton event={event} testID="event" />);
  expect(screen.getByTestId('event-card-register-button').getAttribute('aria-disabled')).toBe('true');
  const past = { start: '2026-06-01T10:00:00', end: '2026-06-01T11:00:00' };
  rerender(<EventButton event={{ ...event, date: past, recording: {} }} testID="event" />);
  expect(screen.getByTestId('event-card-recording-link-button').getAttribute('aria-disabled')).not.toBe('true');
});
