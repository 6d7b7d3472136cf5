import { type RouteProp, useRoute } from '@react-navigation/native';
import { isEqual } from 'es-toolkit/predicate';
import { useEffect, useEffectEvent, useRef } from 'react';
import { AnalyticsContextProvider } from '@/platform/analytics/AnalyticsContext';
import { getEventBrands } from '@/platform/analytics/contentValues';
import { EVENT_LIVE, EVENT_VIRTUAL } from '@/platform/analytics/eventTypes';
import { splitEventValues } from '@/platform/analytics/valueRules';
import { Bundle } from '@/platform/api/generated/schema';
import { withError } from '@/platform/components/errors/ErrorBoundary';
import { BookmarkAE } from '@/platform/components/flags/Bookmark';
import { Form } from '@/platform/components/form/containers';
import { useRefreshBar } from '@/platform/components/form/useRefreshBar';
import { BlackHeader } from '@/platform/components/headers/BlackHeader';
import { VerticalLine } from '@/platform/components/headers/VerticalLine';
import { platformConfigStore } from '@/platform/config/store';
import type { AllRoutes } from '@/platform/constants/routeParams';
import type { commonDetailsRoutes } from '@/platform/constants/routes';
import { useEventDetails } from '@/platform/content/details';
import { useReturnToFront } from '@/platform/device/appFront';
import { useEventsSubscribed, withRegistration } from '@/platform/events/eventsSubscribed';
import { useToggleRegister } from '@/platform/events/useToggleRegister';
import { itemPage } from '@/platform/navigation/itemPages';
import { notificationEvents } from '@/platform/notifications/events';
import { EventContent } from './EventContent';
import { EventFloatingHeader } from './EventFloatingHeader';
import type { EventDetailsItem } from './eventDetailsItem';
import { useEventButtons } from './useEventButtons';

const { isMonobrand, isZaqBrand } = platformConfigStore.applicationType;
const { bookmarkColorType = 'primaryColor' } = platformConfigStore.platformConstants['event-details'];

const getScreenParams = (event: EventDetailsItem) => ({
  screen_title: event.sourceName ?? undefined,
  screen_type: event.bundle === Bundle.LiveEvent ? EVENT_LIVE : EVENT_VIRTUAL,
  ...splitEventValues(
    'screen_subtype',
    event.topics?.map(({ sourceName }) => sourceName),
  ),
  ...getEventBrands('content_brand', event),
});

/** The page of an event */
function EventDetails() {
  const { params } = useRoute<RouteProp<AllRoutes, typeof commonDetailsRoutes.EVENT_DETAILS>>();
  const { eventId } = params;
  const { event: answer, loading, refetch } = useEventDetails(eventId, params.bundle);
  const refresh = () => refetch().catch((error: unknown) => console.warn('The event stays as it was', error));
  const renew = useEffectEvent(refresh);
  // The notification about a change may lead to a page that is open already.
  const openedWith = useRef(params);
  useEffect(() => {
    if (openedWith.current !== params) void renew();
    openedWith.current = params;
  }, [params]);
  // It may also come while somebody reads the page, or miss them while they are away.
  useEffect(
    () => notificationEvents.addListener('show', ({ link }) => void (isEqual(link, itemPage('EVENT_DETAILS', eventId)) && renew())),
    [eventId],
  );
  useReturnToFront(refresh);
  const { subscribed } = useEventsSubscribed();
  const event = answer && withRegistration(answer, subscribed);
  return (
    <AnalyticsContextProvider screenParams={event && getScreenParams(event)}>
      <EventPage event={event} loading={loading} refresh={refresh} />
    </AnalyticsContextProvider>
  );
}

type PageProps = { event: EventDetailsItem | undefined; loading: boolean; refresh: () => Promise<unknown> };

function EventPage({ event, loading, refresh }: PageProps) {
  const { toggleRegister, subscribeLoading } = useToggleRegister(event, refresh, true);
  const actions = { toggleRegister, subscribeLoading, ...useEventButtons(event, true) };
  const refreshBarParams = useRefreshBar(loading, refresh, Boolean(event));
  return (
    <Form.ScrollView
      loading={loading && !event}
      refetchData={refresh}
      refreshBarParams={refreshBarParams}
      statusBarParams={{ type: 'white-gradient' }}
      renderHeader={() => (
        <BlackHeader testID="event-details">
          {event && isMonobrand && !isZaqBrand && (
            <>
              <BookmarkAE
                entity={event}
                colorType={bookmarkColorType}
                containerStyle={{ marginStart: 'auto' }}
                testID="event-details-header-bookmark"
              />
              <VerticalLine height={20} style={{ marginHorizontal: 20 }} />
            </>
          )}
        </BlackHeader>
      )}
      renderFloatingHeader={() => <EventFloatingHeader event={event} loading={loading} {...actions} />}
      testID="event-details"
    >
      {event && <EventContent event={event} {...actions} />}
    </Form.ScrollView>
  );
}

export const EventDetailsScreen = withError(EventDetails);
