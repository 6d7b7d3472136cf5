/*
 * Shows how to present a product: a picture on top, then a title, a text and the steps. The active
 * step lives here and goes down to the carousel, which reports arrow presses and scrolling back
 * through one callback. That same number picks the picture, so picture and step change in one
 * render. Colours come from the product theme, and parts without content are left out.
 */
import { useState } from 'react';
import { LayoutAnimation, StyleSheet, View } from 'react-native';
import { Separator } from '@/platform/components/elementary/Separator';
import { ThemedBackdrop } from '@/platform/components/elementary/ThemedBackdrop';
import { Markdown } from '@/platform/components/markdown/Markdown';
import { Poster } from '@/platform/components/video/Poster';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import { type Product, rootTestID, useProductTheme } from '@/platform/screens/product/ProductContext';
import { SectionHeader } from '@/platform/screens/product/sections/ProductSection';
import { useTranslations } from '@/platform/translations/useTranslations';
import { useOrientationContext } from '@/platform/utils/responsive/OrientationContext';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
import { MAX_WIDTH, SIDE_PADDING } from './sizes';
import { StepsCarousel } from './StepsCarousel';

type HowToDemo = NonNullable<Product['howToDemo']>;
/**
 * One entry of the media list, with null and undefined taken off the list first.
 */
type Media = NonNullable<HowToDemo['media']>[number];

/**
 * Read once as the module loads, so the platform config has to be in place before this import.
 * Without an entry for this section, or without a header font in it, the title uses heading-xs.
 */
const { header: headerFont = 'heading-xs' } = platformConfigStore.platformFonts.faq['demo-section'] ?? {};
const testID = `${rootTestID}-demo`;

/** How to show the product to somebody: step by step, each with its picture */
export function HowToDemoSection({ howToDemo: { text, steps, media } }: { howToDemo: HowToDemo }) {
  // Counted from 1, as in the carousel, so 1 is taken off wherever a list is read with it.
  const [activeStep, setActiveStep] = useState(1);
  const { f } = useTranslations();
  // The empty fallback lets the colours be read without a theme; they are then undefined.
  const { colors: theme = {}, images } = useProductTheme() ?? {};
  // A single picture serves all the steps; otherwise picture and step go in pairs, so step 2 takes
  // media[1]. With two pictures and four steps, step 3 reads media[2], which is undefined, and no
  // picture is drawn. The key on the picture's id mounts a new Poster when the picture changes.
  const picture = media?.length === 1 ? media[0] : media?.[activeStep - 1];
  const showStep = (step: number) => {
    // The animation applies to the next layout change, so it has to be set before the state. If
    // the same step is reported again nothing moves, and the waiting animation could catch an
    // unrelated change.
    if (step !== activeStep) LayoutAnimation.configureNext(LayoutAnimation.Presets.linear);
    setActiveStep(step);
  };
  return (
    <View style={[styles.ground, { backgroundColor: theme.howToDemoBackground }]}>
      <View style={[styles.panel, { backgroundColor: theme.howToDemoHeaderBackground }]}>
        <ThemedBackdrop name={images?.howToDemoHeaderBackground} style={{ transform: [{ scale: IS_TABLET_SCREEN ? 1 : 1.2 }] }} />
        {picture && <StepPicture key={picture.id} media={picture} />}
        {(text || steps?.length) && (
          <View style={styles.words}>
            <SectionHeader
              title={f('pages.productDetails.sections.howToDemo.title')}
              type={headerFont}
              colorValue={theme.howToDemoHeaderText}
              style={styles.title}
              testID={testID}
            />
            {text ? (
              <Markdown
                customStyles={{
                  body: { color: theme.howToDemoHeaderText },
                  quote: { borderColor: theme.howToDemoHeaderTextAccent },
                  bullet: { color: theme.howToDemoHeaderTextAccentBullet },
                  bold: { color: theme.howToDemoHeaderTextAccentBold },
                  italic: { color: theme.howToDemoHeaderTextAccentBold },
                }}
                testID={`${testID}-body`}
              >
                {text}
              </Markdown>
            ) : null}
            {steps && steps.length > 0 && (
              <>
                <Separator style={[styles.separator, { backgroundColor: theme.howToDemoSeparator }]} />
                <StepsCarousel steps={steps} activeStep={activeStep} setActiveStep={showStep} testID={`${testID}-carousel`} />
              </>
            )}
          </View>
        )}
      </View>
    </View>
  );
}

function StepPicture({ media }: { media: Media }) {
  const { isLandscape, screenWidth } = useOrientationContext();
  // Tablets use this width up to MAX_WIDTH, phones the whole screen. The height follows the screen
  // and not the drawn width: an upright tablet 800 wide gives 760, cut to 672, by 432, and an
  // upright phone 400 wide gives 400 by 216.
  const width = screenWidth * (isLandscape ? 0.72 : 0.95);
  return (
    <Poster
      uuid={media.id}
      media={media}
      imageStyle={{
        width: IS_TABLET_SCREEN ? Math.min(width, MAX_WIDTH) : screenWidth,
        height: screenWidth * (isLandscape ? 0.4 : 0.54),
        marginTop: IS_TABLET_SCREEN ? (isLandscape ? 48 : 16) : 0,
        // Black bands would look like a broken film.
        resizeMode: 'cover',
        borderRadius: 4,
        alignSelf: 'center',
        backgroundColor: colors.blackAbsolute,
      }}
      testID={`${testID}-image`}
    />
  );
}

/**
 * On phones the conditional spread is false and adds nothing, so the panel has neither a greatest
 * width nor rounded bottom corners.
 */
const styles = StyleSheet.create({
  ground: { alignItems: 'center' },
  panel: {
    width: '100%',
    overflow: 'hidden',
    ...(IS_TABLET_SCREEN && { maxWidth: MAX_WIDTH, borderBottomStartRadius: 4, borderBottomEndRadius: 4 }),
  },
  words: {
    paddingHorizontal: SIDE_PADDING,
    paddingTop: IS_TABLET_SCREEN ? 56 : 48,
    paddingBottom: IS_TABLET_SCREEN ? 60 : 52,
  },
  title: { marginBottom: 24 },
  separator: { marginVertical: 24 },
});
