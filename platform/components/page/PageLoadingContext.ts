import { createContext, use, useEffect, useEffectEvent } from 'react';

type PageLoading = (isLoading: boolean) => void;

/** Shows and hides the veil of the page around; there is none outside a scrolling page. */
export const PageLoadingContext = createContext<PageLoading>(() => undefined);

export const usePageLoadingContext = (): PageLoading => use(PageLoadingContext);

/** Veils the page around while something is under way. */
export function usePageLoading(isLoading: boolean): void {
  const setPageLoading = useEffectEvent(usePageLoadingContext());
  useEffect(() => setPageLoading(isLoading), [isLoading]);
}
