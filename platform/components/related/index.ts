export { RelatedLearning } from './RelatedLearning';
export { RelatedSection } from './RelatedSection';
