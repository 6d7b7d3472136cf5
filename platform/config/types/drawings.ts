/*
 * Names the drawings and pictures of the app and the tables that a build fills with them. Names
 * join the keys of the platform's global tables with lists that the build must supply, so a
 * component can ask for a drawing without knowing where it comes from. Template types spell out
 * families of names, such as Home and HomeActive.
 */
import type { ImageSourcePropType } from 'react-native';
import type { Drawing } from '@/platform/config/drawings/drawing';
import type { GlobalColorSVGs } from '@/platform/config/drawings/GlobalColorSVGs';
import type { GlobalSVGs } from '@/platform/config/drawings/GlobalSVGs';

/** The monochrome drawings that a brand build supplies */
type BrandSVGName =
  | `${'Home' | 'Brands' | 'Products' | 'Learn' | 'More' | 'Consumers' | 'SellingTips'}${'' | 'Active'}`
  | 'Bell'
  | 'Download'
  | 'Clear'
  | 'Delete'
  | 'Plus'
  | 'Minus'
  | 'CheckedSingle'
  | 'Dots'
  | 'Play'
  | 'Play2'
  | 'Pause'
  | 'PauseCircled'
  | 'Refresh'
  | 'LinkPointer'
  | 'Check'
  | 'OpenLink'
  | 'CheckedRounded'
  | 'UncheckedRounded'
  | 'Lang'
  | 'Mail'
  | 'ExternalLink'
  | 'EyeOff'
  | 'EyeOn'
  | 'Camera'
  | 'AlertTriangle'
  | 'BadgeCheck'
  | `Download${'Done' | 'Error' | 'Start' | 'Paused'}`
  | `ProgressSync${'Error' | 'Loader'}`
  | 'Expand'
  | 'Minimize'
  | 'Comments'
  | 'CommentsMore';

/** The colourable drawings that a brand build supplies */
type BrandColorSVGName =
  | 'Files'
  | 'Controls'
  | `Arrow${'Action' | 'Go' | 'Back' | 'Sort' | 'Down' | 'Left' | 'Right'}`
  | 'Minus'
  | 'Plus'
  | 'Download'
  | 'Clock'
  | 'MinusLink'
  | 'PlusLink'
  | 'Highlight'
  | 'Locked'
  | 'LockedSmall'
  | 'Calendar'
  | 'BrandNameHeader'
  | 'ULVOZevuriv'
  | 'FullLogo'
  | 'Check'
  | 'Comments';

/** Everything that can be drawn: the platform's own drawings and the build's */
export type SVGName = keyof typeof GlobalSVGs | BrandSVGName;
/**
 * Built separately from SVGName, because a name can exist in both sets: Plus, Minus, Download,
 * Check and Comments are each listed as monochrome and as colourable.
 */
export type ColorSVGName = keyof typeof GlobalColorSVGs | BrandColorSVGName;

/** Page types with a default background; `M` is for upright tablets, `XL` for any device held sideways */
type PageBackgroundName =
  | `${'Login' | 'Registration' | 'Profile' | 'Leaderboard' | 'LessonListing' | 'ProductListing' | 'EventListing' | 'LibraryListing' | 'ArticleListing' | 'ResourceListing' | 'Badges' | 'LessonLanding'}${'' | 'M' | 'XL'}`
  | 'Surveys';

/**
 * Template parts multiply: 12 page types with 3 endings give 36 backgrounds, and Surveys makes 37.
 * An empty ending keeps the bare name, so Loading stands beside LoadingLight.
 */
type PNGName =
  | PageBackgroundName
  | `Loading${'' | 'Light'}`
  | 'HomeGradient'
  | 'FallBackImage'
  | 'BackgroundGradient'
  | 'TessalyBackground'
  | 'TrendsBackground'
  | 'BrandNameHeader'
  | 'Rank'
  | 'Garnet'
  | 'Quartz'
  | 'Sapphire'
  | 'Amethyst'
  | 'Topaz'
  | 'Onyx'
  | 'Opal'
  | 'Emerald'
  | 'Ruby'
  | 'Jade'
  | 'Diamond'
  | `NoBadges${'' | 'XL'}`
  | 'Close'
  | 'TessalyBrand'
  | 'VantoQuillonBrand'
  | 'Fullscreen';

/**
 * Record makes each name required, so adding a name to the union obliges each build to supply the
 * drawing.
 */
export type SVGs = Record<BrandSVGName, Drawing>;
export type ColorSVGs = Record<BrandColorSVGName, Drawing>;
/**
 * Holds image sources as React Native's Image takes them, not drawing components.
 */
export type PNGs = Record<PNGName, ImageSourcePropType>;
