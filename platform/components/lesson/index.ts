export { HighlightsSection } from './HighlightsSection';
