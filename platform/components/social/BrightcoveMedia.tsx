/*
 * Shows a video preview, or a loading message while the service has no poster for the video yet.
 * usePoster does the asking: it requests the poster, stores the outcome and, if there is none,
 * asks again after a pause. The component only turns that state into one of the two views.
 */
import { useEffect, useState } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet, View } from 'react-native';
import { Icon } from '@/platform/components/elementary/Icon';
import { Text } from '@/platform/components/elementary/Text';
import { VideoPreview } from '@/platform/components/video/VideoPreview';
import { colors } from '@/platform/config/assets';
import { BRIGHTCOVE_VANTO_DEFAULT_ACCOUNT_ID as accountId } from '@/platform/constants/environment';
import { useBrightcoveAuthContext } from '@/platform/media/BrightcoveAuthContext';
import { getBrightcoveVideoImages } from '@/platform/media/videoImages';
import { getVideoSecrets } from '@/platform/media/videoSecrets';
import { useTranslations } from '@/platform/translations/useTranslations';

/**
 * Milliseconds between an answer without a poster and the next request.
 */
const PAUSE = 10_000;

/** A video that somebody posted. The service takes a while to prepare it. */
export function BrightcoveMedia({ id, style }: { id: string; style?: StyleProp<ImageStyle> }) {
  const { f } = useTranslations();
  const { poster, isProcessing } = usePoster(id);
  if (isProcessing) {
    return (
      <View style={styles.processing}>
        <Icon.SVG name="VideoCameraBack" testID="media-loading-icon" />
        <Text type="body" style={styles.text} testID="media-loading-text">
          {f('pages.socialFeed.post.media.loading').replace('\n', ' ')}
        </Text>
      </View>
    );
  }
  return (
    <VideoPreview
      previewUri={poster}
      video={{ brightcoveId: id, brightcoveAccountId: accountId }}
      screenType="social"
      style={[StyleSheet.absoluteFill, style]}
      testID={`-video-preview-${id}`}
    />
  );
}

/** Asks for the poster until there is one. */
function usePoster(id: string) {
  const { auth } = useBrightcoveAuthContext();
  // Starts empty, so until the first answer the preview is shown without a poster, not the loading
  // message.
  const [state, setState] = useState<{ poster?: string; isProcessing?: boolean }>({});
  useEffect(() => {
    const { clientId, secretKey } = getVideoSecrets(accountId);
    // Without both values no request is made, and the state stays as it is.
    if (!clientId || !secretKey) return;
    let isOver = false;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const requestPosterImage = async () => {
      try {
        const poster = (await getBrightcoveVideoImages(accountId, id, auth)).data.poster?.src;
        // An answer that arrives after cleanup is dropped here, before it can set state or start
        // another timer.
        if (isOver) return;
        setState({ poster, isProcessing: !poster });
        // The timer starts only after an answer, so slow requests never overlap within one run of
        // the effect.
        if (!poster) timer = setTimeout(() => void requestPosterImage(), PAUSE);
      } catch (error) {
        // A failed request ends the polling, as no timer is set on this path.
        console.warn('Error while fetching video poster', error);
      }
    };
    void requestPosterImage();
    // Both steps are needed: the flag stops a request in flight, and clearTimeout stops a pending
    // wait.
    return () => {
      isOver = true;
      clearTimeout(timer);
    };
  }, [id, auth]);
  return state;
}

const styles = StyleSheet.create({
  processing: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 24, backgroundColor: colors.primary2 },
  text: { textAlign: 'center' },
});
