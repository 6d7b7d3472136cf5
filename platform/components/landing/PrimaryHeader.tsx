/*
 * Stacks what stands above the rows of a landing: the picture, the looking tile where the table
 * has an entry for it, and for lessons the begun lessons and the block with the tabs. The view
 * mode is not kept here; it passes through to LandingForYou together with its change callback.
 */
import { useAE_ScreenViewed } from '@/platform/analytics/screenViews';
import { platformConfigStore } from '@/platform/config/store';
import { useLandingBackButton } from '@/platform/navigation/useLandingBackButton';
import { useTranslations } from '@/platform/translations/useTranslations';
import type { LandingHeaderProps } from './headerProps';
import { LandingForYou } from './LandingForYou';
import { LandingHeader } from './LandingHeader';
import { LandingKeepLearning } from './LandingKeepLearning';
import { LandingLookingTile } from './LandingLookingTile';
import { landings } from './landings';

const { keepLearningTitle } = platformConfigStore.platformConstants.lessons;

/** A landing's picture, the question what one looks for, and for lessons what was begun */
export function PrimaryHeader({ pageType, hasFacets, showTabs, viewMode, onViewModeChange, testID }: LandingHeaderProps) {
  // The facets hook is handed to the tile uncalled. This header learns about the page's own facets
  // through `hasFacets` alone.
  const { headerKey, lookingTile, useLazyLandingFacets } = landings[pageType];
  const { f } = useTranslations();
  const { showBack } = useLandingBackButton();
  const isAboutLessons = pageType === 'LessonLanding';
  // The selected tab reports the view itself.
  useAE_ScreenViewed({}, !showTabs);
  // LandingForYou waits for facets, so a lessons landing without categories shows no tabs, while
  // LandingKeepLearning does not depend on them.
  return (
    <>
      <LandingHeader pageType={pageType} titleKey={headerKey} showBack={showBack} testID={testID} />
      {lookingTile && (
        <LandingLookingTile
          pageType={pageType}
          lookingTile={lookingTile}
          useLazyLandingFacets={useLazyLandingFacets}
          hasFacets={hasFacets}
          testID={testID}
        />
      )}
      {isAboutLessons && <LandingKeepLearning title={f(keepLearningTitle)} testID={`${testID}-keep-learning`} />}
      {isAboutLessons && hasFacets && (
        <LandingForYou viewMode={viewMode} onViewModeChange={onViewModeChange} showTabs={showTabs} testID={`${testID}-for-you`} />
      )}
    </>
  );
}
