/*
 * Draws one event as a preview card with a button that can change the registration. What the
 * subscribed hook knows is first merged into the item, and the card, the toggle and the links all
 * work on that merged event, so they agree with each other. The start and end give a label and a
 * colour, which reach the card only when a chip is due.
 */
import type { EventItemFragment } from '@/platform/api/operations';
import { Card } from '@/platform/components/cards/Card';
import { EventButton } from '@/platform/components/cards/events/EventButton';
import { platformConfigStore } from '@/platform/config/store';
import { useEventsSubscribed, withRegistration } from '@/platform/events/eventsSubscribed';
import { useEventProgress } from '@/platform/events/useEventProgress';
import { useToggleRegister } from '@/platform/events/useToggleRegister';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
import { useScreenOriented } from '@/platform/utils/responsive/useScreenOriented';
import { useEventButtons } from './useEventButtons';

type Props = { item: EventItemFragment; onRefetch: () => void; isMyEventsTab: boolean; testID: string };

const { archivedChipColor } = platformConfigStore.platformConstants['events-list'];

/** An event of the list, with what can be done about it right there */
export function EventListItem({ item, onRefetch, isMyEventsTab, testID }: Props) {
  const { subscribed } = useEventsSubscribed();
  const event = withRegistration(item, subscribed);
  const { isInProgress, isArchived, chipLabel, chipColor } = useEventProgress(item.date?.start, item.date?.end, null, archivedChipColor);
  const { toggleRegister, subscribeLoading } = useToggleRegister(event, onRefetch, false);
  const links = useEventButtons(event, false);
  // Keeps a card that is alone in its row as wide as in a full one. With 768 in portrait, (768 - 2
  // × 24 row padding) / 2 - 2 × 24 card margin = 312, which is 768 / 2 - 72. Landscape counts on
  // three cards. A change to either spacing has to be made here too.
  const maxWidth = useScreenOriented(({ screenWidth }) => ({ portrait: screenWidth / 2 - 72, landscape: screenWidth / 3 - 64 }));
  // An event in progress has its chip in every tab, an archived one only among the user's own.
  const hasChip = isInProgress || (isArchived && isMyEventsTab);
  return (
    <Card
      type="event-preview"
      data={{ ...event, ...(hasChip && { label: chipLabel, chipType: chipColor }) }}
      containerStyle={{ flex: 1, marginBottom: 32, marginHorizontal: 24, ...(IS_TABLET_SCREEN && { maxWidth }) }}
      button={
        <EventButton event={event} loading={subscribeLoading} isEventListing onRegisterToggle={toggleRegister} {...links} testID={testID} />
      }
      testID={testID}
    />
  );
}
