/*
 * Gives the screens that can be themed their colours, as a map from screen id to theme. The themes
 * draw on zaqColors, which takes only accent1 from the brand's general palette and sets the other
 * values itself. A change to accent1 in colors therefore reaches the themes, while a change to
 * another colour there does not. Each theme names the parts of its own screen, so the same key,
 * such as paginationAccent, is set again wherever it is needed.
 */
import { opacity } from '@/platform/config/defaultColors';
import type { ColorTheme, ScreenThemes } from '@/platform/config/types/themes';
import { ThemeScreenID } from '@/platform/constants/screens';
import { colors } from './colors';

/** The themes have a palette of their own: its black is true black, and several other names differ from `colors` too. */
export const zaqColors = {
  accent1: colors.accent1,
  primary1: '#041C2C',
  primary2: '#D7D7D7',
  primary3: '#F2F2F2',
  primary4: '#FAFAFA',
  primaryBlack: '#000000',
  primaryWhite: '#FFFFFF',
  secondary1: '#D7D7D7',
  secondary2: '#FFB827',
  secondary3: '#FFFF44',
  utilityError1: '#FF0016',
  utilitySuccess1: '#7D982D',
  badgeLocked: '#676767',
  relatedSectionBackground: '#FAFAFA',
  unitsBackground: '#ECECEC',
};

/**
 * The how-to-demo header is white on the dark primary1, accents included, since accent1 is kept
 * for the light parts. The FAQ is the reverse, black and accent1 on light grey. Each separator is
 * a thinned version of its section's text colour, so change the two together with the background.
 */
const productPage: ColorTheme = {
  colors: {
    background: zaqColors.primaryWhite,
    nameBrandBackground: zaqColors.primaryWhite,
    headerBackground: zaqColors.primaryBlack,
    paginationAccent: zaqColors.accent1,
    sectionTextAccent: zaqColors.accent1,
    highlightsLink: zaqColors.accent1,
    highlightsIcon: zaqColors.accent1,
    howToDemoHeaderBackground: zaqColors.primary1,
    howToDemoHeaderText: zaqColors.primaryWhite,
    howToDemoHeaderTextAccent: zaqColors.primaryWhite,
    howToDemoHeaderTextAccentBullet: zaqColors.primaryWhite,
    howToDemoHeaderTextAccentBold: zaqColors.primaryWhite,
    howToDemoSeparator: opacity(zaqColors.primaryWhite, 16),
    faqBackground: zaqColors.secondary1,
    faqText: zaqColors.primaryBlack,
    faqTextAccent: zaqColors.accent1,
    faqTextAccentBullet: zaqColors.accent1,
    faqSeparator: opacity(zaqColors.primaryBlack, 16),
    faqQuestion: zaqColors.accent1,
    relatedBackground: zaqColors.primaryWhite,
  },
  constants: { showRelatedGradient: false },
};

/**
 * The statement and connect blocks are white on primary1. connectIconBackground equals
 * connectBackground, so an icon stands out by its white border and stroke alone; if one of the two
 * backgrounds changes, check the other.
 */
const brandPage: ColorTheme = {
  colors: {
    background: zaqColors.primaryWhite,
    brandStatementBackground: zaqColors.primary1,
    brandStatementText: zaqColors.primaryWhite,
    subnavigationUnderlay: zaqColors.primaryWhite,
    subnavigationAccent: zaqColors.accent1,
    paginationAccent: zaqColors.accent1,
    connectBackground: zaqColors.primary1,
    connectText: zaqColors.primaryWhite,
    connectIconBackground: zaqColors.primary1,
    connectIconBorder: zaqColors.primaryWhite,
    connectIconTitle: zaqColors.primaryWhite,
    connectIconStroke: zaqColors.primaryWhite,
    cardProgressActive: zaqColors.accent1,
  },
};

/**
 * The header is white on black, separator included, and the content below lies on white. Quotes
 * and bullets carry accent1, but bold text stays black.
 */
const articlePage: ColorTheme = {
  colors: {
    headerBackground: zaqColors.primaryBlack,
    headerText: zaqColors.primaryWhite,
    headerTextColor: zaqColors.primaryWhite,
    separator: zaqColors.primaryWhite,
    headerBrandText: zaqColors.primaryBlack,
    middleContentBackground: zaqColors.primaryWhite,
    bottomContentBackground: zaqColors.primaryWhite,
    paginationAccent: zaqColors.accent1,
    sectionAccentQuote: zaqColors.accent1,
    sectionAccentBullet: zaqColors.accent1,
    sectionAccentBold: zaqColors.primaryBlack,
  },
};

/**
 * Also the base of the learning path theme below, so a change here shows on both screens. Progress
 * is accent1 on the page itself but black on cards, unlike the brand page, where cards use
 * accent1.
 */
const coursePage: ColorTheme = {
  colors: {
    sectionBrandText: zaqColors.primaryBlack,
    sectionText: zaqColors.primaryBlack,
    sectionTextAccent: zaqColors.primaryBlack,
    sectionTextAccentBullet: zaqColors.accent1,
    progressActive: zaqColors.accent1,
    progressBackground: zaqColors.secondary1,
    buttonBackground: zaqColors.accent1,
    buttonText: zaqColors.primaryWhite,
    separator: opacity(zaqColors.primaryBlack, 16),
    moduleBackground: zaqColors.primary1,
    moduleNumberBorderColor: zaqColors.primaryWhite,
    moduleNumberVerticalBorderColor: zaqColors.primaryWhite,
    lockedModuleNumberBorderColor: zaqColors.badgeLocked,
    cardProgressActive: zaqColors.primaryBlack,
    bottomContentBackground: zaqColors.primaryWhite,
  },
  constants: { showRelatedGradient: false },
};

/**
 * The inner spread is needed because spreading is shallow: a colors object with only
 * unitsBackground would replace all the course colours. The constants are taken over as they are,
 * so the related gradient stays off here too.
 */
const learningPathPage: ColorTheme = {
  ...coursePage,
  colors: { ...coursePage.colors, unitsBackground: zaqColors.unitsBackground },
};

/**
 * The keys are computed from the ThemeScreenID enum, so a renamed member is caught by the
 * compiler. The story screen sets a single colour and leaves everything else out.
 */
export const colorThemes: ScreenThemes = {
  [ThemeScreenID.SPP]: productPage,
  [ThemeScreenID.OurStory]: { colors: { paginationAccent: zaqColors.accent1 } },
  [ThemeScreenID.BLP]: brandPage,
  [ThemeScreenID.ArticleDetails]: articlePage,
  [ThemeScreenID.LearningPathDetails]: learningPathPage,
  [ThemeScreenID.CourseDetails]: coursePage,
};
