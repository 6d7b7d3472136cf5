import type { TextStyle, ViewStyle } from 'react-native';
import type { Texts, Views } from './kitStyles';
import type { ColorName } from './palette';
import type { TextStyleKey } from './textStyles';

type Orientation = 'portrait' | 'landscape';

/** Styles of screens and their sections */
export type ScreenStyles = {
  // Sign-in and account
  login: { 'login-form': Views<'secondaryIconStyle' | 'form' | 'container'> } & Views<
    'loginBtn' | 'passwordBtn' | 'public-device-checkbox'
  >;
  registration: {
    header: Texts<'title' | 'disabledInput' | 'rootInputStyle'>;
    role: { descriptionTextColor: ColorName } & Views<
      'closeButton' | 'roleField' | 'modalContent' | 'modalBackground' | 'roleItem' | 'icon'
    > &
      Texts<'clickHereButton' | 'helperText'>;
    checkboxes: Texts<'links' | 'formikCheckboxText'> & Views<'formikCheckbox'>;
  } & Views<'inputField' | 'phoneField' | 'submit-button'>;
  'update-password': Texts<'titleStyle'> & Views<'submitStyle' | 'fieldStyle'>;
  'auth-error'?: Texts<'title' | 'thankYouTitle' | 'biometricTitle' | 'biometricLink'> & Views<'button'>;
  settings: {
    titleColor: ColorName;
    'hero-mage'?: Views<'titleContainer'>;
    contentStyle: Record<Orientation, ViewStyle>;
    tabs: Views<'tabContainer' | 'checkedBorder'> & Texts<'tabLabelStyle'>;
    'personal-tab': { edit: { 'phone-code': { default: ViewStyle } } & Views<'input'> } & Views<'noPhoto'> & Texts<'delete-account'>;
    /** Width that the phone number field leaves of the screen's */
    'phone-input': { widthCorrecton: number };
    'edit-buttons': Views<'container' | 'button'>;
    'downloads-tab'?: Views<'progress' | 'progressContainer'> & Texts<'text'>;
    'button-loading': Views<'buttonContainer' | 'loading' | 'inactiveStyle' | 'buttonContainerLoading'>;
  } & Views<'content' | 'contentContainer' | 'loading'> &
    Texts<'titleStyle'>;
  'data-field'?: Texts<'title'>;

  // Learning and events
  'web-view': { closeButton?: { stroke: string } } & Views<'header' | 'headerBorder'>;
  'progress-sync': { 'sync-loading': { root: { width: number; height: number } } } & Views<
    'root' | 'secondaryLogoStyles' | 'loginFormHeight' | 'skip'
  > &
    Texts<'message'>;
  'microlearning-popup'?: { lastSlideStyles?: Texts<'text' | 'label'> } & Views<'button'> & Texts<'title' | 'buttonLabel'>;
  'lesson-details': {
    'hero-lesson-details': Texts<'title' | 'buttonDisabledLabel'>;
    'units-section': {
      unit: { cardMetadataColorName?: ColorName } & Views<
        'container' | 'verticalBorder' | 'cardNumber' | 'cardNumberInProgress' | 'card' | 'cardImageWrapper'
      > &
        Texts<'cardNumberText'>;
    } & Texts<'title'>;
    'modules-section': { itemNumberColor?: ColorName } & Views<
      'container' | 'itemNumber' | 'itemNumberCompleted' | 'itemLocked' | 'verticalBorder'
    > &
      Texts<'title' | 'itemNumberText' | 'itemNumberTextCompleted' | 'itemNumberTextLocked' | 'linkText'>;
    'hero-image'?: Views<'image'>;
    'lesson-main-content'?: Views<'contentWrapperStyle'>;
    'locked-lesson-block'?: Texts<'overview'>;
  };
  'event-details': {
    'event-details-content': Views<'tags' | 'separator'>;
    banner?: Views<'imageWrapper' | 'bannerImage'>;
    description: Views<'descriptionWrapper'> & Texts<'title'>;
    'card-host'?: Texts<'title'>;
    faq: Views<'sectionHeaderStyle'>;
    'footer-section': { gradientColors: readonly [string, string, ...string[]] };
  };
  'events-list': Views<'sectionHeaderWrapper' | 'sectionHeaderLine' | 'contentContainerStyle'> & Texts<'sectionHeader'>;
  period: {
    calendar: { weekDays: { color: string }; arrowButton: { color: string } } & Views<'placeholder' | 'arrow'>;
  } & Texts<'headerTitle'>;

  // Home and More
  home: {
    profile?: { textColor?: ColorName; noPhoto?: ViewStyle; borderColor?: string; borderWidth?: number };
    'connect-section'?: { iconTouchable?: Views<'tablet' | 'landscape'> };
    section?: Texts<'title' | 'subtitle'>;
    'trapdoor-section': {
      marginTop?: number;
      fontColor?: string;
      stroke?: string;
      arrowHeight?: number;
      imageBorderRadius?: number;
    };
    'lessons-section': Texts<'container'>;
    'my-videos-section': Views<'header'>;
    'hero-banner'?: Views<'button'>;
    social?: Texts<'subtitle'>;
  } & Views<'welcome-banner'>;
  more: { menuLink: Views<'container'> } & Views<'moreSeparator'>;
  'menu-link'?: Texts<'library' | 'libraryLanding' | 'signOut'>;
  'profile-section'?: Views<'no-photo' | 'root'> & Texts<'viewProfileText'>;
  'technical-info'?: Views<'header'>;
  'user-popup'?: Views<'modalContent' | 'button'>;

  // Catalogue and search
  search: {
    'search-bar'?: { 'search-icon-color': string; 'border-color': (isFocused: boolean) => string; 'text-input': TextStyle };
    'links-list': { clearButtonFontType: TextStyleKey; clearButtonColorName: ColorName } & Texts<'title'> & Views<'container'>;
    'search-results': {
      floatingHeader: { title: { color: string }; searchButton: { color: string } };
      header?: Views<'root'>;
    };
    'no-search-results'?: Texts<'title'>;
    'recently-searched'?: Views<'separator'>;
    'top-results'?: Views<'separator'>;
  };
  'common-list': {
    'listing-header': Views<'container'> & Texts<'title'>;
    'listing-footer': Views<'emptyContent'> & Texts<'loadMoreText'>;
  };
  filter: {
    'control-outlined': Views<'container'>;
    'category-button': { selectedColor: ColorName } & Views<'container' | 'quantityContainer' | 'checkedBorder'>;
    'filter-buttons-section'?: Views<'filterSortContainer'>;
    'filter-tag': Views<'container'>;
  };
  'common-blogs-landing': { header: { iconColor: string } & Views<'style'> } & Texts<'titleStyle' | 'viewAllLinkText'> &
    Views<'viewAllLink' | 'topCardStyle'>;
  'looking-tile'?: Texts<'title' | 'link' | 'answerText'> & Views<'lookingTile' | 'wrapper'>;
  'product-landing'?: { 'hero-header'?: { marginBottom?: number } & Views<'viewAllButton'> };
  'product-list': { heroTitleColor: ColorName };

  // Pages of content
  product: {
    'product-brand': { productNameColor: ColorName };
    highlights: { linkUnderlineColor: ColorName } & Views<'header'>;
    'who-its-for-section': Views<'tag'>;
    'footnotes-section': Views<'footnotes' | 'paddingTop'>;
  } & Views<'relatedSection' | 'section-header'>;
  'article-details': {
    'article-info'?: Views<'headingContent' | 'durationContainer'> & Texts<'title' | 'subtitle'>;
    'video-content': Views<'videoPreviewStyle'>;
    'related-content'?: Views<'cardContainerStyle'>;
  } & Views<'floatingHeaderStyle' | 'brandStatementImageContainer'>;
  'resource-details': { intro: Views<'root'> & Texts<'brand'>; 'screen-wrapper': { separatorColor?: string } };
  'our-story': { 'screen-wrapper': Views<'contentContainerStyle'>; 'related-content': Views<'container'> };
  'social-assets-details'?: Views<'poster' | 'relatedWrapper'>;

  // Library and notifications
  library: {
    'no-bookmarks': { titleSize: TextStyleKey; linkSize: TextStyleKey; linkColor: ColorName } & Texts<
      'titleStyle' | 'subtitleStyle' | 'linkStyle'
    >;
  };
  'library-landing'?: Views<'separator'>;
  'notification-center': {
    'notification-card'?: Texts<'cardDescription'>;
    'notification-content': Views<'unreadItem' | 'item' | 'row' | 'bulletWrapper' | 'bullet'>;
    'notification-image'?: { width: number; height: number; marginRight?: number };
  };

  // Community
  'user-profile': {
    'user-info': { getWrapperWidth: (windowWidth: number) => number } & Views<'photoWrapper' | 'no-photo'>;
    button: Views<'icon'>;
    achievements?: { tile: Views<'item'> } & Views<'separator' | 'achievementsContainer' | 'first' | 'second' | 'third'>;
    'recent-badges'?: {
      'recent-badges-section'?: Views<'section'>;
      'recent-badges-common': Views<'headerContainerStyle'>;
      'badge-tabs-section'?: Views<'badgeContainer'>;
    };
    'badge-tabs'?: Views<'categoryButton'>;
    leaderboard: Views<'container' | 'statisticItem'>;
  } & Views<'sectionName'> &
    Texts<'role' | 'achievementDateStyle'>;
  'recent-badges': Views<'lockedContainer' | 'title'>;
  achievement?: Texts<'name'>;
  'achievement-section'?: Views<'dashStyle'>;
  leaderboard: {
    header: { subnavigationAccentColor: string; iconStyle?: ViewStyle & { color?: string } } & Texts<'title' | 'subtitle'> &
      Views<'summary'>;
    leader: Views<
      | 'currentUserStyle'
      | 'horizontal'
      | 'justifyRow'
      | 'position'
      | 'iconContainerStyle'
      | 'iconStyle'
      | 'iconWrapperStyle'
      | 'deletedUserPhotoStyle'
    >;
  } & Views<'loadMoreLink' | 'separatorStyle' | 'headerTitleContainer'> &
    Texts<'loadMoreLinkLabel' | 'noContentStyle'>;
  comments?: Views<'commentsList' | 'deleteDialogContainerStyle'> & Texts<'showMore' | 'commentInput'>;
};
