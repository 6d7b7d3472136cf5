/*
 * Picks the logo for the home screen from the kind of build, the size of the screen and a feature
 * toggle. The configuration is read once on import, while the toggle is read at each render.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/platform/components/elementary/Icon';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import type { ColorSVGName } from '@/platform/config/types/drawings';
import { useBffFeatureToggles } from '@/platform/settings/featureToggles';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';

const { isMonobrand, isMultibrand } = platformConfigStore.applicationType;
/**
 * The white default applies only where the colour is undefined. It is set after the brand's `logo`
 * style, so a `fill` in that style has no effect.
 */
const { iconName, defaultLogoFillColor = colors.primaryWhite } = platformConfigStore.platformConstants.header['header-home'];
const { logo } = platformConfigStore.platformStyles.header['header-home'];

/** Only builds for several brands have it. */
const ribbonLogo = 'FullLogoRibbon' as ColorSVGName;

/** The logo of the home screen. Builds for several brands have a ribbon for festive days, and two logos where there is room. */
export function BrandLogo({ testID = '' }: { testID?: string }) {
  // Read before the early return so that the hook runs on every render. While the toggles are
  // absent, the usual icon is drawn; tablets with several brands ignore the ribbon altogether.
  const hasRibbon = useBffFeatureToggles()?.UlvoZevurivRibbonLogo;
  if (isMultibrand && IS_TABLET_SCREEN) {
    return (
      <View style={styles.logos}>
        <Icon.ColorSVG name="ULVOZevuriv" style={{ width: 98, height: 50, fill: colors.primaryWhite }} testID={`${testID}-logo`} />
        <Icon.ColorSVG name="BrandNameHeader" style={{ width: 210, height: 16, fill: colors.primaryWhite }} testID={`${testID}-logo-top`} />
      </View>
    );
  }
  return (
    <Icon.ColorSVG
      name={!isMonobrand && hasRibbon ? ribbonLogo : iconName}
      style={{ ...logo, fill: defaultLogoFillColor }}
      testID={`${testID}-logo`}
    />
  );
}

const styles = StyleSheet.create({ logos: { flexDirection: 'row', alignItems: 'center', gap: 16 } });
