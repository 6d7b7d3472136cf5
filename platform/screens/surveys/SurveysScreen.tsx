/*
 * Shows the surveys page: header with search, hero image and a list that loads as the reader goes
 * on. `ListPage` is given the loaders from `useSurveys` and draws a `SurveyItem` for each survey.
 * First load and refresh share one loader, which starts again from offset 0, while `onLoadMore`
 * continues from where the last page ended.
 */
import { useAE_ScreenViewed } from '@/platform/analytics/screenViews';
import { PageType } from '@/platform/api/generated/schema';
import { withError } from '@/platform/components/errors/ErrorBoundary';
import { SearchButton } from '@/platform/components/headers/SearchButton';
import { HeroImageTitle } from '@/platform/components/heroes/HeroImageTitle';
import { ListPage } from '@/platform/components/page/ListPage';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import { useTranslations } from '@/platform/translations/useTranslations';
import { SurveyItem } from './SurveyItem';
import { useSurveys } from './useSurveys';

/**
 * Read once when the module loads, so the platform configuration has to be in place before this
 * import.
 */
const { headerTextColor } = platformConfigStore.platformConstants['screen-headers'].primary;

function Surveys() {
  useAE_ScreenViewed();
  const { f } = useTranslations();
  const { loadFirstPage, loadMore } = useSurveys();
  return (
    <ListPage
      headerType="title-action-header"
      headerThemeType="primary"
      headerTitle="navigation.items.surveys"
      headerBackButton
      headerAction={<SearchButton color={headerTextColor} testID="surveys-action" />}
      heroImageComponent={
        <HeroImageTitle
          pageType={PageType.Surveys}
          heroImageTitle="navigation.items.surveys"
          heroImageSubtitle="pages.surveys.recent"
          testID="surveys"
        />
      }
      screenBackgroundColor={colors.primaryWhite}
      enableRefresh
      onInit={loadFirstPage}
      onRefresh={loadFirstPage}
      onLoadMore={loadMore}
      renderItem={({ item, index }) => <SurveyItem {...item} showSeparator={index > 0} testID={`surveys-${index}`} />}
      emptyStateLabel={f('pages.surveys.noData')}
      testID="surveys"
    />
  );
}

/**
 * The wrapper is what gets exported, so an error thrown while `Surveys` renders is caught around
 * this screen.
 */
export const SurveysScreen = withError(Surveys);
