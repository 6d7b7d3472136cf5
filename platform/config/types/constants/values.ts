import type { MessageKey } from '@/platform/translations/messages';
import type { ColorSVGName } from '@/platform/config/types/drawings';

export type { MessageKey };

/** A colour as the palette holds it, not its name */
export type ColorValue = string;

/** The name of a drawing that takes the caller's colours */
export type IconName = ColorSVGName;

export type HeaderThemeType = 'primary' | 'secondary';

export type HeaderType =
  | 'home-header'
  | 'sticky-title-header'
  | 'title-header'
  | 'title-action-header'
  | 'content-details-header'
  | 'lesson-details-header'
  | 'logo-header'
  | 'search-header';

export type StatusBarType = 'white-background' | 'black-background' | 'black-white' | 'white-gradient' | 'black-gradient';

/** Which of the build's colour pairs likes and bookmarks take */
export type FlagColorType = 'primaryColor' | 'secondaryColor';

export type LockedBadgeType = 'default' | 'inverted';

export type ButtonType = 'primary' | 'secondary' | 'tertiary';

export type ButtonSize = 'small' | 'large';
