import { useEventLazyQuery, useSubscribeEventMutation } from '@/platform/api/operations';

/** Registers the user for an event, or takes the registration back. A failed call gives nothing. */
export function useSubscribeEvent() {
  const [mutate, { loading, error }] = useSubscribeEventMutation();
  const [loadEvent, { loading: isChecking }] = useEventLazyQuery({ context: { needsAll: true } });
  if (error) console.error('Error while subscribing event', error);

  const subscribeEvent = async (subscribe: boolean, id: string) => {
    try {
      return await mutate({ variables: { subscribe, id } });
    } catch (failure) {
      console.debug(JSON.stringify(failure));
      // Only the answer may have been lost. What is known from before says nothing of it.
      const checked = await loadEvent({ variables: { id } }).catch(() => undefined);
      const isDone = !checked?.error && checked?.data?.event?.subscribed === subscribe;
      return isDone ? { data: { subscribeEvent: { success: true } } } : undefined;
    }
  };
  return { subscribeEvent, subscribeLoading: loading || isChecking };
}
