/*
 * Builds the table of bitmap images that the app looks up by name. Fixed images are listed
 * directly, while page backgrounds start as sets of three files, which background turns into three
 * named entries to be spread into PNG. React Native's bundler resolves images at build time and
 * needs a literal string in each require, so the paths are written out in full and can't be put
 * together from a page name.
 */
import type { ImageSourcePropType } from 'react-native';
import type { PNGs } from '@/platform/config/types/drawings';

/**
 * The three keys must match those that background takes apart; the sets below follow the same
 * form.
 */
const login = {
  phone: require('@/src/shared/assets/images/login-background.png'),
  uprightTablet: require('@/src/shared/assets/images/login-background-m.png'),
  sideways: require('@/src/shared/assets/images/login-background-xl.png'),
};
const registration = {
  phone: require('@/src/shared/assets/images/login-background-shades.png'),
  uprightTablet: require('@/src/shared/assets/images/login-background-shades-m.png'),
  sideways: require('@/src/shared/assets/images/login-background-shades-xl.png'),
};
const profile = {
  phone: require('@/src/shared/assets/images/default-page-sources/profile.jpg'),
  uprightTablet: require('@/src/shared/assets/images/default-page-sources/profile-m.jpg'),
  sideways: require('@/src/shared/assets/images/default-page-sources/profile-xl.jpg'),
};
const leaderboard = {
  phone: require('@/src/shared/assets/images/default-page-sources/leaderboard.jpg'),
  uprightTablet: require('@/src/shared/assets/images/default-page-sources/leaderboard-m.jpg'),
  sideways: require('@/src/shared/assets/images/default-page-sources/leaderboard-xl.jpg'),
};
/**
 * Seven pages share this set: the six listings and Badges. Its type is also the parameter type of
 * background, so a key added here must be added to the other sets before they compile.
 */
const listing = {
  phone: require('@/src/shared/assets/images/default-page-sources/listing.jpg'),
  uprightTablet: require('@/src/shared/assets/images/default-page-sources/listing-m.jpg'),
  sideways: require('@/src/shared/assets/images/default-page-sources/listing-xl.jpg'),
};
const lesson = {
  phone: require('@/src/shared/assets/images/default-page-sources/lesson.jpg'),
  uprightTablet: require('@/src/shared/assets/images/default-page-sources/lesson-m.jpg'),
  sideways: require('@/src/shared/assets/images/default-page-sources/lesson-xl.jpg'),
};

/**
 * The template member expands to six names, from LessonListing to ResourceListing. A page has to
 * be in this union before background accepts it.
 */
type Page =
  | 'Login'
  | 'Registration'
  | 'Profile'
  | 'Leaderboard'
  | `${'Lesson' | 'Product' | 'Event' | 'Library' | 'Article' | 'Resource'}Listing`
  | 'Badges'
  | 'LessonLanding';

/**
 * Turns one set into three entries: 'Login' gives Login, LoginM and LoginXL. The cast is needed
 * because TypeScript widens computed keys to a plain string index, which would lose the exact
 * names. The compiler doesn't compare the suffixes in the cast with those in the object, so change
 * both together.
 */
const background = <Name extends Page>(name: Name, { phone, uprightTablet, sideways }: typeof listing) =>
  ({ [name]: phone, [`${name}M`]: uprightTablet, [`${name}XL`]: sideways }) as Record<`${Name}${'' | 'M' | 'XL'}`, ImageSourcePropType>;

/**
 * The spreads come after the fixed entries, so a generated name that equals one above them would
 * replace it. NoBadges and NoBadgesXL are written by hand because they have no M image to make a
 * full set.
 */
export const PNG: PNGs = {
  Loading: require('@/src/shared/assets/images/loading.png'),
  LoadingLight: require('@/src/shared/assets/images/loading-light.png'),
  HomeGradient: require('@/src/shared/assets/images/home-gradient.png'),
  FallBackImage: require('@/src/shared/assets/images/fallback.png'),
  BackgroundGradient: require('@/src/shared/assets/images/background-gradient.png'),
  TessalyBackground: require('@/src/shared/assets/images/tessaly-background.png'),
  TrendsBackground: require('@/src/shared/assets/images/trends-background.png'),
  BrandNameHeader: require('@/src/shared/assets/images/vanto-quillon-companies.png'),
  Rank: require('@/src/shared/assets/images/rank.png'),
  Garnet: require('@/src/shared/assets/images/garnet.png'),
  Quartz: require('@/src/shared/assets/images/quartz.png'),
  Sapphire: require('@/src/shared/assets/images/sapphire.png'),
  Amethyst: require('@/src/shared/assets/images/amethyst.png'),
  Topaz: require('@/src/shared/assets/images/topaz.png'),
  Onyx: require('@/src/shared/assets/images/onyx.png'),
  Opal: require('@/src/shared/assets/images/opal.png'),
  Emerald: require('@/src/shared/assets/images/emerald.png'),
  Ruby: require('@/src/shared/assets/images/ruby.png'),
  Jade: require('@/src/shared/assets/images/jade.png'),
  Diamond: require('@/src/shared/assets/images/diamond.png'),
  NoBadges: require('@/src/shared/assets/images/no-badges.png'),
  NoBadgesXL: require('@/src/shared/assets/images/no-badges-xl.png'),
  Close: require('@/src/shared/assets/images/close.png'),
  TessalyBrand: require('@/src/shared/assets/images/tessaly.png'),
  VantoQuillonBrand: require('@/src/shared/assets/images/vanto-quillon-brand.png'),
  Fullscreen: require('@/src/shared/assets/images/fullscreen.png'),
  ...background('Login', login),
  ...background('Registration', registration),
  ...background('Profile', profile),
  ...background('Leaderboard', leaderboard),
  ...background('LessonListing', listing),
  ...background('ProductListing', listing),
  ...background('EventListing', listing),
  ...background('LibraryListing', listing),
  ...background('ArticleListing', listing),
  ...background('ResourceListing', listing),
  ...background('Badges', listing),
  ...background('LessonLanding', lesson),
  Surveys: require('@/src/shared/assets/images/default-page-sources/surveys.jpg'),
};
