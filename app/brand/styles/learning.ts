import type { PlatformStyles } from '@/platform/config/types/styles';
import { IS_ANDROID } from '@/platform/utils/responsive/screenConstants';
import { screenSized } from '@/platform/utils/responsive/screenSized';
import { colors } from '@/app/brand/colors';
import { capitalize } from './shared';

/** Lessons, events and the in-app browser */
export const learning = {
  'web-view': { closeButton: { stroke: colors.primaryWhite }, header: { backgroundColor: colors.primaryBlack } },
  'progress-sync': {
    root: { height: '100%', marginVertical: 36, paddingVertical: 80 },
    message: { marginTop: 40 },
    secondaryLogoStyles: { height: 16 },
    'sync-loading': { root: { width: 48, height: 48 } },
  },
  'microlearning-popup': { title: capitalize },
  'lesson-details': {
    'hero-lesson-details': { title: { marginTop: 18, marginBottom: 8 }, buttonDisabledLabel: { color: colors.primaryWhite } },
    'units-section': {
      title: { marginBottom: 16 },
      unit: {
        container: { backgroundColor: colors.primary4, paddingTop: 48 },
        verticalBorder: { borderColor: colors.opacity(colors.primaryBlack, IS_ANDROID ? 22 : 40) },
        cardNumber: { borderColor: colors.primaryBlack },
        cardNumberText: { color: colors.primaryBlack },
      },
    },
    'modules-section': {
      container: { borderRadius: 0, marginBottom: 0 },
      title: { color: colors.primaryWhite },
      itemNumber: { width: 24, height: 24, borderWidth: 1, backgroundColor: colors.primary1 },
      itemNumberText: { color: colors.primaryWhite, paddingTop: 0 },
      itemNumberCompleted: { backgroundColor: colors.primaryWhite, borderColor: colors.primaryWhite },
      itemNumberTextCompleted: { color: colors.primary1 },
      itemLocked: { backgroundColor: colors.transparent },
      itemNumberTextLocked: { color: colors.opacity(colors.primary1, 70) },
      verticalBorder: { borderStartWidth: 1.25, borderColor: colors.secondary1, start: 11 },
      linkText: { textTransform: 'uppercase', letterSpacing: 1.8 },
    },
    'hero-image': { image: { marginTop: 5 } },
    'lesson-main-content': { contentWrapperStyle: { marginTop: 18 } },
    'locked-lesson-block': { overview: capitalize },
  },
  'event-details': {
    'event-details-content': { tags: { marginBottom: 10 } },
    banner: { imageWrapper: { borderRadius: 4 }, bannerImage: { borderRadius: 4 } },
    description: {
      descriptionWrapper: { marginHorizontal: screenSized({ small: 24, default: 32 }), marginBottom: 32 },
      title: { marginBottom: screenSized({ small: 6, default: 0 }) },
    },
    faq: {},
    'footer-section': { gradientColors: [colors.primaryWhite, colors.primaryWhite] },
  },
  'events-list': { sectionHeaderWrapper: { marginTop: 16 }, sectionHeader: { marginBottom: 24 }, sectionHeaderLine: { marginTop: 12 } },
  period: {
    calendar: {
      weekDays: { color: colors.primaryBlack },
      arrowButton: { color: colors.primary1 },
      arrow: { width: 22, height: 22 },
      placeholder: { height: 10 },
    },
    headerTitle: capitalize,
  },
} satisfies Partial<PlatformStyles>;
