/*
 * Shows the top, heart and base notes of a fragrance as rows, each with a label, a name and, where
 * given, a picture and a description. The three are independent: a missing note leaves out its row
 * and the others keep their order. With no notes at all the title would stand alone, so the choice
 * to show the section is made outside, in sectionOrder.ts.
 */
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { Text } from '@/platform/components/elementary/Text';
import { type Product, useProductContext } from '@/platform/screens/product/ProductContext';
import { tryGetLocalImageURL } from '@/platform/offline/localFiles';
import { useTranslations } from '@/platform/translations/useTranslations';
import { screenSized } from '@/platform/utils/responsive/screenSized';
import { ProductSection } from './ProductSection';

/**
 * Taken from the top note and used for all three, so heart and base have to fit the same shape.
 */
type Note = NonNullable<NonNullable<NonNullable<Product['summary']>['tastingNotes']>['top']>;

/** What a fragrance smells of, from the first minute to the last */
export function TastingNotesSection({ testID }: { testID: string }) {
  const { top, heart, base } = useProductContext().product.summary?.tastingNotes ?? {};
  const { f } = useTranslations();
  return (
    <ProductSection title={f('pages.productDetails.sectionNames.tastingNotes')} testID={testID}>
      <View style={styles.notes}>
        {top && <NoteRow note={top} label={f('pages.productDetails.tastingNotes.topNote')} testID={`${testID}-top`} />}
        {heart && <NoteRow note={heart} label={f('pages.productDetails.tastingNotes.heartNote')} testID={`${testID}-heart`} />}
        {base && <NoteRow note={base} label={f('pages.productDetails.tastingNotes.baseNote')} testID={`${testID}-base`} />}
      </View>
    </ProductSection>
  );
}

/**
 * Without an image the words start at the edge of the row. The cast takes the helper's result for
 * an image source without a check by the compiler.
 */
const NoteRow = ({ note: { image, name, description }, label, testID }: { note: Note; label: string; testID: string }) => (
  <View style={styles.note}>
    {image && <Image source={tryGetLocalImageURL(image.style?.sm) as ImageSourcePropType} style={styles.picture} />}
    <View style={styles.words}>
      <Text type="all-caps" testID={`${testID}-title`}>
        {label}
      </Text>
      <Text type="body-bold" testID={`${testID}-name`}>
        {name}
      </Text>
      {description && (
        <Text type="body" testID={`${testID}-body`}>
          {description}
        </Text>
      )}
    </View>
  </View>
);

/**
 * Worked out once as the module loads, and used for both sides to keep the picture square.
 */
const size = screenSized({ small: 72, default: 104, tablet: 120 });

/**
 * The words take what the picture leaves: in a row 342 wide, a picture of 104 and a gap of 16
 * leave 222.
 */
const styles = StyleSheet.create({
  notes: { gap: 32 },
  note: { flexDirection: 'row', gap: screenSized({ default: 16, tablet: 24 }) },
  picture: { width: size, height: size },
  words: { flex: 1, gap: 8 },
});
