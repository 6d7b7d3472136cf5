import { StyleSheet, View } from 'react-native';
import { Text } from '@/platform/components/elementary/Text';
import type { Themed } from '@/platform/components/elementary/useColorTheme';
import { Markdown } from '@/platform/components/markdown/Markdown';
import { platformConfigStore } from '@/platform/config/store';
import { getFaqColors, getFaqMarkdownStyles } from './faqColors';

type Props<Content> = { content: Content; themed: Themed; sectionIndex: number; testID: string };

export type Ingredients = { keyIngredients?: string | null; overview?: string | null };
export type Questions = { faq: readonly { question?: string | null; answer?: string | null }[] };

const questionFont = platformConfigStore.platformFonts.faq['faq-accordion']['section-content']['faq-questions'].title;
const { fontSize, lineHeight } = platformConfigStore.textStyles['label-disclaimer'];
const small = { fontSize, lineHeight };

export function FAQIngredients({ content: { keyIngredients, overview }, themed, sectionIndex, testID }: Props<Ingredients>) {
  const texts = getFaqMarkdownStyles(themed);
  const { separator } = getFaqColors(themed);
  const smallPrint = {
    body: { ...texts.body, ...small },
    bullet: { ...texts.bullet, ...small },
    bold: { ...texts.bold, ...small },
    italic: small,
    quote: texts.quote,
    separator: { backgroundColor: separator },
    list: { marginBottom: 0 },
    listItem: { marginBottom: 0 },
    paragraph: { marginBottom: 0 },
  };
  return (
    <>
      {keyIngredients ? (
        <Markdown customStyles={texts} footnotesRefMeta={{ sectionIndex }} testID={`${testID}-ingredients-body`}>
          {keyIngredients}
        </Markdown>
      ) : null}
      {overview ? (
        <Markdown
          customStyles={smallPrint}
          containerStyle={styles.smallPrint}
          footnotesRefMeta={{ sectionIndex }}
          testID={`${testID}-ingredients-disclaimer-ingredients`}
        >
          {overview}
        </Markdown>
      ) : null}
    </>
  );
}

export const FAQQuestions = ({ content: { faq }, themed, sectionIndex, testID }: Props<Questions>) => (
  <View style={styles.questions}>
    {faq.map(({ question, answer }, index) => (
      <View key={index} style={styles.question}>
        <Text type={questionFont} colorValue={getFaqColors(themed).question} testID={`${testID}-faq-question-${index}`}>
          {question}
        </Text>
        <Markdown customStyles={getFaqMarkdownStyles(themed)} footnotesRefMeta={{ sectionIndex }} testID={`${testID}-faq-answer-${index}`}>
          {answer}
        </Markdown>
      </View>
    ))}
  </View>
);

export const FAQDoorText = ({ content: { doorText }, themed, sectionIndex, testID }: Props<{ doorText?: string | null }>) => (
  <Markdown customStyles={getFaqMarkdownStyles(themed)} footnotesRefMeta={{ sectionIndex }} testID={`${testID}-doorText-text`}>
    {doorText}
  </Markdown>
);

const styles = StyleSheet.create({ smallPrint: { marginTop: 8 }, questions: { gap: 32 }, question: { gap: 8 } });
