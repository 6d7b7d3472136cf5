/*
 * Makes the sections that consist of a title and one markdown text from the product's summary.
 * They share one component, which colours quotes, bullets and bold text with the theme's accent,
 * and differ in title, field, spacing and test ids. None of them checks whether its text is there;
 * sectionOrder.ts does that before they are placed.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { Markdown } from '@/platform/components/markdown/Markdown';
import type { CustomMarkdownStyles } from '@/platform/components/markdown/styles';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import { useProductContext, useProductTheme } from '@/platform/screens/product/ProductContext';
import type { MessageKey } from '@/platform/translations/messages';
import { useTranslations } from '@/platform/translations/useTranslations';
import { ProductSection } from './ProductSection';

type SectionProps = { testID: string };
type Props = SectionProps & {
  titleKey: MessageKey;
  text: string | null | undefined;
  customStyles?: CustomMarkdownStyles;
  style?: StyleProp<ViewStyle>;
  /**
   * Falls back to the section's test id with -body. The default is built from testID, which
   * therefore has to come before it in the parameter list.
   */
  textTestID?: string;
};

function TextSection({ titleKey, text, customStyles, style, testID, textTestID = `${testID}-body` }: Props) {
  const { f } = useTranslations();
  const accent = useProductTheme()?.colors?.sectionTextAccent;
  // Custom styles are merged over these by whole entries: a caller who passes a quote with some
  // other property loses the accent on its border.
  const accents = { quote: { borderColor: accent }, bullet: { color: accent }, bold: { color: accent } };
  return (
    <ProductSection title={f(titleKey)} style={style} testID={testID}>
      <Markdown customStyles={{ ...accents, ...customStyles }} testID={textTestID}>
        {text}
      </Markdown>
    </ProductSection>
  );
}

/**
 * A hook despite its short form, so the sections call it while rendering and under no condition.
 */
const useSummary = () => useProductContext().product.summary;
/**
 * The title of this section is a message key from the config; the other titles are fixed here.
 */
const { sectionHeaderTitle } = platformConfigStore.platformConstants.product['how-it-helps-section'];

export const OverviewSection = ({ testID }: SectionProps) => (
  <TextSection
    titleKey="pages.productDetails.sectionNames.overview"
    text={useSummary()?.overview}
    style={{ marginTop: 40 }}
    testID={testID}
  />
);

export const HowItHelpsSection = ({ testID }: SectionProps) => (
  <TextSection titleKey={sectionHeaderTitle} text={useSummary()?.help} testID={testID} textTestID={`${testID}-item`} />
);

export const HowToUseSection = ({ testID }: SectionProps) => (
  <TextSection titleKey="pages.productDetails.sectionNames.howToUse" text={useSummary()?.usage} testID={testID} />
);

const black = { color: colors.primaryBlack };
/**
 * Replaces all three accents with black and sets the body too, so the notes show nothing of the
 * theme's accent.
 */
const plainAccents = { body: black, quote: { borderColor: colors.primaryBlack }, bullet: black, bold: black };

export const NotesSection = ({ testID }: SectionProps) => (
  <TextSection titleKey="pages.productDetails.sectionNames.notes" text={useSummary()?.notes} customStyles={plainAccents} testID={testID} />
);

/**
 * The text carries the bare test id, which stays distinct from the title's because that one ends
 * in -title. The gap of 16 replaces the frame's 8.
 */
export const CandlesSection = ({ testID }: SectionProps) => (
  <TextSection
    titleKey="pages.productDetails.sectionNames.candleSizes"
    text={useSummary()?.candleSizes}
    customStyles={{ paragraph: { marginBottom: 32 } }}
    style={{ gap: 16, marginBottom: 32 }}
    testID={testID}
    textTestID={testID}
  />
);
