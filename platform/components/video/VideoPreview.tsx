import { omit } from 'es-toolkit/object';
import { LinearGradient } from 'expo-linear-gradient';
import { type ImageStyle, type StyleProp, StyleSheet, View } from 'react-native';
import { useAnalyticsContext } from '@/platform/analytics/AnalyticsContext';
import { useAnalyticsScreenType } from '@/platform/analytics/screenParams';
import { Icon } from '@/platform/components/elementary/Icon';
import { Image } from '@/platform/components/elementary/Image';
import { TouchableOpacity } from '@/platform/components/elementary/TouchableOpacity';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import type { Video } from '@/platform/constants/routeParams';
import { useTranslations } from '@/platform/translations/useTranslations';
import { screenSized } from '@/platform/utils/responsive/screenSized';
import { useOpenVideo } from './useOpenVideo';

type Props = {
  previewUri?: string | null;
  uuid?: string | null;
  video?: Video | null;
  screenType?: string;
  screenSubType?: string;
  brandId?: string | null;
  platform?: string | null;
  style?: StyleProp<ImageStyle>;
  testID?: string;
};

const { platformStyles, platformConstants } = platformConfigStore;
const { withShadow } = platformConstants['video-preview'];
const { videoPreview } = platformStyles['video-preview'];
const iconStyle = platformStyles.videos?.['video-preview']?.iconStyle;

/** A video's picture, which opens it */
export function VideoPreview({ previewUri, uuid, video, screenType, screenSubType, brandId, platform, style, testID = '' }: Props) {
  const { f } = useTranslations();
  const { screenParams } = useAnalyticsContext();
  const trackingParams = { uuid, bundle: 'video', brands: brandId, platform };
  const { canOpen, openVideo } = useOpenVideo(screenParams, useAnalyticsScreenType(), video, {
    uuid,
    screenType,
    screenSubType,
    trackingParams,
  });
  // It is the style of a picture, which the poster always fills.
  const frame = omit(StyleSheet.flatten(style) ?? {}, ['resizeMode']);
  return (
    <TouchableOpacity
      accessibilityLabel={[f('actions.play'), video?.name].filter(Boolean).join(' ')}
      onPress={() => void openVideo()}
      disabled={!canOpen}
      style={[styles.preview, videoPreview, frame as object]}
      testID={testID}
    >
      {previewUri && <Image uri={previewUri} style={[StyleSheet.absoluteFill, { resizeMode: 'cover' }]} testID={`${testID}-poster`} />}
      {video && (
        <View>
          <Icon.SVG name="Play" style={{ width: iconSize, height: iconSize, ...(iconStyle as object) }} />
        </View>
      )}
      {withShadow && <LinearGradient colors={[colors.utilityBlack1, colors.opacity(colors.blackAbsolute, 0)]} style={styles.shadow} />}
    </TouchableOpacity>
  );
}

const iconSize = screenSized({ small: 64, default: 88, tablet: 120 });

const styles = StyleSheet.create({
  preview: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  shadow: { position: 'absolute', top: 0, left: 0, right: 0, height: 48, pointerEvents: 'none' },
});
