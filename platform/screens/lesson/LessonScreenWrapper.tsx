import type { ReactNode } from 'react';
import { DetailsAnalytics } from '@/platform/analytics/DetailsAnalytics';
import { splitEventValues } from '@/platform/analytics/valueRules';
import { platformConfigStore } from '@/platform/config/store';
import { type Lesson, useLessonContext } from './LessonContext';

const getLessonScreenParams = ({ sourceName, bundle, categories, brand }: Lesson) => ({
  screen_title: sourceName ?? undefined,
  screen_type: bundle ?? undefined,
  ...(categories &&
    splitEventValues(
      'screen_subtype',
      categories.map((category) => category.sourceName),
    )),
  ...(!platformConfigStore.applicationType.isMonobrand && { content_brand: brand?.name ?? undefined }),
});

export function LessonScreenWrapper({ children }: { children: ReactNode }) {
  const { lesson } = useLessonContext();
  const isKnown = Boolean(lesson.sourceName && lesson.bundle && lesson.brand?.name);
  return (
    <DetailsAnalytics screenParams={getLessonScreenParams(lesson)} isKnown={isKnown}>
      {children}
    </DetailsAnalytics>
  );
}
