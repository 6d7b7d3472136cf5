/*
 * Puts a landing's picture and translated title into the form header, with the font for the title
 * taken from the configuration. `HeroImage` gets the page type and finds the picture by it, so
 * this component loads nothing itself.
 */
import { StyleSheet } from 'react-native';
import type { PageType } from '@/platform/api/generated/schema';
import { FormHeader } from '@/platform/components/form/FormHeader';
import { HeroImage } from '@/platform/components/heroes/HeroImage';
import { platformConfigStore } from '@/platform/config/store';
import type { MessageKey } from '@/platform/translations/messages';
import { useTranslations } from '@/platform/translations/useTranslations';
import { screenSized } from '@/platform/utils/responsive/screenSized';
import { TILE_OVERLAP } from './LookingTile';

const { titleFontType } = platformConfigStore.platformFonts['landing-header'];

/**
 * The back button shows unless the caller passes `showBack` as false.
 */
type Props = { pageType: PageType; titleKey: MessageKey; showBack?: boolean; testID: string };

/** A landing's picture with its title */
export function LandingHeader({ pageType, titleKey, showBack = true, testID }: Props) {
  const { f } = useTranslations();
  return (
    <FormHeader
      showBack={showBack}
      renderHeaderContent={() => (
        <HeroImage
          pageType={pageType}
          titleText={f<string>(titleKey)}
          titleTextType={titleFontType}
          titleStyle={styles.title}
          style={styles.hero}
          testID={testID}
        />
      )}
      testID={`${testID}-form-header`}
    />
  );
}

/**
 * The heights are minimums, so a title of many lines makes the picture taller instead of being
 * cut. The vertical padding exceeds the tile's overlap by 8 points, and is tied to that constant
 * so that both change together.
 */
const styles = StyleSheet.create({
  hero: { minHeight: screenSized({ tablet: 400, default: 265 }), alignItems: 'center', justifyContent: 'center' },
  // Clear of the tile, also where it takes many lines
  title: { textAlign: 'center', paddingHorizontal: 24, paddingVertical: TILE_OVERLAP + 8 },
});
