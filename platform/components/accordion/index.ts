export { AboutSection } from './AboutSection';
export { AccordionHeader } from './AccordionHeader';
