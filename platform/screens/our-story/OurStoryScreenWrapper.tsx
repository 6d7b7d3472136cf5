import type { ReactNode } from 'react';
import { withError } from '@/platform/components/errors/ErrorBoundary';
import { ScreenWrapper } from './ScreenWrapper';
import { ParagraphsContent, RelatedContent, Timeline } from './storyBlocks';

/** How a brand came to be. What a build puts inside stands before the story. */
export const OurStoryScreenWrapper = withError(({ children }: { children?: ReactNode }) => (
  <ScreenWrapper>
    {children}
    <ParagraphsContent />
    <Timeline />
    <RelatedContent />
  </ScreenWrapper>
));
