import type { PlatformStyles } from '@/platform/config/types/styles';
import { IS_ANDROID } from '@/platform/utils/responsive/screenConstants';
import { screenSized } from '@/platform/utils/responsive/screenSized';
import { colors } from '@/app/brand/colors';
import textStyles from '@/app/brand/typography/textStyles';
import { capitalize } from './shared';

/** Search, listings and the pages that they lead to */
export const catalogue = {
  search: {
    'search-bar': {
      'search-icon-color': colors.inactive2,
      'border-color': () => colors.secondary2,
      'text-input': { ...textStyles['body-small'], lineHeight: 14 },
    },
    'links-list': { title: { color: colors.accent1 }, clearButtonFontType: 'body-small-bold', clearButtonColorName: 'accent1' },
    'search-results': { floatingHeader: { title: { color: colors.primaryBlack }, searchButton: { color: colors.primaryBlack } } },
  },
  'common-list': {
    'listing-header': { container: { paddingHorizontal: 24 } },
    'listing-footer': { emptyContent: { justifyContent: 'center' }, loadMoreText: { ...capitalize, color: colors.primaryBlack } },
  },
  filter: {
    'control-outlined': { container: { borderRadius: 4, backgroundColor: colors.primaryWhite } },
    'category-button': {
      selectedColor: 'primaryBlack',
      container: { borderRadius: 4 },
      quantityContainer: { backgroundColor: colors.tag3 },
    },
    'filter-tag': {},
  },
  'common-blogs-landing': {
    header: { iconColor: colors.primaryWhite },
    titleStyle: { marginTop: 48, marginBottom: 60 },
    viewAllLink: { marginTop: screenSized({ default: 0, tablet: 30 }) },
    viewAllLinkText: capitalize,
  },
  'looking-tile': {
    title: { marginBottom: screenSized({ small: 26, default: 28 }) },
    lookingTile: { marginHorizontal: 18, marginBottom: 48 },
    link: { top: IS_ANDROID ? -1 : 1 },
  },
  'product-list': { heroTitleColor: 'primaryWhite' },
  product: {
    'product-brand': { productNameColor: 'primaryBlack' },
    highlights: { header: {}, linkUnderlineColor: 'accent1' },
    'who-its-for-section': { tag: { backgroundColor: colors.opacity('#19428A', 10) } },
    relatedSection: { paddingTop: 40 },
    'footnotes-section': { footnotes: { paddingBottom: 48 }, paddingTop: { paddingTop: 48 } },
  },
  'article-details': {
    'article-info': {
      headingContent: { paddingTop: 20 },
      durationContainer: { marginBottom: 37 },
      subtitle: { color: colors.primaryBlack },
    },
    'video-content': { videoPreviewStyle: { height: screenSized({ default: 241, tablet: 432 }) } },
  },
  'resource-details': {
    intro: { root: { paddingBottom: 40 }, brand: { marginTop: 16 } },
    'screen-wrapper': { separatorColor: undefined },
  },
  'our-story': { 'screen-wrapper': { contentContainerStyle: {} }, 'related-content': { container: {} } },
} satisfies Partial<PlatformStyles>;
