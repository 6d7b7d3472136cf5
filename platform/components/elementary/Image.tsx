import { type ReactNode, useEffect, useState } from 'react';
import { type ImageResizeMode, type ImageSourcePropType, type ImageStyle, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { PNG } from '@/platform/config/assets';
import { Box } from '@/platform/device/box';
import { Picture, type PictureProps } from '@/platform/device/picture';
import { tryGetLocalImageURL } from '@/platform/offline/localFiles';
import { useInternetContext, useInternetReachable } from '@/platform/utils/InternetContext';
import { Loading } from './Loading';

type ImageProps = Omit<PictureProps, 'source' | 'style' | 'defaultSource'> & {
  uri?: string | null;
  /** Style of the picture; a width or a height alone keeps its proportions */
  style: StyleProp<ImageStyle>;
  resizeMode?: ImageResizeMode;
  /** Picture shown where the wanted one cannot be loaded */
  defaultSource?: ImageSourcePropType;
  loadingStyle?: StyleProp<ViewStyle>;
  /** Picture shown as it is, in place of `uri` */
  source?: PictureProps['source'];
  /** Content drawn over the picture */
  children?: ReactNode;
};

const RETRY_DELAY = 1000;
/** Stands for a side that only the loaded picture can tell */
const UNKNOWN_SIDE = 100;

const fits: Record<ImageResizeMode, PictureProps['contentFit']> = {
  cover: 'cover',
  contain: 'contain',
  stretch: 'fill',
  center: 'scale-down',
  repeat: 'cover',
  none: 'none',
};

type Stage = 'shown' | 'waiting' | 'failed' | 'failed offline';

/** A remote picture, its downloaded copy first */
export function Image({ uri, style, resizeMode, defaultSource, loadingStyle, testID, children, onLoad, onError, ...props }: ImageProps) {
  const [triedUri, setTriedUri] = useState(uri);
  const [stage, setStage] = useState<Stage>('shown');
  const [hasFailed, setHasFailed] = useState(false);
  const [ratio, setRatio] = useState<number>();
  const { isInternetReachable } = useInternetContext();

  const startAfresh = () => {
    setHasFailed(false);
    setStage('shown');
  };
  // Another address is another picture, with attempts of its own. What lies on it stays: somebody may be typing there.
  if (triedUri !== uri) {
    setTriedUri(uri);
    setRatio(undefined);
    startAfresh();
  }

  useEffect(() => {
    if (stage !== 'waiting') return;
    const timer = setTimeout(() => setStage('shown'), RETRY_DELAY);
    return () => clearTimeout(timer);
  }, [stage]);

  if (stage === 'failed offline' && isInternetReachable) startAfresh();
  useInternetReachable(() => {
    if (stage === 'failed') startAfresh();
  });

  const fail: PictureProps['onError'] = (event) => {
    if (stage !== 'shown') return;
    const isTriedAgain = isInternetReachable && !hasFailed;
    setHasFailed(true);
    if (isTriedAgain) return setStage('waiting');
    setStage(isInternetReachable ? 'failed' : 'failed offline');
    onError?.(event);
  };

  const { resizeMode: styledMode, ...layout } = StyleSheet.flatten(style) ?? {};
  const fallback = defaultSource ?? PNG.FallBackImage;
  const sources = { shown: tryGetLocalImageURL(uri), waiting: null, failed: fallback, 'failed offline': fallback };
  const isLoading = stage === 'waiting' || (stage === 'shown' && Boolean(uri) && ratio === undefined);

  return (
    <Box style={[styles.frame, layout as ViewStyle, missingSide(layout, ratio)]}>
      <Picture
        // In the browser, a picture that failed would come back with the next one that fades in.
        key={`${stage} ${uri}`}
        source={sources[stage] as PictureProps['source']}
        contentFit={fits[resizeMode ?? styledMode ?? 'cover']}
        accessibilityLabel=""
        testID={testID}
        {...props}
        style={StyleSheet.absoluteFill}
        onLoad={(event) => {
          setRatio(event.source.width / event.source.height);
          // What stands in for a failed picture is not what was waited for.
          if (stage === 'shown') onLoad?.(event);
        }}
        onError={fail}
      />
      {isLoading && <Loading style={[styles.loading, loadingStyle]} testID={testID && `${testID}-loading`} />}
      {children}
    </Box>
  );
}

function missingSide({ width, height, aspectRatio }: ImageStyle, ratio?: number): ViewStyle | undefined {
  if (aspectRatio !== undefined || (width === undefined) === (height === undefined)) return undefined;
  const isWide = width !== undefined;
  const side = isWide ? width : height;
  if (!ratio || typeof side !== 'number') return { [isWide ? 'height' : 'width']: UNKNOWN_SIDE };
  return isWide ? { height: side / ratio } : { width: side * ratio };
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  // Browsers forget a finger whose ring goes: a page that is pulled down meanwhile would stay half pulled.
  loading: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
