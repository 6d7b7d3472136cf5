/*
 * Derives the types of a loaded event and its button actions from the query and hooks, so they
 * follow changes there.
 */
import type { EventQuery } from '@/platform/api/operations';
import type { useToggleRegister } from '@/platform/events/useToggleRegister';
import type { useEventButtons } from './useEventButtons';

export type EventDetailsItem = NonNullable<EventQuery['event']>;

/** What the buttons of an event do */
export type EventActions = ReturnType<typeof useToggleRegister> & ReturnType<typeof useEventButtons>;
