import { useState } from 'react';
import type { CardItem } from './cardItem';

let pressed: CardItem | undefined;

export function rememberPressedItem(item: CardItem): void {
  pressed = item;
}

/** What the card said that opened this page: the page begins with a sketch of it while the rest is on its way. */
export const usePressedItem = <Sketch>(id: string, sketch: (item: CardItem) => Sketch): Sketch | undefined =>
  // Whoever is told of each new object must not hear of the same sketch again and again.
  useState(() => (pressed?.id === id ? sketch(pressed) : undefined))[0];
