export const DOUBLE_TAP_TIME = 600;

let closedAt = -Infinity;

/** To be called when a dialog about an event has closed */
export const noteClosedDialog = () => void (closedAt = performance.now());

/** Whether a press may be the second half of the double tap that has closed a dialog, and hits what lay under it or has come since */
export const isDoubleTap = () => performance.now() - closedAt < DOUBLE_TAP_TIME;
