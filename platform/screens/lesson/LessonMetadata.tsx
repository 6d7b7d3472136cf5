import { Bundle } from '@/platform/api/generated/schema';
import { BulletedRow } from '@/platform/components/cards/BulletedRow';
import { TextInfo } from '@/platform/components/elementary/TextInfo';
import { platformConfigStore } from '@/platform/config/store';
import { useTranslations } from '@/platform/translations/useTranslations';
import { useLessonContext } from './LessonContext';

const font = platformConfigStore.platformFonts['lesson-details']['hero-lesson-details']['lesson-metadata'].label;

/** What the lesson is, how long it takes and how many parts it has */
export function LessonMetadata() {
  const { f, bundleLocale } = useTranslations();
  const { bundle, duration, modules, units } = useLessonContext().lesson;
  const quantity = modules?.length || units?.length;
  const countKey = `pages.lessonDetails.details.${bundle === Bundle.LearningPath ? 'units' : 'modules'}`;
  const facts = [bundle && bundleLocale({ bundle }), duration, quantity && f(countKey, { quantity }).toLowerCase()];
  return (
    <BulletedRow testID="lesson-path">
      {facts.filter(Boolean).map((fact) => (
        <TextInfo key={fact} type={font}>
          {fact}
        </TextInfo>
      ))}
    </BulletedRow>
  );
}
