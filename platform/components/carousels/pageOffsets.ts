import { Platform } from 'react-native';
import { isRightToLeft } from '@/platform/device/layoutDirection';

/** Read from right to left, browsers count offsets below zero, and phones from the far end. */
const isBrowser = Platform.OS === 'web';
const turn = (page: number, count: number): number => {
  if (!isRightToLeft()) return page;
  return isBrowser ? -page : count - 1 - page;
};

/** How far from a whole page the pages still count as the one or the other */
const REACH = 0.4;

export const toOffset = (index: number, count: number, width: number): number => turn(index, count) * width;

/** The page that an offset shows; none between two pages */
export function toPage(offset: number, count: number, width: number): number | undefined {
  if (!width) return undefined;
  const position = turn(offset / width, count);
  const page = Math.round(position);
  return Math.abs(position - page) > REACH ? undefined : Math.abs(page);
}
