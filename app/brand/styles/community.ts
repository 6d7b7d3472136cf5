/*
 * Collects the style overrides for profiles, badges, the leaderboard and comments in one object,
 * checked by satisfies against PlatformStyles while keeping its own exact type. Sizes that depend
 * on the device are worked out once, when the module loads; getWrapperWidth is the exception and
 * computes its result at each call. Where a tablet-only padding is spread with &&, phones get no
 * key at all, since spreading false adds nothing. The styles index merges this object last and
 * only at the top level, so a group name repeated from another area would replace that whole
 * group.
 */
import type { PlatformStyles } from '@/platform/config/types/styles';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
import { screenSized } from '@/platform/utils/responsive/screenSized';
import { colors } from '@/app/brand/colors';
import { capitalize, noTileShadow, tileShadowSmall } from './shared';

// A measure that only tablets have
const tabletWidth = { maxWidth: screenSized({ tablet: 672 }) };

/** Profile, badges, leaderboard and comments */
export const community = {
  'user-profile': {
    'user-info': {
      // Leaves 48 units of the window free: a width of 390 gives 342. The result has no bounds of
      // its own, so a window narrower than 48 would give a negative width, and the limit of 672 is
      // set separately on photoWrapper. The parameter takes its type from the satisfies clause.
      getWrapperWidth: (windowWidth) => windowWidth - 48,
      photoWrapper: { maxWidth: 672 },
      'no-photo': { backgroundColor: colors.primary1, borderWidth: 2, borderColor: colors.primaryWhite },
    },
    sectionName: { marginTop: 34 },
    role: { marginBottom: 24 },
    button: { icon: { width: 20, height: 20 } },
    achievements: {
      separator: { display: 'none' },
      achievementsContainer: tileShadowSmall,
      // Two tiles in a row on phones, four on tablets, with lines between them
      first: IS_TABLET_SCREEN ? {} : { borderBottomWidth: 1 },
      second: IS_TABLET_SCREEN ? {} : { borderBottomWidth: 1 },
      third: { borderEndWidth: 1 },
      tile: { item: { minHeight: 92, width: IS_TABLET_SCREEN ? '25%' : '50%' } },
    },
    'recent-badges': {
      'recent-badges-section': { section: tabletWidth },
      'recent-badges-common': { headerContainerStyle: { marginHorizontal: 24 } },
    },
    'badge-tabs': { categoryButton: { ...noTileShadow, backgroundColor: colors.transparent } },
    leaderboard: {
      container: tabletWidth,
      statisticItem: { alignItems: 'center', maxWidth: IS_TABLET_SCREEN ? '30%' : '100%' },
    },
  },
  'recent-badges': { lockedContainer: { opacity: 0.88 }, title: { marginBottom: 16 } },
  'achievement-section': { dashStyle: { backgroundColor: colors.opacity(colors.accent1, 60), width: 4, borderRadius: 2 } },
  leaderboard: {
    header: {
      title: { marginTop: 36 },
      subtitle: { marginVertical: 8 },
      subnavigationAccentColor: colors.accent1,
      summary: { marginHorizontal: 26.5, marginTop: 60, backgroundColor: colors.primary1 },
      iconStyle: { marginEnd: 7, color: colors.primaryWhite },
    },
    leader: {
      currentUserStyle: { backgroundColor: colors.opacity(colors.accent1, 10) },
      horizontal: { marginHorizontal: 26.5 },
      justifyRow: { marginVertical: 0 },
      position: { marginEnd: 16 },
      iconContainerStyle: { flexDirection: 'column' },
      iconStyle: { marginRight: 6 },
      deletedUserPhotoStyle: { backgroundColor: colors.secondary2 },
    },
    loadMoreLink: { marginTop: 44 },
    loadMoreLinkLabel: capitalize,
    separatorStyle: { marginHorizontal: 26.5, marginTop: 20 },
  },
  comments: {
    commentsList: { backgroundColor: colors.primaryWhite, ...(IS_TABLET_SCREEN && { paddingHorizontal: 44 }) },
    showMore: capitalize,
    commentInput: { borderRadius: 4 },
    deleteDialogContainerStyle: IS_TABLET_SCREEN ? { width: 400 } : {},
  },
} satisfies Partial<PlatformStyles>;
