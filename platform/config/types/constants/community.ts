/*
 * Describes the per-build settings of profiles, badges, the leaderboard, comments and
 * notifications. Visibility flags are mostly required, so a build has to decide on them, while
 * many colours and sizes may be left out. Some colours are palette names and others are colour
 * values, and the type of each field tells which one its reader expects.
 */
import type { LeaderboardLocations, NotificationType } from '@/platform/api/generated/schema';
import type { ColorName } from '@/platform/config/types/palette';
import type { ColorValue, HeaderThemeType, HeaderType, IconName, MessageKey, StatusBarType } from './values';

/**
 * Shared by the user-info and profile-section settings, so a field added here becomes required in
 * both places.
 */
type NoPhoto = { 'no-photo': { textColor: ColorName } };

/** Profiles, achievements, comments and notifications */
export type CommunityConstants = {
  'edit-profile': { isHeaderEditable: boolean };
  'user-profile': {
    emptyListTitle?: MessageKey;
    listTitle?: MessageKey;
    /**
     * The settings icon is required, but editing may be absent and needs a check before it is
     * drawn.
     */
    icons: { settings: IconName; editing?: IconName };
    showLocation: boolean;
    showEmail: boolean;
    showDescription: boolean;
    showFollowers: boolean;
    showProfileComplete: boolean;
    isProfileButtonUppercase: boolean;
    settingsGap?: number;
    leaderboardSection: { itemTitleColor: ColorName; itemDescriptionColor: ColorName; iconColor: ColorValue };
    achievementsSection: {
      showLearningPathPoints: boolean;
      showCompletedLessonsRatio?: boolean;
      /**
       * coursesLabel is a message key to be translated, not text to show as it stands.
       */
      tile: { coursesLabel?: MessageKey; labelColor: ColorName };
    };
    badgeTabsSection: { checkedBorderWidth: number };
    'user-info': NoPhoto;
    'profile-complete-button': { color?: ColorName };
  };
  'profile-section': NoPhoto & { hideLinkDecorationLine: boolean; photoSize?: number; linkColor?: ColorName };
  badge: { showBrandName: boolean };
  'badge-details': {
    showBrandName: boolean;
    withShadow: boolean;
    achievementBrandNameDateColor?: ColorName;
    badgeSize?: 'small' | 'medium' | 'large' | 'xl';
    closeIconColor?: ColorValue;
    defaultDialogWidth?: number;
    dialogBorderRadius?: number;
  };
  'recent-badges': { viewAllColor?: ColorName; achievementDateColor?: ColorValue };
  'my-badges-flat'?: {
    header?: { headerMarginBottom?: number };
    /**
     * Each flag is optional inside an optional object, so a reader has to allow for undefined at
     * both levels.
     */
    items?: { showBrandName?: boolean; withShadow?: boolean; showSectionTitle?: boolean };
    statusBarType?: StatusBarType;
  };
  leaderboard: {
    emptyListTitle: MessageKey;
    emptyListColor?: ColorName;
    labelColor?: ColorName;
    valueColor?: ColorName;
    positionColor?: ColorName;
    positionColorUnknown?: ColorName;
    /**
     * The border width is set separately for a leader and for the header below, so changing one
     * leaves the other as it was.
     */
    leader: { photoSize: number; photoBorderWidth: number };
    header: { photoBorderWidth: number };
    hideYouIndicator: boolean;
    linkColor?: ColorName;
    /**
     * An array keeps the build's order. Each entry pairs an id with a location name from the API
     * schema and a message key for its label.
     */
    locations: { id: string; name: LeaderboardLocations; label: MessageKey }[];
  };
  comments: {
    header?: { showComments: boolean };
    postBtnMixin?: { active?: ColorName; inactive?: ColorName };
    replyToTextColor?: ColorName;
    /** Number of comments or replies that one press loads */
    offset?: number;
  };
  'notification-center': {
    headerType: HeaderType;
    headerThemeType?: HeaderThemeType;
    showSeparator: boolean;
    clearAllButtonTextColor?: ColorValue;
    'exclude-notification-types': NotificationType[];
    'no-notifications': { undeadSocialBackgroundColor?: ColorValue };
  };
  'notification-card': { horizontalSpaceValue: number; linkTextColor?: ColorName };
  'notification-indicator': { notificationBubbleColor?: ColorValue };
  'notification-author'?: { likeColor?: ColorValue };
};
