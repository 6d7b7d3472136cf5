import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/platform/components/elementary/Button';
import { Loading } from '@/platform/components/elementary/Loading';
import { Text } from '@/platform/components/elementary/Text';
import { LoadFailure } from '@/platform/components/page/LoadFailure';
import { colors } from '@/platform/config/assets';
import type { LessonConfig } from '@/platform/constants/lessonConfig';
import { useIsInFront } from '@/platform/device/appFront';
import { canForgetPages, WebView, type WebViewHandle } from '@/platform/device/webView';
import { useSessionContext } from '@/platform/storage/SessionContext';
import { useTranslations } from '@/platform/translations/useTranslations';
import { noteOpenPage } from '@/platform/utils/appEvents';
import { useInternetReachable } from '@/platform/utils/InternetContext';
import { usePageAddress } from './usePageAddress';
import { usePageMessages } from './usePageMessages';

/** Milliseconds for a page to begin: some servers take a connection and never answer */
const PATIENCE = 60_000;

type Props = {
  url: string;
  /** As in `WebViewProps` */
  name?: string | null;
  /** Address that closes the screen when the page arrives there; only pages of the identity provider have one */
  redirectUrl?: string;
  /** Settings of a module that the app launches; no other page has any */
  lessonConfig?: LessonConfig;
  /** Whether the page may have the user's token */
  authorized?: boolean;
  /** As in `WebViewProps` */
  isInSight?: boolean;
  testID?: string;
};

/** A web page that can talk to the app */
export function LrsWebView({
  url,
  name,
  redirectUrl,
  lessonConfig,
  authorized = lessonConfig !== undefined,
  isInSight,
  testID = 'web-view',
}: Props) {
  const view = useRef<WebViewHandle>(null);
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');
  /** It would begin anew with its first page: only a press does that. */
  const [isDoubtful, setDoubtful] = useState(false);
  const { isPublicDevice } = useSessionContext().sessionState;
  const [attempt, setAttempt] = useState(1);
  const { f } = useTranslations();
  const { onMessage, onUnheard } = usePageMessages(view, { url, lessonConfig, authorized });
  const onNavigate = usePageAddress(url, redirectUrl);
  const isInFront = useIsInFront();
  useEffect(() => {
    // Behind another app a phone may halt the page, but its time would run out.
    if (state !== 'loading' || !isInFront) return;
    const limit = setTimeout(() => setState('failed'), PATIENCE);
    return () => clearTimeout(limit);
  }, [state, isInFront]);
  useEffect(noteOpenPage, []);
  const retry = () => {
    setState('loading');
    setDoubtful(false);
    setAttempt(attempt + 1);
  };
  useInternetReachable(() => state === 'failed' && retry());
  return (
    <View style={styles.page}>
      {isPublicDevice && !canForgetPages && (
        <Text type="body-small" style={styles.leftovers} testID={`${testID}-leftovers`}>
          {f('webView.leftovers')}
        </Text>
      )}
      <WebView
        key={attempt}
        ref={view}
        url={url}
        name={name}
        isFleeting={isPublicDevice === true || redirectUrl !== undefined}
        isInSight={isInSight}
        onMessage={onMessage}
        onUnheard={onUnheard}
        onNavigate={onNavigate}
        onAppear={() => setState((last) => (last === 'failed' ? last : 'shown'))}
        onDoubt={setDoubtful}
        onError={() => setState('failed')}
        testID={`${testID}-page`}
      />
      {isDoubtful && (
        <Button label={f('pages.error.button.refresh')} size="small" onPress={retry} style={styles.refresh} testID={`${testID}-refresh`} />
      )}
      {state !== 'shown' && (
        <View style={styles.cover}>
          {state === 'failed' ? <LoadFailure onRetry={retry} testID={`${testID}-failure`} /> : <Loading testID={`${testID}-loading`} />}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  leftovers: { padding: 16, backgroundColor: colors.primary5 },
  refresh: { alignSelf: 'center', margin: 8 },
  cover: { ...StyleSheet.absoluteFill, justifyContent: 'center', backgroundColor: colors.whiteAbsolute },
});
