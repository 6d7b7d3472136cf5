export { CategorySection } from './CategorySection';
export { Tabs } from './Tabs';
export { MAX_VIEWABLE_ITEMS, Timeline } from './Timeline';
