/*
 * Puts the hero picture with its title into a form header and lays `children` over the bottom of
 * the picture. The hooks run in the component itself, and `renderHeaderContent` only uses their
 * values.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PageType } from '@/platform/api/generated/schema';
import { FormHeader } from '@/platform/components/form/FormHeader';
import { ListingHeaderHero } from '@/platform/components/listing/ListingHeaderHero';
import { useHeroHeight } from '@/platform/components/listing/useHeroHeight';
import { platformConfigStore } from '@/platform/config/store';
import { useTranslations } from '@/platform/translations/useTranslations';

/**
 * Prefix of the test ids in the header, also found in those the tests look up.
 */
export const rootTestID = 'my-badges';

/**
 * The empty object lets a brand without this section load the module; the margin below then falls
 * back to 40.
 */
const { header } = platformConfigStore.platformConstants['my-badges-flat'] ?? {};
const titleType = platformConfigStore.platformFonts['my-badges-flat']?.header?.titleText;

type Props = {
  titleKey?: 'pages.badgesLanding.title' | 'pages.certificatesLanding.title';
  /** Content at the bottom of the picture */
  children?: ReactNode;
};

/**
 * Certificates get the picture of the badges page too, as only the title depends on `titleKey`.
 */
export function BadgesHeader({ titleKey = 'pages.badgesLanding.title', children }: Props) {
  const { f } = useTranslations();
  const heroHeight = useHeroHeight();
  return (
    <FormHeader
      renderHeaderContent={() => (
        <ListingHeaderHero hero={{ pageType: PageType.Badges, title: f(titleKey), titleType }} heroHeight={heroHeight} testID={rootTestID}>
          <View style={styles.bottom}>{children}</View>
        </ListingHeaderHero>
      )}
      style={styles.header}
      testID={rootTestID}
    />
  );
}

/**
 * `bottom` is out of the flow, so `children` span the width without adding to the hero's height.
 */
const styles = StyleSheet.create({
  header: { marginBottom: header?.headerMarginBottom ?? 40 },
  bottom: { position: 'absolute', bottom: 0, left: 0, right: 0 },
});
