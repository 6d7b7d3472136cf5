/*
 * Plays a banner's video and offers a button to pause it. `useSource` finds the address once the
 * banner is active, and only then is the player mounted. The player stays invisible until it
 * reports that it is ready, which also brings the button. It runs while the film is wanted and the
 * screen has focus.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { VideoBannerFragment } from '@/platform/api/operations';
import { Icon } from '@/platform/components/elementary/Icon';
import { TouchableOpacity } from '@/platform/components/elementary/TouchableOpacity';
import { getVideoSource } from '@/platform/media/videoSource';
import { colors } from '@/platform/config/assets';
import { BackdropVideo } from '@/platform/device/backdropVideo';
import { useVideoSecrets } from '@/platform/media/videoSecrets';
import { useTranslations } from '@/platform/translations/useTranslations';
import { useInternetContext } from '@/platform/utils/InternetContext';
import { useFocusedScreen } from '@/platform/utils/screenFocus';

type Video = NonNullable<VideoBannerFragment['video']>;
type Props = { video: Video; hasPicture: boolean; isActiveBanner: boolean; testID: string };

/** A silent film over the banner's picture, which plays while the banner is looked at */
export function VideoBanner({ video, hasPicture, isActiveBanner, testID }: Props) {
  const { f } = useTranslations();
  const { isScreenFocused } = useFocusedScreen();
  const source = useSource(video, isActiveBanner);
  const [isReady, setReady] = useState(false);
  const [isWanted, setWanted] = useState(isActiveBanner);
  const [wasActive, setWasActive] = useState(isActiveBanner);
  // Coming into view starts the film and leaving pauses it, whatever the user pressed before.
  // Setting state during the render makes React render again at once, without first showing the
  // old state. Updating `wasActive` is what ends the repetition.
  if (wasActive !== isActiveBanner) {
    setWasActive(isActiveBanner);
    setWanted(isActiveBanner);
  }
  // Until the film is ready, the picture shows through the transparent player, or black if there
  // is no picture.
  return (
    <View style={[StyleSheet.absoluteFill, !hasPicture && styles.mask]}>
      {source && (
        <BackdropVideo
          uri={source}
          isPaused={!isWanted || !isScreenFocused}
          onReady={() => setReady(true)}
          style={[StyleSheet.absoluteFill, !isReady && styles.unseen]}
          testID={testID}
        />
      )}
      {isReady && (
        <TouchableOpacity
          onPress={() => setWanted(!isWanted)}
          accessibilityLabel={f(isWanted ? 'actions.pause' : 'actions.play')}
          style={styles.toggle}
          testID={`${testID}-toggle`}
        >
          <Icon.SVG name={isWanted ? 'PauseCircled' : 'Play'} />
        </TouchableOpacity>
      )}
    </View>
  );
}

/** Gives the address that the film plays from, once its banner has been looked at. */
function useSource({ brightcoveId, brightcoveAccountId }: Video, isActive: boolean): string | undefined {
  const secrets = useVideoSecrets(brightcoveAccountId);
  const { isInternetReachable } = useInternetContext();
  const [source, setSource] = useState<string>();
  // An address that was found is kept, so coming back to the banner doesn't ask again. After a
  // failure `source` is still empty, and the next visit to the banner makes a new attempt.
  const canAsk = isActive && isInternetReachable && !source;
  useEffect(() => {
    if (!canAsk || !secrets || !brightcoveId) return;
    let isAwaited = true;
    getVideoSource(secrets, brightcoveId)
      .then((found) => isAwaited && setSource(found))
      .catch((error: unknown) => console.warn('A banner keeps its picture', error));
    // Runs when the banner is left, the video changes or the component goes. An answer that comes
    // later is dropped, so it can't set the address of a former video.
    return () => {
      isAwaited = false;
    };
  }, [canAsk, secrets, brightcoveId]);
  return source;
}

const styles = StyleSheet.create({
  mask: { backgroundColor: colors.blackAbsolute },
  unseen: { opacity: 0 },
  toggle: { position: 'absolute', bottom: 10, start: 10 },
});
