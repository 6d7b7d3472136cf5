export { usePageLoadingContext } from './PageLoadingContext';
export { NoInternet } from './NoInternet';
export { useScrollIntoView } from './ScrollIntoView';
export { ScrollPage } from './ScrollPage';
export { StaticPage } from './StaticPage';
export { useScrollPageHandlersRef } from './useScrollPageHandlersRef';
