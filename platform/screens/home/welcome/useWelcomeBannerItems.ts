import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useWelcomeBannerLazyQuery } from '@/platform/api/operations';
import { platformConfigStore } from '@/platform/config/store';
import { commonProfileRoutes, lessonsRoutes, tabs } from '@/platform/constants/routes';
import { useReturnToFront } from '@/platform/device/appFront';
import { useFocusedScreen } from '@/platform/utils/screenFocus';

/**
 * What the home screen greets the user with. It is asked for whenever the screen comes to the front or is pulled down, and when the app
 * comes back: somebody may have learned on another device.
 */
export function useWelcomeBannerItems(isRefreshing: boolean, testIdPrefix: string) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const [refetch, { data, error }] = useWelcomeBannerLazyQuery();
  const { isScreenFocused } = useFocusedScreen(() => void refetch());
  useReturnToFront(() => isScreenFocused && void refetch());
  useEffect(() => {
    if (isRefreshing) void refetch();
  }, [isRefreshing, refetch]);

  const { isMonobrand } = platformConfigStore.applicationType;
  const banner = data?.welcomeBanner;
  const rankInfo = data?.userRankInfo;
  const currentRankName = rankInfo?.currentRank?.name;
  const isPartMissing = data && (banner === undefined || (!isMonobrand && rankInfo === undefined));
  // Even where the tab was never opened, its menu lies beneath.
  const openProfile = () => navigation.navigate(tabs.MORE_TAB, { screen: commonProfileRoutes.PROFILE, initial: false });
  return {
    refetch,
    data: banner && { ...banner, currentRankName },
    /** Whether figures could not be loaded */
    isMissing: Boolean(error ?? isPartMissing),
    badges: {
      value: banner?.badges,
      onPress: openProfile,
      testId: `${testIdPrefix}-badges`,
      titleKey: 'pages.home.welcomeBanner.badges',
    },
    lessons: {
      value: isMonobrand ? `${banner?.lessonsCompleted ?? 0} / ${banner?.totalLessons ?? 0}` : banner?.lessonsInProgress,
      onPress: () => navigation.navigate(lessonsRoutes.LESSONS_LANDING),
      testId: `${testIdPrefix}-lessons`,
      titleKey: isMonobrand ? 'pages.home.welcomeBanner.lessons.counter' : 'pages.home.welcomeBanner.lessons.inProgress',
    },
    rank: {
      value: isMonobrand ? banner?.rank : currentRankName,
      onPress: openProfile,
      testId: `${testIdPrefix}-current-rank`,
      titleKey: 'pages.home.welcomeBanner.currentRank',
    },
  } as const;
}
