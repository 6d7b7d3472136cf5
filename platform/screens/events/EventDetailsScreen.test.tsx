import '@/testing/brand';
import { ApolloLink } from '@apollo/client';
import { act, render, screen } from '@testing-library/react';
import { NEVER, of } from 'rxjs';
import { testScreen } from '@/testing/screen';
import { EventDetailsScreen } from './EventDetailsScreen';

jest.mock('@/platform/device/connectivity', () => require('@/testing/connectivity'));

test('whoever follows the notification about a changed event finds the change, also on a page that was open already', async () => {
  const fields =
    'uuid bundle name sourceName status date subscribed joinLink recording recordingLink icsFile brands description topics image liveLocation ' +
    'highlights gift addressLink relatedLearning relatedProducts hosts resources platform registrationClosing registrationAvailable points';
  const event = { ...Object.fromEntries(fields.split(' ').map((name) => [name, null])), __typename: 'EventDetailsDTO', id: '7' };
  let liveLocation = 'Paris';
  const backend = new ApolloLink(({ operationName }) =>
    operationName === 'Event' ? of({ data: { event: { ...event, liveLocation } } }) : NEVER,
  );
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
});
