/*
 * Draws the plainer landing header: a hero picture with the title and, near its lower edge, one
 * button that opens a full list. The `landings` table supplies the title and the label, while the
 * page type decides where the button leads. Of the shared header props it reads just pageType and
 * testID, so facets, tabs and view mode play no part.
 */
import { StyleSheet, View } from 'react-native';
import { useAE_NavigationUsed1 } from '@/platform/analytics/navigationEvents';
import { useAE_ScreenViewed } from '@/platform/analytics/screenViews';
import { ButtonAE } from '@/platform/components/elementary/Button';
import { FormHeader } from '@/platform/components/form/FormHeader';
import { HeroImage } from '@/platform/components/heroes/HeroImage';
import { useHeroHeight } from '@/platform/components/listing/useHeroHeight';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import { lessonsRoutes } from '@/platform/constants/routes';
import { useLandingBackButton } from '@/platform/navigation/useLandingBackButton';
import { useOpenPage } from '@/platform/navigation/useOpenPage';
import { useTranslations } from '@/platform/translations/useTranslations';
import { allProducts } from './allProducts';
import type { LandingHeaderProps } from './headerProps';
import { landings } from './landings';

const { platformConstants, platformStyles } = platformConfigStore;
const buttonSize = platformConstants['category-section']?.viewAll ?? 'small';
const look = platformStyles['product-landing']?.['hero-header'];

/** A landing's picture, with the way to everything */
export function SecondaryHeader({ pageType, testID }: LandingHeaderProps) {
  const { f } = useTranslations();
  const openPage = useOpenPage();
  const { showBack } = useLandingBackButton();
  // Used as a minimum height, so a long title can make the picture taller instead of being cut
  // off.
  const height = useHeroHeight();
  // The default covers a landing without a viewAllKey, which then gets the products wording.
  const { headerKey, viewAllKey = 'pages.productsLanding.button' } = landings[pageType];
  // There are no tabs here to report the view, so this header does it without the condition that
  // PrimaryHeader passes.
  useAE_ScreenViewed();
  useAE_NavigationUsed1();
  // Every page type but lessons leads to the product list. Giving another landing this header
  // therefore also means adding its destination here.
  const everything = pageType === 'LessonLanding' ? { route: lessonsRoutes.LESSONS_LIST } : allProducts;
  return (
    <FormHeader
      showBack={showBack}
      renderHeaderContent={() => (
        <HeroImage
          pageType={pageType}
          titleText={f<string>(headerKey)}
          titleStyle={styles.title}
          style={[styles.hero, { minHeight: height, marginBottom: look?.marginBottom }]}
          testID={testID}
        >
          <View style={styles.bottom}>
            <ButtonAE
              type="secondary"
              size={buttonSize}
              label={f<string>(viewAllKey)}
              analyticsID="header-explore-all"
              onPress={() => openPage(everything)}
              style={[styles.button, look?.viewAllButton]}
              testID={`${testID}-explore-all-button`}
            />
          </View>
        </HeroImage>
      )}
      testID={`${testID}-form-header`}
    />
  );
}

/**
 * The button starts 24 above the bottom and is at least 40 high, so it reaches 64. The title's
 * vertical padding of 88 leaves 24 between the two; a button that grows higher eats into that gap.
 */
const styles = StyleSheet.create({
  hero: { alignItems: 'center', justifyContent: 'center' },
  // Clear of the button, also where it takes many lines
  title: { textAlign: 'center', paddingHorizontal: 24, paddingVertical: 88 },
  bottom: { position: 'absolute', bottom: 24, left: 0, right: 0, alignItems: 'center' },
  button: { minWidth: 216, minHeight: 40, backgroundColor: colors.whiteAbsolute, borderColor: colors.whiteAbsolute },
});
