import { type RouteProp, useRoute } from '@react-navigation/native';
import type { ComponentType } from 'react';
import { AnalyticsContextProvider } from '@/platform/analytics/AnalyticsContext';
import { withError } from '@/platform/components/errors/ErrorBoundary';
import { type LandingPageType, landings } from '@/platform/components/landing/landings';
import { LandingWrapper } from '@/platform/components/landing/LandingWrapper';
import type { AllRoutes } from '@/platform/constants/routeParams';
import { withCustomLanding } from '@/platform/shell/wrappers/withCustomLanding';
import { useTranslations } from '@/platform/translations/useTranslations';
import { LessonsSection } from './LessonsSection';
import { ProductSection } from './ProductSection';
import { ResourcesSection } from './ResourcesSection';
import type { SectionProps } from './section';
import { VideosSection } from './VideosSection';

type Sections = { Section: ComponentType<SectionProps>; testID: string; sectionID?: string };

const sections: Record<LandingPageType, Sections> = {
  LessonLanding: { Section: LessonsSection, testID: 'lessons-landing' },
  VideoLanding: { Section: VideosSection, testID: 'videos-landing' },
  ResourceLanding: { Section: ResourcesSection, testID: 'resources-landing' },
  ProductLanding: { Section: ProductSection, testID: 'product-landing', sectionID: 'product-landing-section' },
};

/** The entrance to the lessons, videos, resources or products */
function Landing() {
  const { pageType } = useRoute<RouteProp<AllRoutes, 'Lessons screen'>>().params;
  const { synonymsF } = useTranslations();
  if (!(pageType in landings)) throw new Error(`No landing for ${pageType}`);
  const { Section, testID, sectionID = testID } = sections[pageType as LandingPageType];
  return (
    <AnalyticsContextProvider>
      <LandingWrapper
        // The same route may be sent to other content.
        key={pageType}
        pageType={pageType as LandingPageType}
        renderItem={({ item, index }, place) => (
          <Section {...place} category={item} title={synonymsF(item.translationKey, item.name) ?? ''} testID={`${sectionID}-${index}`} />
        )}
        testID={testID}
      />
    </AnalyticsContextProvider>
  );
}

export const LandingScreen = withError(withCustomLanding(Landing));
