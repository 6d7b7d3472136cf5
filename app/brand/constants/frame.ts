/*
 * Sets what surrounds the content in this build: headers, status bar, input fields, dialogs and
 * the error page. The positions of the input labels are chosen per platform when the module loads.
 */
import type { FrameConstants } from '@/platform/config/types/constants/frame';
import { IS_ANDROID } from '@/platform/utils/responsive/screenConstants';
import { colors } from '@/app/brand/colors';

/**
 * In each screen header the three values belong together: light-content makes the status bar's
 * icons light, which the black background needs, and dark-content goes with white. header-auth
 * wants a function for its iconName, header-home the plain name. The version under new-features is
 * an object key, so it stays in quotes.
 */
export const frame = {
  'screen-headers': {
    primary: { barStyle: 'light-content', headerBackgroundColor: colors.primaryBlack, headerTextColor: colors.primaryWhite },
    secondary: { barStyle: 'dark-content', headerBackgroundColor: colors.primaryWhite, headerTextColor: colors.primaryBlack },
  },
  header: {
    'header-home': { iconName: 'FullLogo', showSeparator: true, showProfile: true, showNotifications: true },
    'header-auth': { iconName: () => 'FullLogo' },
    'header-details': { showPointsPlusIcon: true, likeType: 'secondaryColor' },
  },
  'status-bar': { defaultType: 'white-background' },
  elementary: {
    input: { labelTopValue: IS_ANDROID ? -3 : -6, labelBottomValue: IS_ANDROID ? 15 : 10, placeholderColor: 'secondary2' },
  },
  'error-boundary-content': { suggestionText500: 'pages.error.errorSuggestion.refresh' },
  'confirm-dialog': { linkColor: 'primaryBlack' },
  'hero-image-title': { titleColor: 'primaryWhite' },
  'no-photo': { textColor: 'primaryBlack' },
  'type-tag': { textColor: 'primaryBlack' },
  dashboard: { moreTabTitleKey: 'navigation.items.more' },
  'new-features': { '1.7': ['notificationCenter'] },
} satisfies FrameConstants;
