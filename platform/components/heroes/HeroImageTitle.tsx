/*
 * Opens a list page with a hero picture carrying the title, then the caller's children, then an
 * optional subtitle. Both texts pass through translateIfPossible first. HeroImage also uses the
 * translated title when it looks for a taxonomy picture, so the wording can affect which picture
 * is shown.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { PageType } from '@/platform/api/generated/schema';
import { Text } from '@/platform/components/elementary/Text';
import { platformConfigStore } from '@/platform/config/store';
import { useTranslations } from '@/platform/translations/useTranslations';
import { IS_SMALL_SCREEN } from '@/platform/utils/responsive/screenConstants';
import { useScreenOriented } from '@/platform/utils/responsive/useScreenOriented';
import { HeroImage } from './HeroImage';

/**
 * Used when the picture does not state its brightness. Dark is the fallback here, unlike in
 * HeroImage, whose own default is white.
 */
const { titleColor = 'primaryBlack' } = platformConfigStore.platformConstants['hero-image-title'] ?? {};
const brandSubtitle = platformConfigStore.platformStyles['screen-headers']?.subtitle;

type Props = { pageType?: PageType; heroImageTitle?: string; heroImageSubtitle?: string; testID?: string; children?: ReactNode };

/** The head of a list page: its picture with the title, and a line below */
export function HeroImageTitle({ pageType, heroImageTitle, heroImageSubtitle, testID = '', children }: Props) {
  const { translateIfPossible } = useTranslations();
  // The height follows the width up to a cap. Upright, a width of 375 gives 397.5, which a small
  // screen cuts to 341; on its side, 700 gives 364 and 800 would give 416, so it stops at 400. It
  // is applied as a minimum, so a long title can still stretch the picture.
  const height = useScreenOriented(({ screenWidth }) => ({
    portrait: Math.min(IS_SMALL_SCREEN() ? 341 : 400, 1.06 * screenWidth),
    landscape: Math.min(400, 0.52 * screenWidth),
  }));
  return (
    <>
      <HeroImage
        pageType={pageType}
        titleText={translateIfPossible(heroImageTitle)}
        titleDefaultColor={titleColor}
        titleStyle={styles.title}
        style={[styles.hero, { minHeight: height }]}
        testID={`${testID}-background-image`}
      />
      {children}
      {Boolean(heroImageSubtitle) && (
        <Text type="heading-xs" style={[styles.subtitle, brandSubtitle]} testID={`${testID}-subtitle`}>
          {translateIfPossible(heroImageSubtitle)}
        </Text>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  hero: { alignItems: 'center', justifyContent: 'center', padding: 24 },
  title: { marginBottom: 30, textAlign: 'center' },
  subtitle: { marginTop: 48, marginBottom: 44, marginHorizontal: 24, textAlign: 'center' },
});
