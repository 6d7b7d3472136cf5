import { createContext, use, useEffectEvent, useLayoutEffect } from 'react';

type PageLoading = (isLoading: boolean) => void;

/** Shows and hides the veil of the page around; there is none outside a scrolling page. */
export const PageLoadingContext = createContext<PageLoading>(() => undefined);

export const usePageLoadingContext = (): PageLoading => use(PageLoadingContext);

/** Veils the page around while something is under way. */
export function usePageLoading(isLoading: boolean): void {
  const setPageLoading = useEffectEvent(usePageLoadingContext());
  // Nobody sees the page without its veil first.
  useLayoutEffect(() => setPageLoading(isLoading), [isLoading]);
}
