import { useSyncExternalStore } from 'react';
import { CommentEventNames, commentEvents } from './commentEvents';

const event = CommentEventNames.CommentInputVisibleStatus;

let isOpen = false;
commentEvents.addListener(event, (isVisible) => {
  isOpen = isVisible;
});

/** Whether a comment is being written, also for a list that comes later */
export const useComposerOpen = (): boolean => useSyncExternalStore(subscribe, () => isOpen);
const subscribe = (listener: () => void) => commentEvents.addListener(event, listener);
