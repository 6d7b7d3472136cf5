export { getButtonsShowRules, isEventRegistrationAvailable, type TimedEvent } from './timing';
export { useEventProgress } from './useEventProgress';
