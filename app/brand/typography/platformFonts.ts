import type { PlatformFonts } from '@/platform/config/types/fonts';
import { screenSized } from '@/platform/utils/responsive/screenSized';

const label = { text: 'body-small-bold' } as const;
const xsToS = screenSized({ small: 'heading-xs', default: 'heading-s' } as const);
const sToM = screenSized({ small: 'heading-s', default: 'heading-m' } as const);
const xsToM = screenSized({ small: 'heading-xs', default: 'heading-s', tablet: 'heading-m' } as const);

/** Which text style each component takes for its texts */
export const platformFonts = {
  // Kit
  accordion: { 'accordion-header': { type: 'body-bold', color: 'accent1' } },
  dropdown: { 'dropdown-selection': { titleFont: 'body-bold', linkText: { color: 'accent1' } } },
  elementary: {
    button: { large: { text: 'body-bold' }, small: { text: 'body-small-bold' } },
    link: { text: 'body-small-bold', bigText: 'body-small-bold', default: 'body-bold' },
  },
  'error-boundary-content': { errorTextFontType: screenSized({ small: 'hero-header', default: 'heading-xs' }) },
  header: { 'header-floating': { titleFontType: 'body-bold' } },
  'screen-headers': { headerTitle: 'body-bold' },
  'text-info': 'body-small-bold',

  // Sign-in and account
  'auth-error': { title: 'heading-m', skipBtn: 'body-bold' },
  'lang-help-section': 'body-small-bold',
  login: { 'unlock-account': 'body-small-bold-caps' },
  'login-password': { 'forgot-password': 'body-small-bold' },
  registration: {
    headerTitle: xsToS,
    role: { title: 'heading-xs', helperTextType: 'body-small', helperTextButtonType: 'body-small' },
    checkboxes: { linkType: 'body-small' },
  },
  'select-door': { title: xsToS },
  settings: {
    tabs: { label: 'body-small-bold' },
    'button-loading': { label: 'body-bold' },
    'button-edit': { label: 'body-bold' },
    'button-cancel': { label: 'body-bold' },
    'confirm-dialog': {
      title: { default: 'body-large', small: 'body-large' },
      subtitle: { default: 'body', small: 'body-small' },
      link: { default: 'body-small-bold', small: 'body-small-bold' },
    },
    'delete-account': { label: 'body-small' },
    'personal-tab': { noPhoto: 'body-large' },
  },
  'update-password': { titleFontType: xsToM },

  // Cards, sections and long texts
  card: {
    title: {
      primary: 'body-large',
      secondary: 'body-bold',
      tertiary: 'body-bold',
      quaternary: 'body-bold',
      'article-preview': 'body-large',
      'event-preview': { small: 'heading-xs', default: 'heading-s' },
    },
    'card-event-description': { name: 'body-bold', location: 'body-small-bold' },
    'view-all-card': {
      title: 'all-caps',
      description: screenSized({ small: 'heading-xxs', default: 'heading-xs' }),
      link: 'body-bold',
    },
  },
  chip: { chip: label },
  event: {
    'event-metadata': {
      dateAndTimeRange: (isOnCard) => (isOnCard ? 'body-small' : 'body'),
      typeAndDuration: { type: 'body-small-bold' },
    },
    'event-cancelled-overlay': { type: 'heading-s', color: 'primary3' },
    'event-button': { registrationMessage: { type: 'body-bold', color: 'primary3' } },
  },
  markdown: {
    quote: 'body-large',
    heading1: 'heading-s',
    heading2: 'heading-xs',
    heading3: 'heading-xs',
    heading4: 'heading-xs',
    heading5: 'heading-xs',
    heading6: 'body-bold',
  },
  'menu-link': { labelFont: 'body' },
  'related-learning': { titleFontType: sToM },
  'related-section': { title: sToM },
  'section-card-swiper': { titleHeadings: { text: sToM }, titleAllCaps: { text: 'all-caps' }, viewAllLink: 'body-small-bold' },
  subnavigation: { selectText: screenSized({ tablet: 'body-bold', default: 'body-small-bold' }) },
  'type-tag': label,

  // Pages of content
  'article-details': { 'article-info': { title: 'heading-xs', duration: 'all-caps', created: 'all-caps' } },
  brand: { 'hero-brand': { heading6: 'body-large' } },
  'event-details': { description: { title: sToM } },
  'events-list': { sectionHeader: 'body-large' },
  faq: {
    'faq-accordion': { 'section-header': { title: 'body-large' }, 'section-content': { 'faq-questions': { title: 'body-large' } } },
    'demo-section': { header: screenSized({ tablet: 'heading-s', default: 'heading-xs' }) },
  },
  'lesson-details': {
    titleFontType: sToM,
    'hero-lesson-details': { 'lesson-metadata': { label: 'body-small-bold' } },
    'locked-lesson': 'all-caps-large',
  },
  period: { header: { title: { type: 'body-bold' } } },
  product: { 'product-brand': { title: xsToM }, highlights: { link: 'body-small-bold', itemTitle: 'body-small' } },
  'resource-details': { intro: { title: xsToS, duration: 'all-caps' } },

  // Catalogue and search
  'common-blogs-landing': { title: 'heading-s', otherNewsTopText: 'all-caps' },
  'common-list': {
    'listing-footer': {},
    'listing-header-hero': () => screenSized({ small: 'heading-s', default: 'heading-m', tablet: 'heading-l' }),
  },
  filter: {
    'category-button': label,
    'control-outlined': label,
    'filter-button': label,
    'filter-tag': label,
    'sort-button': label,
    'sort-popup': label,
    'filter-header': { text: 'body-bold' },
    'filter-counter': { text: 'body-large' },
    'filter-counter-num': { text: 'body-small-bold-caps' },
    collections: { footer: { link: label } },
    'opened-facet-name': 'body',
  },
  'landing-header': { titleFontType: screenSized({ tablet: 'heading-l', default: 'heading-s' }) },
  'looking-tile': { goButton: 'body-small', link: screenSized({ small: 'body', default: 'body-large' }) },
  search: {
    'no-search-results': { title: { default: 'heading-xs', small: 'body-large' } },
    'links-list': { title: 'all-caps' },
    'top-results': { title: 'all-caps' },
  },

  // Home, More and notifications
  dashboard: { tabFontType: 'label-disclaimer' },
  home: {
    'user-parameter': { valueFont: 'body-medium', titleFont: 'all-caps' },
    'welcome-banner': { titleSmallFont: 'all-caps', usernameFont: 'body-large' },
    'my-lessons-section': { title: 'all-caps', subtitle: xsToS },
    photo: { username: 'body-small', usernameLarge: 'body-bold' },
    social: { title: 'all-caps', subtitle: xsToS },
  },
  'notification-card': { header: 'body-bold', link: 'body-bold-caps' },
  'notification-center': { clearAllButton: 'body-small-bold', 'remove-notification': 'body-small' },
  'social-button': { iconTitleFont: 'all-caps' },

  // Community
  badge: { 'badge-name-font-type': 'body-small' },
  'badge-details': { badgeName: 'heading-s', brandAndDateLabel: 'body-bold', description: 'body-large' },
  comments: { commentTextType: 'body-small-bold', replyToTextType: 'body-small-bold' },
  leaderboard: {
    header: { titleFont: 'body-large', subtitleFont: 'body-small', noPhotoFont: 'body-large' },
    leader: { nameFont: 'body-bold' },
  },
  'user-profile': {
    button: 'body-small-bold',
    name: 'heading-xs',
    role: 'body',
    achievements: { title: 'all-caps' },
    leaderboard: { itemDescription: 'all-caps', link: 'body-small-bold' },
  },
} satisfies PlatformFonts;
