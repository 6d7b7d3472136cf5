/*
 * Shows the lesson's texts one under another: description, highlights and badges. Each section
 * stands on its own and is left out when its data is missing or empty, so a lesson with none of
 * them draws nothing here.
 */
import { AchievementSection } from '@/platform/components/achievements/AchievementSection';
import { AboutSection } from '@/platform/components/sections/AboutSection';
import { HighlightsSection } from '@/platform/components/sections/HighlightsSection';
import { useTranslations } from '@/platform/translations/useTranslations';
import { rootTestID, useLessonContext } from './LessonContext';
import { useLessonTheme } from './useLessonTheme';

/** What the lesson is about, what one learns in it and what it earns */
export function LessonTexts() {
  // The bundle ends the key of the first title, so each LessonKind needs its own message, such as
  // the one ending in "course".
  const { lesson, bundle } = useLessonContext();
  const themed = useLessonTheme();
  const { f } = useTranslations();
  const { description, highlights, badges } = lesson;
  // The description is tested with a ternary because && would leave an empty string as a child,
  // and React Native takes strings only inside Text. The lists compare their length with 0 for a
  // like reason: a bare length would leave the number.
  return (
    <>
      {description ? (
        <AboutSection
          title={f(`pages.lessonDetails.sections.aboutThis.${bundle}`)}
          description={description}
          themed={themed}
          testID={`${rootTestID}-about`}
        />
      ) : null}
      {highlights && highlights.length > 0 && (
        <HighlightsSection
          title={f('pages.eventDetails.sections.whatYouWillLearn')}
          highlights={highlights}
          themed={themed}
          testID={`${rootTestID}-highlights`}
        />
      )}
      {badges && badges.length > 0 && (
        <AchievementSection
          title={f('pages.lessonDetails.sections.whatYouWillEarn')}
          data={badges}
          themed={themed}
          testID={`${rootTestID}-badges`}
        />
      )}
    </>
  );
}
