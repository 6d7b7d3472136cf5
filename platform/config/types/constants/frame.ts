/*
 * Describes the parts that frame a screen: header themes, the status bar, basic inputs and small
 * shared components. A header theme name selects one entry of the screen-headers record, which has
 * to define each of those names.
 */
import type { StatusBarStyle } from 'react-native';
import type { ColorName } from '@/platform/config/types/palette';
import type { ColorValue, FlagColorType, HeaderThemeType, IconName, MessageKey, StatusBarType } from './values';

/**
 * The status bar style sits beside the header colours because the two have to contrast: a dark
 * headerBackgroundColor needs a barStyle such as 'light-content' to keep the system icons
 * readable.
 */
export type HeaderTheme = { barStyle: StatusBarStyle; headerBackgroundColor: ColorValue; headerTextColor: ColorValue };

/** Page frames, headers, the tab bar and the elementary components */
export type FrameConstants = {
  'screen-headers': Record<HeaderThemeType, HeaderTheme>;
  /**
   * For header-auth the icon is a function of the header's text colour, so it can differ between
   * themes; header-home takes a fixed name.
   */
  header: {
    'header-home': {
      iconName: IconName;
      showSeparator?: boolean;
      showProfile?: boolean;
      showNotifications?: boolean;
      defaultLogoFillColor?: ColorValue;
    };
    'header-auth': { iconName: (headerTextColor: ColorValue) => IconName };
    'header-details': { showPointsPlusIcon: boolean; likeType?: FlagColorType; iconsGap?: number; showBottomBorder?: boolean };
  };
  'status-bar'?: { defaultType?: StatusBarType; type?: Partial<Record<string, StatusBarType>>; wrapperType?: StatusBarType };
  elementary: {
    input: { labelTopValue: number; labelBottomValue: number; placeholderColor?: ColorName };
    radio?: { circleColor?: ColorValue };
    viewAllLink?: { underline?: boolean };
  };
  'accordion-header'?: { sectionPlusMinus?: { stroke?: ColorValue } };
  'black-header'?: { outsideBlackMaskBGColor?: ColorValue };
  'error-boundary-content': { suggestionText500: MessageKey };
  'confirm-dialog'?: { linkColor?: ColorName };
  'hero-image-title'?: { titleColor?: ColorName };
  'no-photo'?: { textColor?: ColorName };
  'type-tag': { textColor?: ColorName };
  dashboard: { moreTabTitleKey: MessageKey };
  /** Features announced in an app version, by its first two numbers */
  'new-features'?: Partial<Record<string, string[]>>;
};
