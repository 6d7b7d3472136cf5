import { uniqBy } from 'es-toolkit/array';

/** Puts a page behind the ones before. What moved on to it meanwhile arrives a second time. */
export const addPage = <Item extends { id: string }>(
  before: readonly Item[],
  page: readonly Item[],
  keyOf: (item: Item) => string = ({ id }) => id,
): Item[] => uniqBy([...before, ...page], keyOf);
