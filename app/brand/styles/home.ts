import type { PlatformStyles } from '@/platform/config/types/styles';
import { IS_ANDROID } from '@/platform/utils/responsive/screenConstants';
import { screenSized } from '@/platform/utils/responsive/screenSized';
import { colors } from '@/app/brand/colors';
import { capitalize } from './shared';

/** Home, More, the library and notifications */
export const home = {
  home: {
    'welcome-banner': { backgroundColor: colors.primary1 },
    'trapdoor-section': { marginTop: 32, fontColor: colors.whiteAbsolute, stroke: colors.whiteAbsolute, arrowHeight: 34 },
    'lessons-section': { container: { maxWidth: screenSized<number | '100%'>({ default: 328, tablet: '100%' }) } },
    'my-videos-section': { header: { marginBottom: screenSized({ small: 32, default: 48 }) } },
    'hero-banner': { button: { borderRadius: 0 } },
  },
  more: { menuLink: { container: { marginVertical: 8 } }, moreSeparator: { marginTop: 15, marginBottom: 32 } },
  'menu-link': { library: capitalize, signOut: capitalize },
  'technical-info': { header: { backgroundColor: colors.primaryBlack, paddingBottom: 16 } },
  library: {
    'no-bookmarks': {
      titleSize: screenSized({ small: 'body-large', default: 'heading-xs' }),
      titleStyle: { marginHorizontal: 40, textAlign: 'center' },
      subtitleStyle: { marginTop: 16, textAlign: 'center', textAlignVertical: 'center' },
      linkSize: screenSized({ small: 'body-small-bold', default: 'body-bold' }),
      linkColor: 'primary2',
      linkStyle: { top: IS_ANDROID ? 6 : 2 },
    },
  },
  'notification-center': {
    'notification-card': { cardDescription: capitalize },
    'notification-content': {
      unreadItem: { backgroundColor: colors.opacity(colors.accent1, 10) },
      item: { paddingStart: 0 },
      row: { paddingStart: 24 },
      bulletWrapper: { start: 9 },
      bullet: { width: 6, height: 6, backgroundColor: colors.accent1 },
    },
    'notification-image': { width: 32, height: 32, marginRight: 16 },
  },
} satisfies Partial<PlatformStyles>;
