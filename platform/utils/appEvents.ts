import type { LessonStatus } from '@/platform/api/generated/schema';
import { createEventBus } from './eventBus';
import { EventSource } from './EventSource';

type LessonProgress = { uuid?: string | null; progress?: number | null; status?: LessonStatus | null };

export const progressListener = new EventSource<LessonProgress>();

/** Tells that nobody has touched the screen for a long while. */
export const inactivityListeners = new EventSource();

/** Tells that a film moves on, which people watch with their hands off the device. */
export const filmListeners = new EventSource();

let openPages = 0;

/** Whether somebody may be reading or watching a web page inside the app */
export const hasOpenPage = (): boolean => openPages > 0;

/** Returns a function that notes the page's end. */
export function noteOpenPage(): () => void {
  openPages += 1;
  return () => void (openPages -= 1);
}

export const GlobalModalBossEventNames = { CloseUserPopup: 'close-user-popup' } as const;
export type GlobalModalBossEventNames = (typeof GlobalModalBossEventNames)[keyof typeof GlobalModalBossEventNames];

/** Lets the popups of the start wait for each other. */
export const globalModalBoss = createEventBus<Record<GlobalModalBossEventNames, undefined>>();
