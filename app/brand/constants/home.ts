/*
 * Sets the sections of the home screen and the links of the menu in this build. Targets are taken
 * from the route constants, so a renamed route needs no change here, while titles are translation
 * keys.
 */
import type { HomeConstants } from '@/platform/config/types/constants/home';
import { homeRoutes } from '@/platform/constants/routes';
import { colors } from '@/app/brand/colors';

/**
 * The videos section mixes two groups of texts: brow and button come from heroVideo, the title
 * from videos, so rewording one group changes only part of the heading. Names such as
 * 'primaryWhite' and values such as colors.primaryWhite both occur, even for fields both called
 * titleColor; keep the form that the entry already has.
 */
export const home = {
  home: {
    'welcome-banner': { titleColor: 'primaryWhite', titleSmallColor: 'primaryWhite' },
    'user-parameter': { titleColor: colors.primaryWhite, subtitleColor: colors.primaryWhite },
    'my-lessons-section': {
      title: 'pages.home.sections.lessons.brow',
      subtitle: 'pages.home.sections.lessons.title',
      forYou: 'pages.home.sections.lessons.label',
      lessonsScreen: homeRoutes.LESSONS_LANDING,
      buttonBackground: colors.accent1,
    },
    'my-videos-section': {
      title: 'pages.home.sections.heroVideo.brow',
      subtitle: 'pages.home.sections.videos.title',
      button: 'pages.home.sections.heroVideo.button',
      headerColor: 'primaryWhite',
      buttonColor: colors.buttonDefault2,
      buttonBackground: colors.buttonDefault1,
      linkType: homeRoutes.VIDEOS_LIST,
      showBigCard: true,
    },
    'my-products-section': { backgroundColor: colors.sectionBg2 },
    'my-brands-section': { backgroundColor: colors.primaryWhite },
  },
  'menu-link': {
    'news-link': { title: 'navigation.items.blog' },
    'tools-link': { title: 'navigation.items.resources', screenName: homeRoutes.RESOURCES_LANDING },
    'my-library-link': { title: 'navigation.items.library' },
    'sign-out-link': { title: 'navigation.items.signOut' },
    rightLabelColor: 'accent1',
  },
  'technical-info': { backButtonColor: colors.primaryWhite },
} satisfies HomeConstants;
