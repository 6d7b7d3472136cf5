import { type NavigationProp, useNavigation } from '@react-navigation/native';
import type { Maybe } from '@/platform/api/generated/schema';
import { platformConfigStore } from '@/platform/config/store';
import type { ScreenAnalyticsParams } from '@/platform/config/types/analytics';
import type { AllRoutes, Video } from '@/platform/constants/routeParams';
import { routes } from '@/platform/constants/routes';
import { doesFileExist } from '@/platform/offline/downloads/offlineFolder';
import { fastAccess } from '@/platform/offline/fastAccess';
import { offlineFiles } from '@/platform/offline/records/offlineFiles';
import { useInternetContext } from '@/platform/utils/InternetContext';

type Extras = Partial<AllRoutes['Video player']> & Record<string, unknown>;

const { alwaysUseOfflinePlayer } = platformConfigStore.featureToggle;

async function isDownloaded({ brightcoveId }: Video): Promise<boolean> {
  const file = await offlineFiles.getFileInfo(brightcoveId ?? '');
  return file !== null && doesFileExist(file);
}

/** Opens videos, each in the player that can show it now. `extras` go to that player's screen. */
export function useOpenVideoLazy(screenParams: ScreenAnalyticsParams | undefined, location: string) {
  const navigation = useNavigation<NavigationProp<AllRoutes>>();
  const { isInternetReachable } = useInternetContext();

  return async (video: Maybe<Video>, extras?: Extras): Promise<void> => {
    if (!video) return;
    const params = { video, analytics: { video_location: location, video_brand: screenParams?.content_brand }, ...extras };
    const isOnline = isInternetReachable && !alwaysUseOfflinePlayer;
    navigation.navigate(!isOnline && (await isDownloaded(video)) ? routes.OFFLINE_VIDEO_PLAYER : routes.VIDEO_PLAYER, params);
  };
}

export function useOpenVideo(screenParams: ScreenAnalyticsParams | undefined, location: string, video: Maybe<Video>, extras?: Extras) {
  const { isInternetReachable } = useInternetContext();
  const openVideoLazy = useOpenVideoLazy(screenParams, location);
  return {
    canOpen: Boolean(video && (isInternetReachable || fastAccess[video.brightcoveId ?? ''])),
    openVideo: () => openVideoLazy(video, extras),
    openVideoLazy,
  };
}
