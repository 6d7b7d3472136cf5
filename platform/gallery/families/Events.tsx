/*
 * Shows events in their different states, first as preview cards with a button, then as the button
 * alone. Both passes go over the same list, so a state added there appears in each.
 */
import { View } from 'react-native';
import { Bundle } from '@/platform/api/generated/schema';
import { Card, EventButton } from '@/platform/components';
import { ContentFrame } from '@/platform/gallery/ContentFrame';
import { Example } from '@/platform/gallery/Example';
import { event } from '@/platform/gallery/sampleContent';

const gift = { gift: true, addressLink: '/', icsFile: '/' };

/**
 * The number is positive for the events still ahead and negative for those going on or over; the
 * last argument overrides single fields of the sample.
 */
const events = [
  event('Open to all', 3000, gift),
  event('Registered, days ahead', 3000, { subscribed: true }),
  event('Registered, about to begin', 10, { subscribed: true }),
  event('Going on', -10, { subscribed: true, label: 'Live' }),
  event('Full', 3000, { registrationAvailable: false }),
  event('Closed', 30, { registrationClosing: 3600 }),
  event('In a shop', 3000, { bundle: Bundle.LiveEvent, liveLocation: 'Academy, 12 Ribbon Lane, London' }),
  event('Cancelled', 3000, { status: 'Cancelled' }),
  event('Over', -3000, { label: 'Archived', chipType: 'white', recording: {} }),
];

/**
 * The ids must differ, as they serve as keys and test ids; the two passes are separate arrays, so
 * their equal keys do not clash. A name may be null, which the note does not accept, hence the
 * change to undefined.
 */
export const Events = () => (
  <ContentFrame>
    {events.map((data) => (
      <Example key={data.id} name="Card event-preview" note={data.name ?? undefined}>
        <View style={{ maxWidth: 342 }}>
          <Card type="event-preview" data={data} button={<EventButton event={data} isEventListing testID={data.id} />} testID={data.id} />
        </View>
      </Example>
    ))}
    {events.map((data) => (
      <Example key={data.id} name="EventButton on a page" note={data.name ?? undefined}>
        <EventButton event={data} />
      </Example>
    ))}
  </ContentFrame>
);
