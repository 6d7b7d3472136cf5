import '@/testing/brand';
import { ApolloLink } from '@apollo/client';
import { act, render, screen } from '@testing-library/react';
import { NEVER, of, Subject } from 'rxjs';
import { subscribedEventsVar } from '@/platform/events/eventsSubscribed';
import { itemPage } from '@/platform/navigation/itemPages';
import { notificationEvents } from '@/platform/notifications/events';
import { testScreen } from '@/testing/screen';
import { EventDetailsScreen } from './EventDetailsScreen';

jest.mock('@/platform/device/connectivity', () => require('@/testing/connectivity'));

test('an open event follows the notification about its change, whoever presses that or not, but no answer from before a registration', async () => {
  const fields =
    'uuid bundle name sourceName status date subscribed joinLink recording recordingLink icsFile brands description topics image liveLocation ' +
    'highlights gift addressLink relatedLearning relatedProducts hosts resources platform registrationClosing registrationAvailable points';
  const event = { ...Object.fromEntries(fields.split(' ').map((name) => [name, null])), __typename: 'EventDetailsDTO', id: '7' };
  let liveLocation = 'Paris';
  const answer = (subscribed = false) => ({ data: { event: { ...event, liveLocation, subscribed } } });
  let answers = () => of(answer());
  const backend = new ApolloLink(({ operationName }) => (operationName === 'Event' ? answers() : NEVER));
  const { TestScreen, navigation } = testScreen(backend);
  const { rerender } = render(<TestScreen>{null}</TestScreen>);
  act(() => navigation.setParams({ eventId: '7' } as never));
  rerender(
    <TestScreen>
      <EventDetailsScreen />
    </TestScreen>,
  );
  await screen.findByText('Paris');
  liveLocation = 'Lyon';
  act(() => navigation.navigate('Shown', { eventId: '7' }));
  await screen.findByText('Lyon');

  const tell = () => act(() => notificationEvents.emit('show', { uid: 1, desc: '', link: itemPage('EVENT_DETAILS', '7') }));
  liveLocation = 'Nice';
  tell();
  await screen.findByText('Nice');

  const late = new Subject<ReturnType<typeof answer>>();
  answers = () => late;
  liveLocation = 'Oslo';
  tell();
  act(() => void subscribedEventsVar({ 7: true }));
  answers = () => of(answer(true));
  await act(async () => {
    late.next(answer());
    late.complete();
  });
  await screen.findByText('Oslo');
  expect(subscribedEventsVar()).toEqual({ 7: true });
});
