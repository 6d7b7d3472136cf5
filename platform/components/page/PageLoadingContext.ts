import { createContext, use } from 'react';

type PageLoading = (isLoading: boolean) => void;

/** Shows and hides the veil of the page around; there is none outside a scrolling page. */
export const PageLoadingContext = createContext<PageLoading>(() => undefined);

export const usePageLoadingContext = (): PageLoading => use(PageLoadingContext);
