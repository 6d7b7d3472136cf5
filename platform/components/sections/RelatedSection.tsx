import { platformConfigStore } from '@/platform/config/store';
import { RelatedContent, type RelatedContentProps } from './RelatedContent';

const { title } = platformConfigStore.platformFonts['related-section'];

/** Related content of any kind, under the caller's title */
export const RelatedSection = ({ containerStyle, ...props }: RelatedContentProps) => (
  <RelatedContent {...props} titleType={title} containerStyle={[{ paddingBottom: 40 }, containerStyle]} />
);
