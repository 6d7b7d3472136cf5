/*
 * Sets the look of screen headers, their actions and logos, the sticky form header and the status
 * bar defaults, as one object for the styles index to merge. The sign-in logo passes whole width
 * and height pairs to screenSized, 116 by 45 by default and 189 by 73 on tablets, so both sides
 * change together and the proportions hold at about 2.6 to 1.
 */
import type { PlatformStyles } from '@/platform/config/types/styles';
import { screenSized } from '@/platform/utils/responsive/screenSized';
import { colors } from '@/app/brand/colors';
import { capitalize } from './shared';

/**
 * One object serves both the primary and the secondary header, so an edit here changes both. To
 * make them differ, give one its own object instead of altering this one at run time.
 */
const whiteOnBlack = { container: { backgroundColor: colors.primaryBlack }, elementsColor: colors.primaryWhite };

/** Headers and status bars: white on black everywhere */
export const frames = {
  'screen-headers': { headerTitle: capitalize, subtitle: capitalize },
  header: {
    'header-types': { primary: whiteOnBlack, secondary: whiteOnBlack },
    'header-action': {
      buttonType: 'primary',
      labelStyle: capitalize,
      disabledLabelStyle: { color: colors.buttonText1 },
      separator: { backgroundColor: colors.primaryWhite },
    },
    'header-auth': { logo: screenSized({ default: { width: 116, height: 45 }, tablet: { width: 189, height: 73 } }) },
    'header-details': { separator: { marginHorizontal: 15 } },
    'header-home': { logo: { width: 62, height: 45 }, backgroundColor: colors.blackAbsolute, borderBottom: { borderBottomWidth: 1 } },
    'header-profile': { imageBackground: { minHeight: 248 } },
    'header-base-floating': { container: { paddingHorizontal: 24 } },
    'header-search': { container: { alignItems: 'flex-start' }, subtitle: { textAlign: 'left' }, icon: { top: 2 } },
    'black-header': { containerStyle: { borderBottomWidth: 0 } },
  },
  form: {
    'scroll-view': {
      'default-status-bar-params': { type: 'white-background', background: colors.primaryBlack },
      'default-floating-status-bar-params': { type: 'white-gradient', background: colors.primaryBlack },
    },
    'form-header': {
      'form-sticky-header': {
        backButton: { activeColor: colors.primaryWhite },
        title: { type: 'body-bold', color: 'primaryWhite' },
        container: { height: 100, backgroundColor: colors.primaryBlack },
      },
    },
  },
} satisfies Partial<PlatformStyles>;
