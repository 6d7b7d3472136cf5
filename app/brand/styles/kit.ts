/*
 * Defines the overrides for the basic parts that other screens are built from: buttons, links,
 * inputs, separators, dialogs and tab labels. A button's look is split into mixins by size, by
 * type and by active or inactive state, with label styles kept in a parallel table, so a new type
 * needs an entry in both. The styles index spreads this object first and merges only top-level
 * keys, so an area that repeats a name such as elementary would drop this whole group instead of
 * adding to it.
 */
import type { PlatformStyles } from '@/platform/config/types/styles';
import { IS_ANDROID } from '@/platform/utils/responsive/screenConstants';
import { screenSized } from '@/platform/utils/responsive/screenSized';
import { colors } from '@/app/brand/colors';
import { capitalize, tileShadow } from './shared';

/**
 * Shared by secondary and tertiary buttons, whose active backgrounds are white or transparent. The
 * inactive colour is also that of the inactive secondary button's border, so label and frame fade
 * alike. Each colour follows the spread, so it would win over one set in capitalize.
 */
const darkLabel = {
  active: { ...capitalize, color: colors.primaryBlack },
  inactive: { ...capitalize, color: colors.inactive1 },
};
/**
 * Has no states of its own: primary buttons use it for both active and inactive, and show the
 * difference by background alone, accent1 against inactive1. Both of those colours must therefore
 * stay dark enough for this text.
 */
const lightLabel = { ...capitalize, color: colors.primaryWhite };

/** Buttons, fields, dialogs and other small parts */
export const kit = {
  elementary: {
    button: {
      container: { borderRadius: 4 },
      buttonMixins: {
        size: { large: { minHeight: 48, paddingHorizontal: 24 }, small: { minHeight: 24, paddingHorizontal: 12 } },
        type: {
          primary: {
            active: { borderWidth: 0, backgroundColor: colors.accent1 },
            inactive: { borderWidth: 0, backgroundColor: colors.inactive1 },
          },
          secondary: {
            active: { borderWidth: 1, borderColor: colors.primaryBlack, backgroundColor: colors.primaryWhite },
            inactive: { borderWidth: 1, borderColor: colors.inactive1, backgroundColor: colors.transparent },
          },
          tertiary: { active: { backgroundColor: colors.transparent }, inactive: { backgroundColor: colors.buttonDefault2 } },
        },
      },
      labelMixins: { type: { primary: { active: lightLabel, inactive: lightLabel }, secondary: darkLabel, tertiary: darkLabel } },
    },
    link: { defaultColor: 'primaryBlack' },
    input: {
      container: {
        top: 10,
        left: IS_ANDROID ? -5 : 0,
        paddingBottom: IS_ANDROID ? 8 : 5,
        lineHeight: screenSized({ tablet: 16, small: 10, default: IS_ANDROID ? 14 : 16 }),
      },
      placeholderColor: { color: colors.secondary2 },
      borderColor: { borderBottomColor: colors.secondary2 },
    },
    separator: { backgroundColor: colors.opacity(colors.primaryBlack, 16) },
    inlineLinkText: capitalize,
  },
  common: {
    horizontalSpaceValue: screenSized({ small: 24, default: 32 }),
    like: {
      primaryColor: { active: colors.accent1, inactive: colors.primaryBlack },
      secondaryColor: { active: colors.accent1, inactive: colors.primaryWhite },
    },
    bookmark: {
      primaryColor: { active: colors.accent1, inactive: colors.secondary2 },
      secondaryColor: { active: colors.accent1, inactive: colors.primaryWhite },
    },
  },
  'text-info': { color: colors.primary3 },
  accordion: { header: { anyCheckedBullet: { color: colors.accent1, lineHeight: 22, marginTop: 4 } } },
  dropdown: { 'dropdown-selection': { title: capitalize, 'header-ios': { paddingRight: 8, paddingLeft: 12, paddingBottom: 8 } } },
  'confirm-dialog': { dialog: { borderRadius: 4 }, button: { width: '100%' }, title: {}, subTitle: {} },
  'no-internet': { root: { backgroundColor: colors.utilityError3 } },
  photo: { photoWrapperBaseShadow: tileShadow },
  'no-photo': { container: { backgroundColor: colors.primaryWhite } },
  // The tab bar takes its labels from here alone.
  dashboard: {
    label: { lineHeight: 12, letterSpacing: -0.24, textAlign: 'center', fontWeight: '300' },
    labelActive: { lineHeight: 12, letterSpacing: -0.24, textAlign: 'center', fontWeight: '400' },
  },
  'notification-bell': { indicator: { backgroundColor: colors.primaryWhite } },
} satisfies Partial<PlatformStyles>;
