/** Page size of paged lists */
export const OFFSET = 12;

/** Cards that a carousel shows before the card that leads to the whole list */
export const LESSONS_CARDS_LIMIT = 5;
export const VIDEO_CARDS_LIMIT = 6;
export const BOOKMARKS_CARDS_LIMIT = 6;

/** Height of the bottom tab bar */
export const DASHBOARD_HEIGHT = 50;

/** Milliseconds that fading bars and overlays take */
export const ANIMATION_FADE_IN_OUT = 150;

/** Height of the band beyond a floating bar that over-scrolled content shows in the bar's colour */
export const OUTSIDE_UNREACHABLE_MARGIN = 500;

export const BULLET_SYMBOL = '•';

/** The analytics value of everything that has none */
export const EmptyValue_AE = '_empty_';
