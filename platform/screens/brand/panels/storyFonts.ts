import type { TextStyle } from 'react-native';
import type { Maybe } from '@/platform/api/generated/schema';
import type { CustomMarkdownStyles } from '@/platform/components/markdown/styles';
import { platformConfigStore } from '@/platform/config/store';
import { BrandUUID } from '@/platform/constants/brands';

const face: TextStyle = { fontFamily: platformConfigStore.textStyles.display.fontFamily };

const plainBrands: readonly Maybe<string>[] = [
  BrandUUID.Solvane,
  BrandUUID.UlvoZevuriv,
  BrandUUID.Castellor,
  BrandUUID.Navarine,
  BrandUUID.Alembra,
  BrandUUID.ZAQ,
];
const storyBrands: readonly Maybe<string>[] = Object.values(BrandUUID).filter((uuid) => !plainBrands.includes(uuid));

type StoryFonts = { heading?: TextStyle; text: CustomMarkdownStyles };

/** Most brands tell their story in a face of its own. */
export function getStoryFonts(brandUUID: Maybe<string>): StoryFonts {
  if (!storyBrands.includes(brandUUID)) return { text: {} };
  const headings = { heading1: face, heading2: face, heading3: face, heading4: face, heading5: face, heading6: face };
  return { heading: face, text: { ...headings, text: face, bold: { ...face, fontWeight: 'bold' }, italic: face } };
}
