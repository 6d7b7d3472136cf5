import { PrimaryLandingCarousel } from '@/platform/components/carousels/PrimaryLandingCarousel';
import { SectionFailure } from '@/platform/components/landing/SectionFailure';
import { useSectionLoad } from '@/platform/components/landing/useSectionLoad';
import { FilterItems } from '@/platform/constants/filters';
import { moreRoutes } from '@/platform/constants/routes';
import { useResources } from '@/platform/content/useResources';
import { sortingNewest } from '@/platform/filters/sorting';
import { useOpenPage } from '@/platform/navigation/useOpenPage';
import { useTranslations } from '@/platform/translations/useTranslations';
import type { SectionProps } from './section';

/** The newest resources on a topic */
export function ResourcesSection({ category: { id, name, translationKey }, isLast, testID }: SectionProps) {
  const { synonymsF } = useTranslations();
  const openPage = useOpenPage();
  const { loadResources, data, loading, error } = useResources({
    facets: { [FilterItems.Topics]: [id] },
    page: { limit: 6 },
    sorting: sortingNewest,
  });
  useSectionLoad(loadResources, loading);
  const title = synonymsF(translationKey, name) ?? '';
  if (error) return <SectionFailure title={title} onRetry={loadResources} testID={testID} />;
  return (
    <PrimaryLandingCarousel
      data={{ entities: data.lessons, totalCount: data.totalCount }}
      title={title}
      loading={loading}
      onViewAllPress={() => openPage({ route: moreRoutes.RESOURCES_LISTING, params: { typeId: id } })}
      isLast={isLast}
      viewMoreTKey="pages.resourcesLanding.placeholders.viewMore.message"
      sliderName_AE={title}
      sliderType_AE="resourceslandingcategorysection"
      testID={testID}
    />
  );
}
