/*
 * Draws the parts of the story from what ScreenWrapper put into the context. Each block reads the
 * context itself and takes no props, so a page can place them in any order inside the provider.
 */
import { Paragraphs } from '@/platform/components/paragraphs/Paragraphs';
import { RelatedSection } from '@/platform/components/sections/RelatedSection';
import { Timeline as StoryTimeline } from '@/platform/components/sections/Timeline';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import { ThemeScreenID } from '@/platform/constants/screens';
import { useTranslations } from '@/platform/translations/useTranslations';
import { useOurStoryContext } from './OurStoryContext';

const { platformStyles, platformFonts } = platformConfigStore;
const relatedLook = platformStyles['our-story']['related-content'].container;

/**
 * Unlike the other two blocks, this one has no check of its own and passes undefined paragraphs on
 * while there is no story.
 */
export function ParagraphsContent() {
  const { data, rootTestID } = useOurStoryContext();
  return (
    <Paragraphs paragraphs={data?.paragraphs} brandUUID={data?.brand?.uuid} themeScreenID={ThemeScreenID.OurStory} testID={rootTestID} />
  );
}

export function Timeline() {
  const { data, rootTestID } = useOurStoryContext();
  // Covers a missing story, a missing timeline and an empty one, so no bare section is left on the
  // page.
  if (!data?.timeline?.length) return null;
  return (
    <StoryTimeline timeline={data.timeline} brandUUID={data.brand?.uuid} titleType={platformFonts.timeline?.title} testID={rootTestID} />
  );
}

export function RelatedContent() {
  const { data, rootTestID } = useOurStoryContext();
  const { f } = useTranslations();
  if (!data?.relatedLearning?.length) return null;
  // The build's look comes last in the style array, so a top padding set there wins over the 64
  // given here.
  return (
    <RelatedSection
      data={data.relatedLearning}
      title={f('common.relatedLearning')}
      titleStyle={{ color: colors.primaryBlack }}
      containerStyle={[{ paddingTop: 64 }, relatedLook]}
      sliderName_AE="Related Learning"
      sliderType_AE="ourstoryrelatedlearning"
      testID={`${rootTestID}-related-learning`}
    />
  );
}
