/*
 * Shows the learning related to the current lesson, in the lesson's own theme, and marks what
 * happens inside as related content for analytics.
 */
import { AnalyticsContextProvider, useAnalyticsContext } from '@/platform/analytics/AnalyticsContext';
import { RelatedLearning } from '@/platform/components/sections/RelatedLearning';
import { rootTestID, useLessonContext } from './LessonContext';
import { useLessonTheme } from './useLessonTheme';

/** What to learn after this */
export function LessonRelatedSection() {
  // Read from the provider around and handed to the new one, so that events from the slider keep
  // the lesson's screen params beside the related mark.
  const { screenParams } = useAnalyticsContext();
  const { lesson } = useLessonContext();
  const themed = useLessonTheme();
  // Without this colour no background is set, and what lies behind shows through.
  const background = themed?.colors?.bottomContentBackground;
  return (
    <AnalyticsContextProvider screenParams={screenParams} isRelatedContent>
      <RelatedLearning
        data={lesson.relatedLearning}
        themed={themed}
        showGradient={themed?.constants?.showRelatedGradient}
        sliderName_AE="Related Learning"
        sliderType_AE="lessondetailsrelatedlearning"
        containerStyle={[{ paddingTop: 56 }, background !== undefined && { backgroundColor: background }]}
        testID={`${rootTestID}-related`}
      />
    </AnalyticsContextProvider>
  );
}
