/*
 * Lists a product's highlights, each beside an icon, under a header that may carry a link to the
 * ingredients. Column count, icon style and fonts come from the platform config, read once as the
 * module loads, while widths follow the screen on each render. The link works through the product
 * context: it sets the active section of the questions and answers and then scrolls to the
 * accordion held there.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/platform/components/elementary/Icon';
import { LinkAE } from '@/platform/components/elementary/Link';
import { Text } from '@/platform/components/elementary/Text';
import { useScrollIntoView } from '@/platform/components/page/ScrollIntoView';
import { platformConfigStore } from '@/platform/config/store';
import { useProductContext, useProductTheme } from '@/platform/screens/product/ProductContext';
import { useSidePadding } from '@/platform/screens/product/useSidePadding';
import { useTranslations } from '@/platform/translations/useTranslations';
import { useOrientationContext } from '@/platform/utils/responsive/OrientationContext';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
import { SectionHeader } from './ProductSection';

const { textStyles, platformConstants, platformFonts, platformStyles } = platformConfigStore;
/**
 * One column or fewer means full-width rows; larger numbers divide an upright screen.
 */
const { portraitColumnsNumber: columns, iconType = 'Outline' } = platformConstants.product.highlights;
const { link: linkFont, itemTitle: itemFont } = platformFonts.product.highlights;
const { linkUnderlineColor, header } = platformStyles.product.highlights;
/**
 * Six tenths of the configured font size, rounded down: 16 gives 9.6 and so 9.
 */
const linkSize = Math.floor((textStyles[linkFont].fontSize ?? 0) * 0.6);

/**
 * Highlights beyond the sixth are not drawn.
 */
const MOST = 6;
/** The section has opened by then, and its header stands where it stays. */
const OPENING_TIME = 250;

/** The product in a few words, and the way to what is in it */
export function Highlights({ testID }: { testID: string }) {
  const { summary, ingredients } = useProductContext().product;
  const { highlightsIcon, highlightsLink } = useProductTheme()?.colors ?? {};
  const widths = useWidths();
  // An outline icon gets a colour alone; other kinds are also filled with it and stroked in the
  // link colour.
  const icon = iconType === 'Outline' ? { color: highlightsIcon } : { color: highlightsIcon, fill: highlightsIcon, stroke: highlightsLink };
  const { f } = useTranslations();
  return (
    <View style={useSidePadding()}>
      <View style={[styles.header, header]}>
        <SectionHeader title={f('pages.productDetails.sectionNames.highlights')} testID={testID} />
        {(ingredients?.overview || ingredients?.keyIngredients) && <IngredientsLink testID={`${testID}-link`} />}
      </View>
      <View style={styles.list}>
        {summary?.highlights?.slice(0, MOST).map((highlight, index) => (
          <View
            key={index}
            style={[styles.item, { width: widths.item }, columns <= 1 && styles.only]}
            testID={`${testID}-highlights-${index}`}
          >
            <Icon.ColorSVG name="Highlight" style={icon} testID={`${testID}-highlights-${index}-icon`} />
            <Text type={itemFont} style={{ maxWidth: widths.text, flexShrink: 1 }} testID={`${testID}-highlights-${index}-label`}>
              {highlight}
            </Text>
          </View>
        ))}
      </View>
    </View>
  );
}

/** Opens the ingredients among the questions and answers, the first section there. */
function IngredientsLink({ testID }: { testID: string }) {
  const { setActiveFaqSection, accordionRef } = useProductContext();
  const { highlightsLink } = useProductTheme()?.colors ?? {};
  const scrollIntoView = useScrollIntoView();
  const { f } = useTranslations();
  const open = () => {
    setActiveFaqSection(0);
    // The ref is read when the timer fires and not at the press, so the scroll goes to whatever
    // the accordion is by then.
    setTimeout(() => scrollIntoView(accordionRef.current), OPENING_TIME);
  };
  return (
    <LinkAE
      label={f('pages.productDetails.actions.seeAllIngredients')}
      color={linkUnderlineColor}
      fontType={linkFont}
      textStyle={{ color: highlightsLink, fontSize: linkSize }}
      onPress={open}
      analyticsID="all-ingredients"
      testID={testID}
    />
  );
}

/**
 * Gives the width of a highlight with its icon, and the greatest width of its text, which is
 * smaller to leave room for icon and gaps.
 */
function useWidths(): { item: number | '100%'; text: number | '100%' } {
  const { isLandscape, screenWidth } = useOrientationContext();
  // A single column needs no sums, and the orientation hook has already run by now, as hooks must
  // on every render.
  if (columns <= 1) return { item: '100%', text: '100%' };
  // On a phone that lies on its side, as in browsers, three columns would break every word.
  const share = (IS_TABLET_SCREEN ? 0.17 : 0.25) * screenWidth;
  // Lying on its side, the screen gives a fixed share whatever the column count: a phone 800 wide
  // has a share of 200, so 168 for the item and 120 for the text. Upright, the item follows the
  // columns but the text does not: a phone 390 wide with two columns gives 171 and 123. The
  // factors 0.5 and 0.33 go with two and three columns, so another count may need other factors.
  if (isLandscape) return { item: share - 32, text: share - 80 };
  return IS_TABLET_SCREEN
    ? { item: screenWidth / columns - 48, text: 0.33 * screenWidth - 96 }
    : { item: screenWidth / columns - 24, text: 0.5 * screenWidth - 72 };
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16 },
  list: { flexDirection: 'row', flexWrap: 'wrap' },
  item: { flexDirection: 'row', gap: 8, marginTop: 16 },
  only: { paddingEnd: 40 },
});
