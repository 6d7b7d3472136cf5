import { useState } from 'react';
import type { CardItem } from './cardItem';

let pressed: CardItem | undefined;

export function rememberPressedItem(item: CardItem): void {
  pressed = item;
}

/** What the card said that opened this page: the page begins with it while the rest is on its way. */
export const usePressedItem = (id: string): CardItem | undefined => useState(() => (pressed?.id === id ? pressed : undefined))[0];
