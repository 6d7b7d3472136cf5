import type { Themed } from '@/platform/components/elementary/useColorTheme';
import type { CustomMarkdownStyles } from '@/platform/components/markdown/styles';
import { colors } from '@/platform/config/assets';

/** A theme made for the demonstration of a product colours questions and answers too. */
export function getFaqColors(themed: Themed) {
  const theme = themed?.colors ?? {};
  return {
    background: theme.faqBackground ?? theme.howToDemoBackground,
    text: theme.faqText ?? theme.howToDemoText ?? colors.primaryBlack,
    accent: theme.faqTextAccent ?? theme.howToDemoTextAccent,
    bullet: theme.faqTextAccentBullet ?? theme.howToDemoTextAccentBullet,
    separator: theme.faqSeparator ?? theme.howToDemoSeparator,
    question: theme.faqQuestion ?? theme.howToDemoTextAccent,
  };
}

export function getFaqMarkdownStyles(themed: Themed): CustomMarkdownStyles {
  const { text, accent, bullet } = getFaqColors(themed);
  return { body: { color: text }, quote: { borderColor: accent }, bullet: { color: bullet }, bold: { color: accent } };
}
