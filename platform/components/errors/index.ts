export { ErrorBoundary, withError } from './ErrorBoundary';
export { ErrorBoundaryContent } from './ErrorBoundaryContent';
