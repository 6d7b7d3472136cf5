import { createContext, use, useLayoutEffect } from 'react';
import type { PageHeaderProps } from './headers/headerTheme';

type Item = PageHeaderProps['headerContent'];

/** Takes the item that the header of the page around speaks of. */
export const PageItemContext = createContext<(item: Item) => void>(() => undefined);

/** Hands what the content has loaded to the page's header, which then asks for nothing itself. */
export function usePageItem(item: Item): void {
  const show = use(PageItemContext);
  useLayoutEffect(() => show(item), [item, show]);
}
