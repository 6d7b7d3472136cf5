import type { Facet } from './facets';

type Press = { itemId: string; parentId?: string };

export const without = (ids: string[], ...gone: string[]) => ids.filter((id) => !gone.includes(id));

/** A parent is chosen together with all of its children, and only with all of them. */
export function toggleItem(ids: string[], facet: Facet | undefined, { itemId, parentId }: Press): string[] {
  const childrenOf = (id: string) => facet?.items?.find((item) => item.id === id)?.children?.map((child) => child.id) ?? [];
  if (parentId === undefined) {
    const family = [...childrenOf(itemId), itemId];
    return ids.includes(itemId) ? without(ids, ...family) : [...without(ids, ...family), ...family];
  }
  if (ids.includes(itemId)) return without(ids, itemId, parentId);
  const chosen = [...ids, itemId];
  return childrenOf(parentId).every((id) => chosen.includes(id)) ? [...chosen, parentId] : chosen;
}
