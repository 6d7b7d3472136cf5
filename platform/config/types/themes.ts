import type { ThemeScreenID } from '@/platform/constants/screens';

type Part<Name extends string, Suffix extends string> = `${Name}${Suffix}`;

type ThemeColorName =
  // Page
  | 'background'
  | 'headerBackground'
  | 'headerText'
  | 'headerTextColor'
  | 'headerBrandText'
  | 'headingContent'
  | 'nameBrandBackground'
  | 'middleContentBackground'
  | 'bottomContentBackground'
  | 'relatedBackground'
  | 'separator'
  | 'paginationAccent'
  // Sections of text
  | Part<'section', 'BrandText' | 'Text' | 'TextAccent' | 'TextAccentBullet' | 'AccentQuote' | 'AccentBullet' | 'AccentBold'>
  | Part<'highlights', 'Link' | 'Icon'>
  | Part<'howToDemo', 'Background' | 'Text' | 'TextAccent' | 'TextAccentBullet' | 'Separator'>
  | Part<'howToDemoHeader', 'Background' | 'Text' | 'TextAccent' | 'TextAccentBullet' | 'TextAccentBold'>
  | Part<'faq', 'Background' | 'Text' | 'TextAccent' | 'TextAccentBullet' | 'Separator' | 'Question'>
  // Brand
  | Part<'brandStatement', 'Background' | 'Text'>
  | Part<'subnavigation', 'Underlay' | 'Accent'>
  | Part<'connect', 'Background' | 'Text' | 'IconBackground' | 'IconBorder' | 'IconTitle' | 'IconStroke'>
  // Lessons
  | Part<'progress', 'Active' | 'Background'>
  | Part<'button', 'Background' | 'Text'>
  | Part<'module', 'Background' | 'NumberBorderColor' | 'NumberVerticalBorderColor'>
  | 'lockedModuleNumberBorderColor'
  | 'unitsBackground'
  | 'cardProgressActive'
  | 'achievementDateColor'
  // Chips
  | Part<'tags', 'Background' | 'Label'>;

/** The colours that a kind of page gives its sections; a section whose colour is missing keeps its own */
export type ColorTheme = {
  colors: Partial<Record<ThemeColorName, string>>;
  constants?: { showRelatedGradient?: boolean; withoutBorder?: boolean };
  /** Names of pictures */
  images?: { brandStatementBackground?: string; howToDemoHeaderBackground?: string };
};

export type ScreenThemes = Partial<Record<ThemeScreenID, ColorTheme>>;
export type BrandScreenThemes = Partial<Record<ThemeScreenID, Partial<Record<string, ColorTheme>>>>;

/** A build for one brand has a theme for each screen; one for several brands has them by screen and the brand's uuid */
export type PlatformColorThemes = ScreenThemes | BrandScreenThemes;
