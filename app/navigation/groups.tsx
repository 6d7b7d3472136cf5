import { PageType } from '@/platform/api/generated/schema';
import { platformConfigStore } from '@/platform/config/store';
import { itemPages } from '@/platform/constants/itemPages';
import {
  commonDetailsRoutes,
  commonProfileRoutes,
  type DetailsPageName,
  homeRoutes,
  moreRoutes,
  routes,
} from '@/platform/constants/routes';
import type { SublistingType } from '@/platform/constants/screens';
import { screen } from '@/app/screens';
import type { AppStack } from './stack';

// Some screens serve many kinds of content. These are the properties of a route that shows one kind.
export const listing = (pageType: PageType) => ({ getComponent: screen('ListingScreen'), initialParams: { pageType } });
export const landing = (pageType: PageType) => ({ getComponent: screen('LandingScreen'), initialParams: { pageType } });
export const sublisting = (sublistingType: SublistingType) => ({
  getComponent: screen('SubListingScreen'),
  initialParams: { sublistingType },
});

// Navigators accept screens as elements only, so each group is a function that a stack calls, not a component.

/** The pages of single items. Each shows one item for good: `getId` gives the next item a page of its own. */
export const ZaqCommonDetailsNavigator = (Stack: AppStack) => (
  <>
    <Stack.Screen name={routes.COLLECTION_LISTING} getComponent={screen('ListingScreen')} />
    {(Object.keys(commonDetailsRoutes) as DetailsPageName[]).map((name) => {
      const { route, id } = itemPages[name];
      return (
        <Stack.Screen key={route} name={route} getComponent={screen(name)} getId={({ params }) => params[id as keyof typeof params]} />
      );
    })}
  </>
);

export const CommonProfileNavigator = (Stack: AppStack) => {
  const { isMonobrand, isZaqBrand } = platformConfigStore.applicationType;
  const badges = isMonobrand && !isZaqBrand ? screen('MyBadgesScreenFlat') : screen('MyBadgesScreen');
  return (
    <>
      <Stack.Screen name={commonProfileRoutes.EDIT_PROFILE} getComponent={screen('EditProfileScreen')} />
      <Stack.Screen name={commonProfileRoutes.MY_BADGES} getComponent={badges} />
      <Stack.Screen name={commonProfileRoutes.CERTIFICATES} getComponent={screen('MyCertificatesScreen')} />
      <Stack.Screen name={commonProfileRoutes.SETTINGS} getComponent={screen('SettingsScreen')} />
    </>
  );
};

/** The pages about the signed-in user */
export const ZaqCommonProfileNavigator = (Stack: AppStack) => (
  <>
    <Stack.Screen name={commonProfileRoutes.PROFILE} getComponent={screen('ProfileScreen')} getId={({ params }) => params?.id ?? 'own'} />
    <Stack.Screen name={moreRoutes.ALL_RANKS} getComponent={screen('AllRanksScreen')} />
    <Stack.Screen name={commonProfileRoutes.LEADERBOARD} getComponent={screen('LeaderboardScreen')} options={{ gestureEnabled: false }} />
    {CommonProfileNavigator(Stack)}
  </>
);

/** Lists that links and "view all" buttons open from anywhere */
export const CatalogueNavigator = (Stack: AppStack) => (
  <>
    <Stack.Screen name={routes.VIDEOS_LIST} {...listing(PageType.VideoListing)} />
    <Stack.Screen name={routes.VIDEOS_LANDING} {...landing(PageType.VideoLanding)} />
    <Stack.Screen name={routes.RESOURCES_LISTING} {...listing(PageType.ResourceListing)} />
    <Stack.Screen name={homeRoutes.RESOURCES_LANDING} {...landing(PageType.ResourceLanding)} />
    <Stack.Screen name={homeRoutes.TRENDS_LANDING} getComponent={screen('TrendsScreen')} />
    <Stack.Screen name={homeRoutes.TRENDS} getComponent={screen('TrendsListScreen')} />
    <Stack.Screen name={homeRoutes.RETAIL_OPERATIONS} getComponent={screen('RetailOperationsScreen')} />
  </>
);
