export const EVENT_VIRTUAL = 'Virtual event';
export const EVENT_LIVE = 'In-Person event';

/** The two kinds of event, as the analytics call them */
export const EVENT_TYPES = { EVENT_VIRTUAL, EVENT_LIVE } as const;
