/*
 * Arranges the upper part of the product page by orientation. Upright, the name, gallery and
 * sections follow one another; in landscape the gallery gets a column of its own and the name
 * moves above the sections in the other. All parts read the product from the context, so only the
 * layout differs between the two.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { Separator } from '@/platform/components/elementary/Separator';
import { MediaCarousel } from '@/platform/components/video/MediaCarousel';
import { useOrientationContext } from '@/platform/utils/responsive/OrientationContext';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
import { ProductBrand } from './ProductBrand';
import { rootTestID, useProductContext, useProductTheme } from './ProductContext';
import { getSections } from './sections/sectionOrder';
import { useSidePadding } from './useSidePadding';

/** Shares of the columns on a screen that lies */
const PICTURES = 10;
/**
 * Together with PICTURES this makes 21 shares, so the pictures take 10/21 of the width, about 48
 * percent. The styles and the carousel both use these constants and must stay in step.
 */
const WORDS = 11;

/** The name, the pictures and what its category has to say of a product; side by side on a screen that lies */
export function OrientableSection() {
  const { isLandscape } = useOrientationContext();
  if (!isLandscape) {
    return (
      <>
        <ProductBrand />
        <SummaryGallery />
        <Sections />
      </>
    );
  }
  return (
    <View style={styles.columns}>
      <View style={styles.pictures}>
        <SummaryGallery />
      </View>
      <View style={styles.words}>
        <ProductBrand />
        <Sections />
      </View>
    </View>
  );
}

function SummaryGallery() {
  const { uuid, summary } = useProductContext().product;
  const accentColor = useProductTheme()?.colors?.paginationAccent;
  // Without pictures nothing is drawn, not even the bottom margin; in landscape the column around
  // it still keeps its share.
  if (!summary?.gallery?.length) return null;
  return (
    <View style={styles.gallery}>
      <MediaCarousel
        uuid={uuid}
        media={summary.gallery}
        sliderName_AE="Gallery"
        sliderType_AE="sppgallery"
        style={{ accentColor }}
        share={PICTURES / (PICTURES + WORDS)}
        testID={`${rootTestID}-carousel`}
      />
    </View>
  );
}

function Sections() {
  const { product } = useProductContext();
  const sidePadding = useSidePadding();
  const backgroundColor = useProductTheme()?.colors?.background;
  // Separators stand only between sections: three sections get two. The suffix is both the React
  // key and the end of the test ID, so it has to be unique among the sections of a product.
  return (
    <View style={{ backgroundColor }}>
      {getSections(product).map(({ suffix, Section }, index) => (
        <Fragment key={suffix}>
          {index > 0 && (
            <View style={[styles.separator, sidePadding]}>
              <Separator />
            </View>
          )}
          <Section testID={rootTestID + suffix} />
        </Fragment>
      ))}
    </View>
  );
}

/**
 * The tablet check runs once, when the module loads, and not on rotation.
 */
const styles = StyleSheet.create({
  columns: { flexDirection: 'row' },
  pictures: { flex: PICTURES, overflow: 'hidden', paddingStart: IS_TABLET_SCREEN ? 48 : 0 },
  words: { flex: WORDS },
  gallery: { marginBottom: 40 },
  separator: { paddingVertical: 40 },
});
