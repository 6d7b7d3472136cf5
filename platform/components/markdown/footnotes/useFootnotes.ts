/*
 * Supplies smaller type and tighter spacing for disclaimers, taken from the configured label
 * style.
 */
import type { CustomMarkdownStyles } from '@/platform/components/markdown/styles';
import { platformConfigStore } from '@/platform/config/store';

const { fontSize, lineHeight } = platformConfigStore.textStyles['label-disclaimer'];
const font = { fontSize, lineHeight };

/**
 * Built once when the module loads, so customMD is the same object on every render, though the
 * object around it is new.
 */
const customMD = {
  body: font,
  bold: font,
  inline: font,
  italic: font,
  bullet: { ...font, marginEnd: 8 },
  paragraph: { marginBottom: 4 },
  listItem: { marginBottom: 8 },
  quote: { paddingStart: 12 },
  blockPadding: { paddingVertical: 24 },
  blockMargin: { marginVertical: 24 },
} satisfies CustomMarkdownStyles;

/** The small print of a page */
export const useFootnotes = (): { customMD: CustomMarkdownStyles } => ({ customMD });
