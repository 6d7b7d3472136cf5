import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Loading } from '@/platform/components';
import { colors } from '@/platform/config/assets';
import type { LessonConfig } from '@/platform/constants/lessonConfig';
import { WebView, type WebViewHandle } from '@/platform/device/webView';
import { usePageAddress } from './usePageAddress';
import { usePageMessages } from './usePageMessages';

type Props = {
  url: string;
  /** Reaching it closes the screen */
  redirectUrl?: string;
  /** Goes with a module that the app launches, and with no other page. */
  lessonConfig?: LessonConfig;
  /** Whether the page may have the user's token */
  authorized?: boolean;
  testID?: string;
};

/** A web page that can talk to the app */
export function LrsWebView({ url, redirectUrl, lessonConfig, authorized = lessonConfig !== undefined, testID = 'web-view' }: Props) {
  const view = useRef<WebViewHandle>(null);
  const [isLoading, setIsLoading] = useState(true);
  const onMessage = usePageMessages(view, { url, lessonConfig, authorized });
  const onNavigate = usePageAddress(url, redirectUrl);
  return (
    <View style={styles.page}>
      <WebView
        ref={view}
        url={url}
        onMessage={onMessage}
        onNavigate={onNavigate}
        onLoadEnd={() => setIsLoading(false)}
        testID={`${testID}-page`}
      />
      {isLoading && (
        <View style={styles.cover}>
          <Loading testID={`${testID}-loading`} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  cover: { ...StyleSheet.absoluteFill, backgroundColor: colors.whiteAbsolute },
});
