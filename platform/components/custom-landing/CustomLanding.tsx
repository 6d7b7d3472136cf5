import type { CustomLandingQuery } from '@/platform/api/operations';
import { AnalyticsContextProvider } from '@/platform/analytics/AnalyticsContext';
import type { LandingPageType } from '@/platform/components/landing/landings';
import { LandingWrapper } from '@/platform/components/landing/LandingWrapper';
import { PrimaryLandingCarousel } from '@/platform/components/carousels/PrimaryLandingCarousel';
import { CategorySection } from '@/platform/components/sections/CategorySection';
import { platformConfigStore } from '@/platform/config/store';
import { LESSONS_CARDS_LIMIT, VIDEO_CARDS_LIMIT } from '@/platform/constants/limits';
import { useBannerLink } from '@/platform/links/useBannerLink';

type Data = Pick<NonNullable<CustomLandingQuery['customLanding']>, 'paragraphs'>;

const { platformConstants, platformStyles } = platformConfigStore;

const carousels = {
  VideoLanding: {
    cardsLimit: VIDEO_CARDS_LIMIT,
    withArrow: platformConstants['videos-carousel']?.withArrow,
    separatorStyle: platformStyles.videos?.['video-carousel']?.separator,
  },
  LessonLanding: {
    cardsLimit: LESSONS_CARDS_LIMIT,
    withArrow: platformConstants.landing['lessons-section']?.withArrow,
    viewMoreTKey: 'pages.lessonsLanding.placeholders.viewMore.message' as const,
  },
  ResourceLanding: { cardsLimit: 6 },
  ProductLanding: {},
};

/** A landing whose sections the backend has composed */
export function CustomLanding({ pageType, data }: { pageType: LandingPageType; data: Data }) {
  const openLink = useBannerLink();
  return (
    <AnalyticsContextProvider>
      <LandingWrapper
        pageType={pageType}
        customLandingData={data}
        renderItem={({ item: { id, title, description, link, content }, index }, { isLast }) => {
          const open = () => {
            if (!link) return;
            console.debug('Open link', link);
            openLink(link);
          };
          const testID = `custom-landing-item-${index}`;
          const name = title ?? '';
          return pageType === 'ProductLanding' ? (
            <CategorySection
              data={content}
              sectionName={name}
              sectionDescription={description}
              sectionId={id}
              onExploreAllPress={open}
              sliderType_AE="productlandingsection"
              testID={testID}
            />
          ) : (
            <PrimaryLandingCarousel
              {...carousels[pageType]}
              data={{ entities: content ?? [], totalCount: content?.length }}
              title={name}
              showViewAll={Boolean(link)}
              onViewAllPress={open}
              isLast={isLast}
              sliderName_AE={name}
              sliderType_AE="socialassetsdetailsrelatedlearning"
              testID={testID}
            />
          );
        }}
        testID="custom-landing"
      />
    </AnalyticsContextProvider>
  );
}
