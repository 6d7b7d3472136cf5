import { StyleSheet } from 'react-native';
import { useAE_ScreenViewed } from '@/platform/analytics/screenViews';
import { FormHeader } from '@/platform/components/form/FormHeader';
import { HeroImage } from '@/platform/components/heroes/HeroImage';
import { platformConfigStore } from '@/platform/config/store';
import { useLandingBackButton } from '@/platform/navigation/useLandingBackButton';
import { useTranslations } from '@/platform/translations/useTranslations';
import { screenSized } from '@/platform/utils/responsive/screenSized';
import type { LandingHeaderProps } from './headerProps';
import { LandingForYou } from './LandingForYou';
import { LandingKeepLearning } from './LandingKeepLearning';
import { LandingLookingTile } from './LandingLookingTile';
import { landings } from './landings';
import { TILE_OVERLAP } from './LookingTile';

const { titleFontType } = platformConfigStore.platformFonts['landing-header'];

/** A landing's picture, the question what one looks for, and for lessons what was begun */
export function PrimaryHeader({ pageType, hasFacets, viewMode, onViewModeChange, testID }: LandingHeaderProps) {
  const { f } = useTranslations();
  const { headerKey, lookingFor, showTabs, useLazyLandingFacets } = landings[pageType];
  const { showBack } = useLandingBackButton();
  const isAboutLessons = pageType === 'LessonLanding';
  // The selected tab reports the view itself.
  useAE_ScreenViewed({}, !showTabs);
  return (
    <>
      <FormHeader
        showBack={showBack}
        renderHeaderContent={() => (
          <HeroImage
            pageType={pageType}
            titleText={f<string>(headerKey)}
            titleTextType={titleFontType}
            titleStyle={styles.title}
            style={styles.hero}
            testID={testID}
          />
        )}
        testID={`${testID}-form-header`}
      />
      {lookingFor && <LandingLookingTile lookingFor={lookingFor} useLazyLandingFacets={useLazyLandingFacets} testID={testID} />}
      {isAboutLessons && <LandingKeepLearning testID={`${testID}-keep-learning`} />}
      {isAboutLessons && hasFacets && (
        <LandingForYou viewMode={viewMode} onViewModeChange={onViewModeChange} showTabs={showTabs} testID={`${testID}-for-you`} />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  hero: { minHeight: screenSized({ tablet: 400, default: 265 }), alignItems: 'center', justifyContent: 'center' },
  // Clear of the tile, also where it takes many lines
  title: { textAlign: 'center', paddingHorizontal: 24, paddingVertical: TILE_OVERLAP + 8 },
});
