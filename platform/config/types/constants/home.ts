/*
 * Describes the per-build texts, colours and link targets of the home sections and the More menu.
 * Targets are typed as route names, so a build that points a section to an unknown route does not
 * compile. Titles are message keys.
 */
import type { ColorName } from '@/platform/config/types/palette';
import type { RouteName } from '@/platform/constants/routes';
import type { ColorValue, MessageKey } from './values';

/**
 * Used for menu links whose title a build may leave out; links with a required title spell the
 * field out instead.
 */
type LinkTitle = { title?: MessageKey };

/** The home screen and the More menu */
export type HomeConstants = {
  home: {
    'welcome-banner': { titleColor?: ColorName; titleSmallColor?: ColorName };
    'user-parameter': { titleColor?: ColorValue; subtitleColor?: ColorValue };
    'my-lessons-section': {
      title: MessageKey;
      subtitle: MessageKey;
      forYou: MessageKey;
      /**
       * A route name, not a component, so it must be one that the app's route constants define.
       */
      lessonsScreen: RouteName;
      buttonBackground?: ColorValue;
      sectionBG?: ColorValue;
    };
    'my-videos-section': {
      title: MessageKey;
      subtitle: MessageKey;
      button: MessageKey;
      headerColor: ColorName;
      buttonColor: ColorValue;
      buttonBackground: ColorValue;
      linkType: RouteName;
      /**
       * Required, whereas invertedColors may be undefined, which counts as false in a plain
       * condition.
       */
      showBigCard: boolean;
      invertedColors?: boolean;
    };
    'my-products-section': { backgroundColor: ColorValue };
    'my-brands-section': { backgroundColor?: ColorValue };
    'trapdoors-section'?: { header?: { title: MessageKey; subtitle?: MessageKey } };
    'trapdoor-section'?: {
      sidesPaddingHorizontal?: number;
      trapdoorItemPaddingHorizontal?: number;
      firstItemTopPadding?: number;
      lastItemBottomPadding?: number;
      /**
       * A function, because the padding can change when the tablet is turned; it has to be called
       * again with the new orientation.
       */
      tabletPaddingHorizontal?: (isLandscape: boolean) => number;
    };
  };
  social?: { container?: { backgroundColor?: ColorValue; textColor?: ColorValue } };
  'menu-link': {
    'news-link': { title: MessageKey };
    'tools-link'?: LinkTitle & { screenName?: RouteName };
    'my-library-link': { title: MessageKey };
    'sign-out-link': { title: MessageKey };
    'events-link'?: LinkTitle;
    'social-assets-link'?: LinkTitle;
    'trends-link'?: LinkTitle;
    rightLabelColor?: ColorName;
  };
  'technical-info': { backButtonColor?: ColorValue };
};
