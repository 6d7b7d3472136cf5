import { type RefObject, useRef } from 'react';

type Operation = () => unknown;

/** What the content of a page does for it */
export type PageHandlers = { onInit?: Operation; onRefresh?: Operation; onFocus?: Operation; onEndReached?: Operation };

/** Lets a page call its content: the content publishes its operations on the reference, the page takes the rest. */
export function useScrollPageHandlersRef(): [RefObject<PageHandlers | null>, Required<PageHandlers>] {
  const content = useRef<PageHandlers>(null);
  return [
    content,
    {
      onInit: () => content.current?.onInit?.(),
      onRefresh: () => content.current?.onRefresh?.(),
      onFocus: () => content.current?.onFocus?.(),
      onEndReached: () => content.current?.onEndReached?.(),
    },
  ];
}
