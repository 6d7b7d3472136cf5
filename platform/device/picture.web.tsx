import { Image, type ImageProps } from 'expo-image';
import { StyleSheet } from 'react-native';

export type { ImageProps as PictureProps } from 'expo-image';

/** The library's picture is six components that watch its size and its fading. One that does neither is an element of the page. */
export function Picture(props: ImageProps) {
  const { source, contentFit = 'cover', accessibilityLabel, onLoad, onError, style, testID } = props;
  if (props.transition || props.placeholder) return <Image draggable={false} {...props} />;
  const { uri } = typeof source === 'string' ? { uri: source } : ((source ?? {}) as { uri?: string });
  return (
    <div data-testid={testID} style={{ overflow: 'hidden', ...(StyleSheet.flatten(style) as object) }}>
      <img
        key={uri}
        src={uri}
        alt={accessibilityLabel}
        loading="lazy"
        // A mouse that slips while it presses would carry the picture away.
        draggable={false}
        style={{ ...fill, objectFit: contentFit }}
        onLoad={({ currentTarget: { currentSrc: url, naturalWidth: width, naturalHeight: height } }) =>
          onLoad?.({ source: { url, width, height, mediaType: null }, cacheType: 'none' })
        }
        onError={({ currentTarget }) => {
          // Browsers would draw a torn sheet, also in the place of a substitute that hasn't come.
          currentTarget.hidden = true;
          onError?.({ error: `Failed to load ${uri}` });
        }}
      />
    </div>
  );
}

const fill = { position: 'absolute', left: 0, top: 0, width: '100%', height: '100%' } as const;
