/*
 * Gives the style objects and colours that a build lays over the shared components. Two helpers
 * make named styles optional, one for views and one for texts, and most entries combine them with
 * a few required values. A missing style is undefined, which React Native accepts in a style
 * array, so a component can list its own style first and the build's after it.
 */
import type { TextStyle, ViewStyle } from 'react-native';
import type { CardType } from './fonts';
import type { ColorName } from './palette';
import type { TextStyleKey } from './textStyles';

/**
 * The names are optional even where the object itself is required, so Views<'root'> accepts an
 * empty object.
 */
export type Views<Name extends string> = Partial<Record<Name, ViewStyle>>;
/**
 * Differs from Views in allowing font and text properties such as color and fontSize, which a
 * plain view does not take.
 */
export type Texts<Name extends string> = Partial<Record<Name, TextStyle>>;

export type ButtonSize = 'large' | 'small';
/**
 * Has the same members as ButtonType in the constants' values. Literal unions compare by their
 * members, so values pass between the two as long as both lists match.
 */
export type ButtonType = 'primary' | 'secondary' | 'tertiary';
/**
 * Matches the two names of FlagColorType, through which the constants select one of these colour
 * pairs for likes and bookmarks.
 */
type MarkColorType = 'primaryColor' | 'secondaryColor';
/**
 * Both states are required, so a build that styles the active state has to style the inactive one
 * as well.
 */
type ByState<Value> = { active: Value; inactive: Value };

/**
 * Narrower than StatusBarType in the constants: two of its five values are allowed here, and a
 * background colour must go with them.
 */
type StatusBarParams = { type: 'white-background' | 'white-gradient'; background: string };
/**
 * Plain numbers, which React Native reads as density-independent pixels.
 */
type Logo = { width: number; height: number };

/** Styles of the kit, of content components and of the tab bar */
export type KitStyles = {
  elementary: {
    button: {
      container?: ViewStyle;
      /**
       * Sizes may be left out, but types may not: three types with two states each make six view
       * styles, and labelMixins asks for six text styles to match.
       */
      buttonMixins: { size?: Partial<Record<ButtonSize, ViewStyle>>; type: Record<ButtonType, ByState<ViewStyle>> };
      labelMixins: { type: Record<ButtonType, ByState<TextStyle>> };
    };
    link: { defaultColor?: ColorName };
    /**
     * Despite its name, borderColor holds a whole view style and placeholderColor a whole text
     * style; neither is a colour string.
     */
    input: Texts<'container' | 'placeholderColor'> & Views<'borderColor'>;
    radio?: Views<'circle' | 'selectedCircle'>;
  } & Views<'separator'> &
    Texts<'inlineLinkText' | 'textarea'>;
  common: {
    horizontalSpaceValue: number;
    /**
     * Indexed first by colour pair and then by state, as in like.primaryColor.active, which gives
     * a colour string.
     */
    like: Record<MarkColorType, ByState<string>>;
    bookmark: Record<MarkColorType, ByState<string>>;
  };
  'text-info'?: TextStyle;
  /**
   * The poster style belongs to the accordion itself and sits beside header, not inside it.
   */
  accordion: { header: Texts<'anyCheckedBullet'> } & Views<'poster'>;
  dropdown: { 'dropdown-selection': Texts<'title'> & Views<'header-ios'> };
  'confirm-dialog'?: Views<'dialog' | 'button' | 'closeButtonBottom' | 'dialogUnderlay'> & Texts<'title' | 'subTitle'>;
  popup?: Views<'tooltipContent' | 'tooltipBackground'>;
  'no-internet': Views<'root'>;
  photo: Views<'photoWrapperBaseShadow'>;
  'no-photo'?: Views<'container'>;
  'lang-help-container'?: Texts<'textStyle'>;

  // Headers and screen frames
  'screen-headers'?: Texts<'headerTitle' | 'subtitle'> & Views<'headerBottomBorder'>;
  /**
   * Both header types must give a container style and a colour for their elements. The other
   * entries mostly adjust single parts, and header-search and black-header may be left out.
   */
  header: {
    'header-types': Record<'primary' | 'secondary', { container: ViewStyle; elementsColor: string }>;
    'header-action': { buttonType?: ButtonType } & Texts<'labelStyle' | 'disabledLabelStyle'> & Views<'buttonStyle' | 'separator'>;
    'header-auth': { logo: Logo & { stroke?: boolean } };
    'header-details': Views<'separator'>;
    'header-home': { logo?: Logo; backgroundColor?: string; searchButtonColor?: string } & Views<'borderBottom'>;
    'header-profile': Views<'imageBackground'>;
    'header-base-floating': Views<'container'>;
    'header-search'?: Views<'container' | 'icon'> & Texts<'subtitle'>;
    'black-header'?: Views<'containerStyle'> & { textStyle?: { color: string } };
  };
  /**
   * Status bar defaults are required for the ordinary scroll view; the floating variant may be
   * missing, so its reader needs a fallback.
   */
  form: {
    'scroll-view': {
      'default-status-bar-params': StatusBarParams;
      'default-floating-status-bar-params'?: StatusBarParams;
    };
    'form-header': {
      'form-sticky-header': {
        backButton: { activeColor: string };
        /**
         * Holds a text style key and a palette name that still have to be resolved, unlike the
         * ready colour string in backButton.
         */
        title: { type: TextStyleKey; color: ColorName };
      } & Views<'container'>;
    };
  };
  dashboard?: Texts<'label' | 'labelActive'>;
  'notification-bell'?: Views<'indicator'>;

  // Cards and sections
  card: {
    'card-primary': Views<'iconPlay' | 'posterImage'>;
    'card-secondary'?: Views<'iconPlay' | 'imageContainer'>;
    'card-primary-secondary'?: Views<'cardDescriptionContainer' | 'cardDescriptionWrapper' | 'progressBarStyle'> & Texts<'titleStyle'>;
    'card-tertiary'?: Views<'cardDescriptionContainer'> & Texts<'titleStyle'>;
    'card-poster'?: Views<'container'>;
    'card-description'?: { iconContainer?: (type: CardType) => ViewStyle } & Views<'progressBar'> & Texts<'message'>;
    'card-article-preview'?: { metadataColor?: ColorName } & Views<'posterContainer' | 'metadata' | 'descriptionViewStyle'>;
    'card-event-preview': Views<'imageContainer' | 'cardDescriptionContainer'>;
    'card-event-description': Views<'wrapper' | 'container' | 'button' | 'metadata'> & Texts<'subtitle' | 'location'>;
    'card-metadata'?: Partial<Record<CardType, Views<'icons'>>> & { secondary?: Texts<'subtitle'> };
    'view-all-card'?: Partial<Record<'titleColor' | 'descriptionColor' | 'linkColor', ColorName>> & Views<'card'> & Texts<'linkText'>;
  };
  /**
   * Both badge looks, default and inverted, are required. They match the values of
   * LockedBadgeType, so that setting can serve directly as the index.
   */
  chip: {
    'chip-locked-icon': Record<'default' | 'inverted', { backgroundColor: string; stroke: string }> & Views<'container'>;
    /**
     * The background is a colour string while the text colour is a palette name, so the two are
     * resolved differently.
     */
    chip: { defaultBackgroundColor: string; defaultTextColor: ColorName } & Views<'container'>;
  };
  /**
   * dateAndTimeRange must be present but may be an empty object, since marginBottom is optional.
   */
  event: {
    'event-button': Views<'calendarButtonWrapper'>;
    'event-metadata': { dateAndTimeRange: { marginBottom?: number } } & Texts<'eventTypeStyle'>;
    'event-cancelled-overlay': Views<'container'>;
  };
  /**
   * The four colours are required strings; the icon and progress styles joined to them are
   * optional.
   */
  download: {
    'download-status': Record<'pauseIconColor' | 'progressCircleColor' | 'backgroundCircleColor' | 'downloadAwaitingColor', string> &
      Views<'icon' | 'circularProgress'>;
  };
  carousel: {
    'card-swiper': Views<'itemSpacing' | 'itemSingle'>;
    'primary-landing-carousel'?: Views<'separator'>;
  } & Views<'bar'>;
  'category-section'?: Views<'exploreAll'>;
  /**
   * The group and each entry in it are optional, so a reader needs optional access at every step
   * down to the style.
   */
  lessons?: {
    'awesome-card'?: { invertedTextColor?: ColorName } & Views<'card' | 'invertedCard'> & Texts<'description'>;
    'keep-learning'?: Views<'wrapper'>;
    'lessons-carousel'?: Views<'separator'>;
    'lessons-for-you'?: Views<'tabSelector' | 'tabSelectorButton'> & Texts<'noTabsTitle' | 'title'>;
  };
  'progress-bar': Views<'progress' | 'progressBackground'>;
  'related-learning': Views<'content'>;
  'section-card-swiper'?: Views<'invertedWrapper' | 'titleAllCapsRow'> &
    Texts<'invertedTitle' | 'titleAllCaps' | 'titleHeading' | 'viewAllLink'>;
  subnavigation: { iconColor: string } & Views<'container'> & Texts<'textStyle'>;
  /**
   * adaptiveWrapper holds one style for each orientation and either may be missing; wrapper is a
   * separate style beside it.
   */
  timeline?: { adaptiveWrapper?: Views<'portrait' | 'landscape'> } & Views<
    'wrapper' | 'periodContainer' | 'indicator' | 'dot' | 'image' | 'button'
  > &
    Texts<'year' | 'description' | 'title'>;
  'type-tag': Views<'container'>;
  'video-preview': Views<'videoPreview'>;
  /**
   * This video-preview is not the one above: it styles the icon, while the top-level entry styles
   * the preview itself.
   */
  videos?: { 'video-preview'?: Views<'iconStyle'>; 'video-carousel'?: Views<'separator'> };

  // Long texts
  markdown?: { 'markdown-footnotes'?: Views<'container'> } & Views<'listImage' | 'image'> & Texts<'heading' | 'paragraph'>;
  /**
   * The media caption's text colour is a required palette name, whereas the block and spacing
   * styles joined at the end may each be left out.
   */
  paragraphs: {
    'media-caption': { text: { color: ColorName } };
    'text-block'?: Views<'quote'>;
    /**
     * Covers bold and heading1 to heading6 as optional styles; the markdown fonts require the same
     * six heading names.
     */
    view?: Texts<'bold' | `heading${1 | 2 | 3 | 4 | 5 | 6}`>;
  } & Views<'md-vertical-padding' | 'imageTextWrapper' | 'button' | 'blockPadding' | 'marginTop' | 'marginBottom'>;
};
