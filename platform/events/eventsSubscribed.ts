import { makeVar } from '@apollo/client';
import { useReactiveVar } from '@apollo/client/react';

type Registrable = { id: string; subscribed?: boolean | null };
type Registrations = Readonly<Partial<Record<string, boolean>>>;

/** The registrations for events that the user changed since the app was started, by event id */
export const subscribedEventsVar = makeVar<Registrations>({});

const onSubscribed = ({ id }: { id: string }, isSubscribed: boolean): void =>
  void subscribedEventsVar({ ...subscribedEventsVar(), [id]: isSubscribed });
export const clearSubscribedEvents = (): void => void subscribedEventsVar({});

export const useEventsSubscribed = () => ({ subscribed: useReactiveVar(subscribedEventsVar), onSubscribed, clearSubscribedEvents });

const heard = new WeakSet<Registrable>();

/**
 * Takes up what a newer answer of the backend says of changed registrations. They stay known, for other lists still hold
 * the answers from before.
 */
export function hearRegistrations(answered: readonly Registrable[]): void {
  const known = subscribedEventsVar();
  for (const event of answered) {
    // What failed to load says nothing.
    if (event.subscribed === undefined) continue;
    const isSubscribed = Boolean(event.subscribed);
    if (!heard.has(event) && event.id in known && known[event.id] !== isSubscribed) onSubscribed(event, isSubscribed);
    heard.add(event);
  }
}

/** The event with what the user changed about the registration since it was loaded */
export const withRegistration = <Event extends Registrable>(event: Event, subscribed: Registrations): Event => ({
  ...event,
  subscribed: subscribed[event.id] ?? event.subscribed,
});
