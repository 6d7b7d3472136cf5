import { PageType } from '@/platform/api/generated/schema';
import { platformConfigStore } from '@/platform/config/store';
import { commonDetailsRoutes, commonProfileRoutes, homeRoutes, moreRoutes, routes } from '@/platform/constants/routes';
import { screens } from '@/app/screens';
import type { AppStack } from './stack';

// Navigators accept screens as elements only, so each group is a function that a stack calls, not a component.

/** The pages of single items. Each shows one item for good: `getId` gives the next item a page of its own. */
export const ZaqCommonDetailsNavigator = (Stack: AppStack) => (
  <>
    <Stack.Screen name={routes.COLLECTION_LISTING} getComponent={screens.ListingScreen} />
    <Stack.Screen name={commonDetailsRoutes.SPP} getComponent={screens.ProductScreen} getId={({ params }) => params.productId} />
    <Stack.Screen
      name={commonDetailsRoutes.RESOURCE_DETAILS}
      getComponent={screens.ResourceDetailsScreen}
      getId={({ params }) => params.resourceId}
    />
    <Stack.Screen
      name={commonDetailsRoutes.ARTICLE_DETAILS}
      getComponent={screens.ArticleDetailsScreen}
      getId={({ params }) => params.articleId}
    />
    <Stack.Screen
      name={commonDetailsRoutes.LESSON_DETAILS}
      getComponent={screens.LessonDetailsScreen}
      getId={({ params }) => params.lessonId}
    />
    <Stack.Screen
      name={commonDetailsRoutes.EVENT_DETAILS}
      getComponent={screens.EventDetailsScreen}
      getId={({ params }) => params.eventId}
    />
    <Stack.Screen
      name={commonDetailsRoutes.VIDEO_DETAILS}
      getComponent={screens.ArticleDetailsScreen}
      getId={({ params }) => params.articleId}
    />
  </>
);

export const CommonProfileNavigator = (Stack: AppStack) => {
  const { isMonobrand, isZaqBrand } = platformConfigStore.applicationType;
  const badges = isMonobrand && !isZaqBrand ? screens.MyBadgesScreenFlat : screens.MyBadgesScreen;
  return (
    <>
      <Stack.Screen name={commonProfileRoutes.EDIT_PROFILE} getComponent={screens.EditProfileScreen} />
      <Stack.Screen name={commonProfileRoutes.MY_BADGES} getComponent={badges} />
      <Stack.Screen name={commonProfileRoutes.CERTIFICATES} getComponent={screens.MyCertificatesScreen} />
      <Stack.Screen name={commonProfileRoutes.SETTINGS} getComponent={screens.SettingsScreen} />
    </>
  );
};

/** The pages about the signed-in user */
export const ZaqCommonProfileNavigator = (Stack: AppStack) => (
  <>
    <Stack.Screen name={commonProfileRoutes.PROFILE} getComponent={screens.ProfileScreen} getId={({ params }) => params?.id ?? 'own'} />
    <Stack.Screen name={moreRoutes.ALL_RANKS} getComponent={screens.AllRanksScreen} />
    <Stack.Screen name={commonProfileRoutes.LEADERBOARD} getComponent={screens.LeaderboardScreen} options={{ gestureEnabled: false }} />
    {CommonProfileNavigator(Stack)}
  </>
);

/** Lists that links and "view all" buttons open from anywhere */
export const CatalogueNavigator = (Stack: AppStack) => (
  <>
    <Stack.Screen name={routes.VIDEOS_LIST} getComponent={screens.ListingScreen} initialParams={{ pageType: PageType.VideoListing }} />
    <Stack.Screen name={routes.VIDEOS_LANDING} getComponent={screens.LandingScreen} initialParams={{ pageType: PageType.VideoLanding }} />
    <Stack.Screen
      name={routes.RESOURCES_LISTING}
      getComponent={screens.ListingScreen}
      initialParams={{ pageType: PageType.ResourceListing }}
    />
    <Stack.Screen
      name={homeRoutes.RESOURCES_LANDING}
      getComponent={screens.LandingScreen}
      initialParams={{ pageType: PageType.ResourceLanding }}
    />
    <Stack.Screen name={homeRoutes.TRENDS_LANDING} getComponent={screens.TrendsScreen} />
    <Stack.Screen name={homeRoutes.TRENDS} getComponent={screens.ListingScreen} initialParams={{ pageType: PageType.TrendsListing }} />
    <Stack.Screen name={homeRoutes.RETAIL_OPERATIONS} getComponent={screens.RetailOperationsScreen} />
  </>
);
