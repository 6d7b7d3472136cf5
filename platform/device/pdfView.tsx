import { type ReactElement, useRef, useState } from 'react';
import { type GestureResponderHandlers, View } from 'react-native';
import Pdf from 'react-native-pdf';

export type PdfViewProps = {
  url: string;
  /** Width of the pages, which also decides their height */
  width: number;
  onLoad: (pageCount: number) => void;
  /** Called when the last page is in view, maybe more than once */
  onEnd?: () => void;
  onError: (error: unknown) => void;
  /** What browsers show in place of a page that can't be drawn; `retry` tries it again. */
  renderPageFailure: (retry: () => void) => ReactElement;
  /** Called when a link in the document is pressed */
  onLinkPress: (url: string) => void;
  /** Element shown while the document is on its way */
  loader: ReactElement;
  testID?: string;
};

const GAP = 10;
const HEIGHT_BEFORE = 300;

/** Documents that could not be shown. The library keeps on the device whatever came from their address, and would never ask again. */
const unreadable = new Set<string>();

/** A document to leaf through, one page at a time */
export function PdfView({ url, width, onLoad, onEnd, onError, onLinkPress, loader, testID }: PdfViewProps) {
  const [shown, setShown] = useState<{ url: string; pageCount: number; ratio: number; width: number }>();
  const scale = useRef(1);
  // The page around would take every move up or down. The document needs them for two fingers, and once it is zoomed.
  const touches: GestureResponderHandlers = {
    onStartShouldSetResponder: ({ nativeEvent }) => scale.current > 1.01 || nativeEvent.touches.length > 1,
    // Only this answer keeps Android's scroll views out.
    onResponderGrant: () => true,
  };
  return (
    <View testID={testID}>
      <Pdf
        {...touches}
        source={{ uri: url, cache: !unreadable.has(url) }}
        horizontal
        enablePaging
        fitPolicy={0}
        spacing={shown?.pageCount === 1 ? 0 : GAP}
        trustAllCerts={false}
        renderActivityIndicator={() => loader}
        onLoadComplete={(pageCount, _path, size) => {
          // Android loads a document anew when its height changes.
          if (shown?.url === url) return;
          unreadable.delete(url);
          setShown({ url, pageCount, ratio: size.height / size.width, width });
          onLoad(pageCount);
        }}
        onScaleChanged={(changed) => {
          // It is told against the width that the document was opened in, and a device that turns has another.
          scale.current = (changed * (shown?.width ?? width)) / width;
        }}
        onPageChanged={(page, pageCount) => page === pageCount && onEnd?.()}
        onError={(error) => {
          unreadable.add(url);
          onError(error);
        }}
        onPressLink={onLinkPress}
        style={{
          width,
          height: shown ? Math.ceil(width * shown.ratio) + GAP : HEIGHT_BEFORE,
          marginTop: shown ? 0 : 40,
          backgroundColor: 'transparent',
        }}
      />
    </View>
  );
}
