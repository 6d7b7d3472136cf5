export { AboutSection } from './AboutSection';
export { AccordionHeader } from './AccordionHeader';
export { CategoryButton } from './CategoryButton';
export { CategorySection } from './CategorySection';
export { HighlightsSection } from './HighlightsSection';
export { RelatedLearning } from './RelatedLearning';
export { RelatedSection } from './RelatedSection';
export { Tabs } from './Tabs';
export { MAX_VIEWABLE_ITEMS, Timeline } from './Timeline';
