/*
 * Shows a lesson's facts in one bulleted row: kind, duration and number of parts, in that order. A
 * fact that is missing is dropped before the row is built, so it leaves no gap.
 */
import { Bundle } from '@/platform/api/generated/schema';
import { BulletedRow } from '@/platform/components/cards/BulletedRow';
import { TextInfo } from '@/platform/components/elementary/TextInfo';
import type { Themed } from '@/platform/components/elementary/useColorTheme';
import { platformConfigStore } from '@/platform/config/store';
import { useTranslations } from '@/platform/translations/useTranslations';

/**
 * Each fact may be missing, as the lesson's own fields can be null.
 */
type Props = {
  bundle?: Bundle | null;
  bundleName?: string | null;
  duration?: string | null;
  /** Number of modules, or of units where there are none */
  modulesCount?: number;
  themed: Themed;
  testID?: string;
};

const font = platformConfigStore.platformFonts['lesson-details']['hero-lesson-details']['lesson-metadata'].label;

/** What the lesson is, how long it takes and how many parts it has */
export function LessonMetadata({ bundle, bundleName, duration, modulesCount: quantity, themed, testID }: Props) {
  const { f } = useTranslations();
  // A learning path counts units; other kinds, and a lesson without one, count modules.
  const countKey = `pages.lessonDetails.details.${bundle === Bundle.LearningPath ? 'units' : 'modules'}`;
  // A count of 0 or undefined stays as it is instead of becoming a text, and the filter below
  // removes it, so "0 modules" never shows. The texts also serve as keys and so must differ from
  // each other.
  const facts = [bundleName, duration, quantity && f(countKey, { quantity }).toLowerCase()];
  const color = themed?.colors?.sectionBrandText;
  const style = color !== undefined && { color };
  return (
    <BulletedRow style={style} testID={testID}>
      {facts.filter(Boolean).map((fact) => (
        <TextInfo key={fact} type={font} style={style}>
          {fact}
        </TextInfo>
      ))}
    </BulletedRow>
  );
}
