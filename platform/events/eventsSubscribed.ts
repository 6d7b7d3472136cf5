import { makeVar } from '@apollo/client';
import { useReactiveVar } from '@apollo/client/react';

/** The registrations for events that the user changed since the app was started, by event id */
export const subscribedEventsVar = makeVar<Readonly<Partial<Record<string, boolean>>>>({});

const onSubscribed = ({ id }: { id: string }, isSubscribed: boolean): void =>
  void subscribedEventsVar({ ...subscribedEventsVar(), [id]: isSubscribed });
export const clearSubscribedEvents = (): void => void subscribedEventsVar({});

export const useEventsSubscribed = () => ({ subscribed: useReactiveVar(subscribedEventsVar), onSubscribed });
