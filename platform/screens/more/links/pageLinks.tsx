/*
 * Builds the menu rows that lead to the app's pages, from one factory and a short description per
 * row. The factory runs when the module loads and returns a component; on render that component
 * takes the More context to decide whether it shows, what its right label says and whether it is
 * disabled. A press goes to useMenuPress, which reports it and navigates. Titles and styles that
 * differ between platforms come from the configuration, in several cases with a fallback.
 */
import { getUnixTime } from 'date-fns/getUnixTime';
import type { StyleProp, TextStyle } from 'react-native';
import { MenuLink } from '@/platform/components/elementary/MenuLink';
import { platformConfigStore } from '@/platform/config/store';
import { moreRoutes, type RouteName } from '@/platform/constants/routes';
import type { MessageKey } from '@/platform/translations/messages';
import { type MoreContextValue, useMoreContext } from '@/platform/screens/more/MoreContext';
import { useTranslations } from '@/platform/translations/useTranslations';
import { type Reported, useMenuPress } from './useMenuPress';

/**
 * What is left out has a meaning: without isShown the row is visible, without worksOffline it is
 * disabled when the internet is unreachable, and without reported the default of useMenuPress
 * applies, which sends the label.
 */
type PageLink = {
  title: MessageKey | '';
  target: RouteName;
  /**
   * Called on the press and not on render, so that a timestamp is that of the press.
   */
  getParams?: () => object;
  isShown?: (more: MoreContextValue) => boolean;
  /**
   * Undefined leaves the row without a right label.
   */
  getRightLabel?: (more: MoreContextValue, f: ReturnType<typeof useTranslations>['f']) => string | undefined;
  worksOffline?: boolean;
  reported?: Reported;
  labelStyle?: StyleProp<TextStyle>;
  testID: string;
};

/** Makes a row that opens a page. */
function pageLink({ title, target, getParams, isShown, getRightLabel, worksOffline, reported, labelStyle, testID }: PageLink) {
  return function PageLink() {
    const more = useMoreContext();
    const { f } = useTranslations();
    const press = useMenuPress();
    // The check comes after the hooks, because a row may appear or vanish between renders as the
    // context fills, and the number of hooks must not change with it.
    if (isShown && !isShown(more)) return null;
    return (
      <MenuLink
        label={title && f(title)}
        labelStyle={labelStyle}
        rightLabel={getRightLabel?.(more, f)}
        isSubMenu
        disabled={!worksOffline && !more.isInternetReachable}
        onLinkPress={() => press({ title, target, params: getParams?.(), reported })}
        testID={testID}
      />
    );
  };
}

/**
 * Both are read once at load, so the rows below keep the titles and styles found then.
 */
const texts = platformConfigStore.platformConstants['menu-link'];
const looks = platformConfigStore.platformStyles['menu-link'];

/** Has pages that are open already start afresh. */
const now = () => ({ timestamp: getUnixTime(new Date()) });

/** The one place whose people run retail operations */
const RETAIL_LOCATION = 'a75711f6-4df9-4616-8b06-2557802620af';

/**
 * Larger counts are cut to this number with a plus sign: 99 shows as 99, while 100 shows as 99+.
 */
const MOST_SHOWN = 99;

export const LeadershipLink = pageLink({
  title: 'navigation.items.leadership',
  target: moreRoutes.LEADERSHIP,
  reported: 'nothing',
  testID: 'leadership',
});

export const LessonsLink = pageLink({
  title: 'navigation.items.lessons',
  target: moreRoutes.LESSONS,
  reported: 'target',
  testID: 'lessons',
});

export const ProductsLink = pageLink({ title: 'navigation.items.products', target: moreRoutes.PRODUCT_LANDING, testID: 'products' });

export const NewsLink = pageLink({
  title: texts['news-link'].title,
  target: moreRoutes.NEWS_TRENDS,
  // An amount that is still undefined counts like zero, so the row stays hidden until the data has
  // arrived.
  isShown: ({ totalNewsAmount }) => Boolean(totalNewsAmount),
  testID: 'news',
});

export const EventsLink = pageLink({
  title: texts['events-link']?.title ?? 'navigation.items.events',
  target: moreRoutes.EVENTS,
  getParams: now,
  testID: 'events',
});

/**
 * The row can be pressed without a connection. Its press is reported by target alone, without the
 * label.
 */
export const MyLibraryLink = pageLink({
  title: texts['my-library-link'].title,
  target: moreRoutes.MY_LIBRARY,
  getParams: now,
  worksOffline: true,
  reported: 'target',
  labelStyle: looks?.library,
  testID: 'my-library',
});

export const MyLibraryLandingLink = pageLink({
  title: 'navigation.items.library',
  target: moreRoutes.MY_LIBRARY_LANDING,
  getParams: now,
  worksOffline: true,
  labelStyle: looks?.libraryLanding,
  testID: 'my-library-landing',
});

export const SurveysLink = pageLink({ title: 'navigation.items.surveys', target: moreRoutes.SURVEYS, testID: 'surveys' });

export const NotificationsLink = pageLink({
  title: 'navigation.items.notifications',
  target: moreRoutes.NOTIFICATIONS,
  // Zero or an unknown count gives no badge. A count of 7 passes "7" to the translation, 250
  // passes "99+"; the value is text in both cases, because of the plus sign.
  getRightLabel: ({ unReadCount }, f) =>
    unReadCount
      ? f('navigation.items.notifications.badge', { notifications: unReadCount > MOST_SHOWN ? `${MOST_SHOWN}+` : String(unReadCount) })
      : undefined,
  testID: 'notifications-link',
});

export const MyProfileLink = pageLink({ title: 'navigation.items.profile', target: moreRoutes.PROFILE, testID: 'profile' });

export const LanguageLink = pageLink({ title: 'navigation.items.language', target: moreRoutes.LANGUAGE, testID: 'language' });

export const SettingsLink = pageLink({ title: 'navigation.items.settings', target: moreRoutes.SETTINGS, testID: 'settings' });

export const OurStoryLink = pageLink({
  title: 'pages.brand.sections.navigationTabs.title.ourStory',
  target: moreRoutes.OUR_STORY,
  testID: 'our-story',
});

/**
 * Title and target are configurable separately. Without a title the label stays an empty string
 * and the translation is skipped; without a screen name the row leads to the resources landing
 * page.
 */
export const ToolsLink = pageLink({
  title: texts['tools-link']?.title ?? '',
  target: texts['tools-link']?.screenName ?? moreRoutes.RESOURCES_LANDING,
  getParams: () => ({ showBack: false }),
  testID: 'tools',
});

export const RetailOperationsLink = pageLink({
  title: 'pages.retailOperations.title',
  target: moreRoutes.RETAIL_OPERATIONS,
  // Two conditions must hold: at least one kind of retail content exists, and one of the user's
  // locations is the retail one. A user who is not loaded yet, or has no locations, makes the
  // second one false.
  isShown: ({ currentUser, isRetailOperationsNotEmpty }) =>
    Boolean(isRetailOperationsNotEmpty && currentUser?.location?.some(({ uuid }) => uuid === RETAIL_LOCATION)),
  reported: 'target',
  testID: 'retail-operations',
});

export const SocialAssetsLink = pageLink({
  title: texts['social-assets-link']?.title ?? 'navigation.items.socialAssets',
  target: moreRoutes.SOCIAL_ASSETS,
  // The context value may be undefined before the data is there; Boolean turns that into a hidden
  // row.
  isShown: ({ hasClienteling }) => Boolean(hasClienteling),
  testID: 'social-assets',
});

export const TrendsLink = pageLink({
  title: texts['trends-link']?.title ?? '',
  target: moreRoutes.TRENDS_LANDING,
  isShown: ({ totalTrendsAmount }) => Boolean(totalTrendsAmount),
  testID: 'trends',
});

export const VideosLink = pageLink({
  title: 'navigation.items.videos',
  target: moreRoutes.VIDEOS_LIST,
  reported: 'target',
  testID: 'videos',
});

export const VideosLandingLink = pageLink({
  title: 'pages.brand.sections.navigationTabs.title.videos',
  target: moreRoutes.VIDEOS_LANDING,
  reported: 'target',
  testID: 'videos-landing',
});
