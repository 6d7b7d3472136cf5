/*
 * Maps each component to the named text styles it draws with. The values are keys of the text
 * style table, not style objects, so a component looks the key up before it can apply it. A
 * handful of small helper types give the entries their shape, and some entries add a colour name
 * or choose the style through a function. Required entries make a build that forgets one fail to
 * compile.
 */
import type { ColorName } from './palette';
import type { TextStyleKey } from './textStyles';

/**
 * These names also key the card fonts below and the card styles of the kit, so a new card type
 * needs a title font there before a build compiles.
 */
export type CardType = 'primary' | 'secondary' | 'tertiary' | 'quaternary' | 'article-preview' | 'event-preview';

/**
 * Turns a list of names into required fields: Fonts<'title' | 'link'> is an object with title and
 * link, each holding a text style key.
 */
type Fonts<Name extends string> = Record<Name, TextStyleKey>;
/**
 * Wraps the key in an object, so it is read as button.large.text and not as button.large.
 */
type Text = { text: TextStyleKey };
type Label = { label: TextStyleKey };
/**
 * Both fields are required here; where the colour may be left out, the entry is written in full
 * instead.
 */
type Colored = { type: TextStyleKey; color: ColorName };
/** The reader picks one when it draws */
type FontByScreen = { default: TextStyleKey; small: TextStyleKey };

/** The text styles that each component takes. What may be left out has a default in the component that reads it. */
export type PlatformFonts = {
  // Kit
  accordion: { 'accordion-header': Colored };
  /**
   * In linkText the colour is required and the type is not, the reverse of typeAndDuration in
   * event-metadata.
   */
  dropdown: { 'dropdown-selection': { titleFont: TextStyleKey; linkText: { color: ColorName; type?: TextStyleKey } } };
  elementary: { button: Record<'large' | 'small', Text>; link: Fonts<'text' | 'bigText' | 'default'> };
  'error-boundary-content': Fonts<'errorTextFontType'>;
  /**
   * header-filter may be missing as a whole, but once present it must carry labelFontType.
   */
  header: { 'header-floating': Fonts<'titleFontType'>; 'header-filter'?: Fonts<'labelFontType'> };
  'hero-image'?: Fonts<'titleFontType'>;
  'screen-headers': Fonts<'headerTitle'>;
  'text-info'?: TextStyleKey;

  // Account
  'auth-error': Fonts<'title' | 'skipBtn'>;
  'lang-help-section': TextStyleKey;
  login: Fonts<'unlock-account'>;
  'login-password': Fonts<'forgot-password'>;
  /**
   * Mixes a plain key in headerTitle with nested objects, so the depth of access differs between
   * the fields.
   */
  registration: {
    headerTitle: TextStyleKey;
    role: Fonts<'title' | 'helperTextType' | 'helperTextButtonType'>;
    checkboxes: Fonts<'linkType'>;
  };
  'select-door': Fonts<'title'>;
  /**
   * Each text of the confirm dialog has a default and a small style, and both must be given even
   * when they are the same key.
   */
  settings: {
    tabs: Label;
    'button-loading': Label;
    'button-edit': Label;
    'button-cancel': Label;
    'confirm-dialog': Record<'title' | 'subtitle' | 'link', FontByScreen>;
    'delete-account': Label;
    'personal-tab': Fonts<'noPhoto'>;
  };
  'update-password': Fonts<'titleFontType'>;

  // Content
  card: {
    /**
     * Exclude takes event-preview out, leaving primary, secondary, tertiary, quaternary and
     * article-preview with one key each. Event-preview then returns with a pair for screen sizes,
     * so code that indexes by card type has to handle both shapes.
     */
    title: Fonts<Exclude<CardType, 'event-preview'>> & { 'event-preview': FontByScreen };
    'card-event-description': Fonts<'name' | 'location'> & {
      /**
       * Overrides colour alone, for the name, the description or neither; the text style stays the
       * one set elsewhere.
       */
      cancelledEvent?: Partial<Record<'name' | 'description', { color: ColorName }>>;
    };
    'view-all-card'?: Fonts<'title' | 'description' | 'link'>;
  };
  'category-section'?: Fonts<'title'>;
  chip: { chip: Text };
  event: {
    'event-metadata': {
      /**
       * Must be called with whether the event is shown on a card, since the two places may take
       * different styles.
       */
      dateAndTimeRange: (isOnCard: boolean) => TextStyleKey;
      typeAndDuration: { type: TextStyleKey; color?: ColorName };
    };
    'event-cancelled-overlay': Colored;
    'event-button': { registrationMessage: Colored };
  };
  /**
   * The template yields heading1 to heading6, all required, while quote, bold and bullet may be
   * left out.
   */
  markdown: Fonts<`heading${1 | 2 | 3 | 4 | 5 | 6}`> & Partial<Fonts<'quote' | 'bold' | 'bullet'>>;
  'menu-link': Fonts<'labelFont'>;
  'related-learning': Fonts<'titleFontType'>;
  'related-section': Fonts<'title'>;
  'section-card-swiper': { titleHeadings: Text; titleAllCaps: Text; viewAllLink: TextStyleKey };
  subnavigation: Fonts<'selectText'>;
  timeline?: Fonts<'title'>;
  'type-tag': Text;

  // Pages of content
  'article-details': { 'article-info': Fonts<'title' | 'duration' | 'created'> };
  brand?: { 'hero-brand': Fonts<'heading6'> };
  'event-details': { description: Fonts<'title'> };
  'events-list': Fonts<'sectionHeader'>;
  /**
   * The nesting follows section-header, then section-content, then faq-questions, and each level
   * is required down to its title.
   */
  faq: {
    'faq-accordion': { 'section-header': Fonts<'title'>; 'section-content': { 'faq-questions': Fonts<'title'> } };
    'demo-section'?: Fonts<'header'>;
  };
  'lesson-details': {
    titleFontType: TextStyleKey;
    'hero-lesson-details': { 'lesson-metadata': Label };
    'locked-lesson': TextStyleKey;
  };
  period: { header: { title: { type: TextStyleKey } } };
  product: { 'product-brand': Fonts<'title'>; highlights: Fonts<'link' | 'itemTitle'> };
  'resource-details': { intro: Fonts<'title' | 'duration'> };
  'social-assets-details'?: Fonts<'title'>;

  // Catalogue and search
  'common-blogs-landing': Fonts<'title' | 'otherNewsTopText'>;
  'common-list': { 'listing-footer': Partial<Text>; 'listing-header-hero': () => TextStyleKey };
  /**
   * Five entries are required and four may be missing. The object joined at the end is outside the
   * Partial, so collections and opened-facet-name are required too.
   */
  filter: Record<'filter-button' | 'filter-tag' | 'sort-popup' | 'filter-counter' | 'filter-counter-num', Text> &
    Partial<Record<'category-button' | 'control-outlined' | 'sort-button' | 'filter-header', Text>> & {
      collections: { footer: { link: Text } };
      'opened-facet-name': TextStyleKey;
    };
  'landing-header': Fonts<'titleFontType'>;
  'looking-tile': Fonts<'goButton' | 'link'>;
  search: { 'no-search-results': { title: FontByScreen }; 'links-list': Fonts<'title'>; 'top-results': Fonts<'title'> };

  // Home, More and notifications
  dashboard: Fonts<'tabFontType'>;
  home: {
    'user-parameter': Fonts<'valueFont' | 'titleFont'>;
    'welcome-banner': Fonts<'titleSmallFont' | 'usernameFont'>;
    'my-lessons-section': Fonts<'title' | 'subtitle'>;
    /**
     * Optional twice over: photo may be absent, and a given photo may hold just one of the two
     * names.
     */
    photo?: Partial<Fonts<'username' | 'usernameLarge'>>;
    social: Fonts<'title' | 'subtitle'>;
    'hero-banner'?: Fonts<'titleFont'>;
    'my-videos-section'?: Fonts<'title' | 'subtitle'>;
    'my-products-section'?: Fonts<'title' | 'subtitle'>;
    'trapdoor-section'?: Fonts<'title'>;
  };
  'notification-card': Fonts<'header' | 'link'>;
  'notification-center': Fonts<'clearAllButton' | 'remove-notification'>;
  'profile-section'?: Fonts<'userName' | 'viewProfileLink'>;
  'social-button': Fonts<'iconTitleFont'>;

  // Community
  badge: Fonts<'badge-name-font-type'>;
  'badge-details': Fonts<'badgeName' | 'brandAndDateLabel' | 'description'>;
  comments?: Fonts<'commentTextType' | 'replyToTextType'>;
  leaderboard: { header: Fonts<'titleFont' | 'subtitleFont' | 'noPhotoFont'>; leader: Fonts<'nameFont'> };
  'my-badges-flat'?: { header?: Fonts<'titleText'>; items?: Fonts<'section'> };
  'recent-badges'?: Fonts<'type' | 'viewAllType'>;
  social?: Fonts<'userNameFont'>;
  'user-profile': {
    button: TextStyleKey;
    name: TextStyleKey;
    role: TextStyleKey;
    achievements: Fonts<'title'>;
    leaderboard: Fonts<'itemDescription' | 'link'>;
  };
};
