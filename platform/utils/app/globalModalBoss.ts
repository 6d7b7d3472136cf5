import { createEventBus } from './eventBus';

export const GlobalModalBossEventNames = { CloseUserPopup: 'close-user-popup' } as const;
export type GlobalModalBossEventNames = (typeof GlobalModalBossEventNames)[keyof typeof GlobalModalBossEventNames];

/** Lets the popups of the start wait for each other. */
export const globalModalBoss = createEventBus<Record<GlobalModalBossEventNames, undefined>>();
