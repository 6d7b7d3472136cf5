import { createContext, type ReactNode, type RefObject, use } from 'react';
import type { HostInstance, ScrollViewInstance } from 'react-native';
import { HEADER_HEIGHT } from './constants';

type ScrollIntoView = (target: HostInstance | null) => void;

const ScrollIntoViewContext = createContext<ScrollIntoView>(() => undefined);

/** Asks the page around to bring a view to the top of what is seen. */
export const useScrollIntoView = (): ScrollIntoView => use(ScrollIntoViewContext);

/** Stands inside the scroll view that it speaks for. */
export function ScrollIntoViewProvider({ page, children }: { page: RefObject<ScrollViewInstance | null>; children: ReactNode }) {
  const scrollTo: ScrollIntoView = (target) => {
    const content = page.current?.getInnerViewRef();
    // A header may lie over the top of the page.
    if (content) target?.measureLayout(content, (_left, top) => page.current?.scrollTo({ y: top - HEADER_HEIGHT, animated: true }));
  };
  return <ScrollIntoViewContext value={scrollTo}>{children}</ScrollIntoViewContext>;
}
