import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { WebView as NativeWebView } from 'react-native-webview';
import { appScheme } from './appScheme';
import { addBackKeyListener } from './backKey';
import { openLinkOutside } from './links';
import { persistentStore } from './persistentStore';
import { APPEARED, fullScreenMessages, type PageMessage, relayScript } from './webViewRelay';

export type { PageMessage };

export type WebViewHandle = {
  /** Sends the page a message, if it is still one of this origin when the message gets there. */
  post: (message: PageMessage, origin: string) => void;
};

export type WebViewProps = {
  ref?: Ref<WebViewHandle>;
  url: string;
  /** What screen readers call the page in browsers: without it, as the app's page that has opened it */
  name?: string | null;
  /** Whether pages find nothing that was stored before, and leave nothing to whoever uses the device next */
  isFleeting?: boolean;
  /** Whether people see the page, for those that stand side by side: one that was left falls silent. */
  isInSight?: boolean;
  /** Called with the text that a page sent, and the origin that it came from */
  onMessage: (text: string, origin: string) => void;
  /** Called when there is a page that may have spoken before the app could hear it; a browser loses no message */
  onUnheard: (origin: string) => void;
  /** Called when the page moves to another address or has got there; in a browser, only for pages of its own origin */
  onNavigate: (url: string, isLoading: boolean) => void;
  /** Called when there is something to see of the first page, or it has failed, and maybe again */
  onAppear: () => void;
  /** Called in a browser for each later page of another origin: without internet, nobody knows whether it is there */
  onDoubt: (isDoubtful: boolean) => void;
  /** Called when a page can't be loaded; in a browser, of another origin only the first one without internet */
  onError: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** Whether a fleeting page really leaves nothing behind */
export const canForgetPages: boolean = true;

const everywhere = ['*'];

const originOf = (url: string) => (URL.canParse(url) ? new URL(url).origin : '');

/** Leaves mail addresses, phone numbers and the like to the apps for them. */
function staysInside({ url }: { url: string }): boolean {
  if (/^(https?|about|blob|data):/i.test(url)) return true;
  // A page needs no press to follow a link, and this app's own can end the session.
  if (url.toLowerCase().startsWith(`${appScheme}:`)) return false;
  openLinkOutside(url).catch((error: unknown) => console.warn('No app opens a link of a page', error));
  return false;
}

const HAS_LEFTOVERS = 'hasWebViewLeftovers';

/**
 * Android clears what pages have stored only as a view opens. So the first one after a fleeting view does it too, whoever opens
 * it. It is undefined until that is known.
 */
function useClearing(isFleeting = false): boolean | undefined {
  const [isClearing, setClearing] = useState<boolean>();
  const look = useEffectEvent(async () => {
    const hasLeftovers = (await persistentStore.getItem(HAS_LEFTOVERS)) !== undefined;
    // A full device can't note it.
    if (isFleeting) await persistentStore.setItem(HAS_LEFTOVERS, 'true').catch(() => undefined);
    else if (hasLeftovers) await persistentStore.removeItem(HAS_LEFTOVERS);
    return isFleeting || hasLeftovers;
  });
  useEffect(() => void look().then(setClearing), []);
  return isClearing;
}

/** A web page inside the app */
export function WebView({
  ref,
  url,
  isFleeting,
  isInSight,
  onMessage,
  onUnheard,
  onNavigate,
  onAppear,
  onError,
  style,
  testID,
}: WebViewProps) {
  const view = useRef<NativeWebView<object>>(null);
  useImperativeHandle(ref, () => ({
    post: (message, origin) => {
      const target = JSON.stringify(origin);
      // Asked inside the page, so that none can take its place between the question and the answer.
      view.current?.injectJavaScript(
        `if (window.location.origin === ${target}) window.postMessage(${JSON.stringify(JSON.stringify(message))}, ${target}); true;`,
      );
    },
  }));
  const [isFullScreen, setFullScreen] = useState(false);
  // A page that went away with its film still over the screen would leave the film there.
  useEffect(() => {
    if (!isFullScreen) return;
    return addBackKeyListener(() => {
      view.current?.injectJavaScript('document.exitFullscreen(); true;');
      setFullScreen(false);
      return true;
    });
  }, [isFullScreen]);
  useEffect(() => {
    if (isInSight === false)
      view.current?.injectJavaScript(`document.querySelectorAll('audio, video').forEach((one) => one.pause()); true;`);
  }, [isInSight]);
  const hear = (text: string, address: string) => {
    if (text === APPEARED) {
      onAppear();
      onUnheard(originOf(address));
    } else if (text === fullScreenMessages.began || text === fullScreenMessages.ended) setFullScreen(text === fullScreenMessages.began);
    else onMessage(text, originOf(address));
  };
  const isClearing = useClearing(isFleeting);
  if (isClearing === undefined) return null;
  return (
    <NativeWebView<object>
      ref={view}
      source={{ uri: url }}
      incognito={isClearing}
      // Android runs it while the page's own scripts may be running already.
      injectedJavaScriptBeforeContentLoaded={relayScript}
      onMessage={({ nativeEvent }) => hear(nativeEvent.data, nativeEvent.url)}
      onNavigationStateChange={(state) => state.url && onNavigate(state.url, state.loading)}
      onLoadEnd={onAppear}
      onError={onError}
      // The system ends a page that needs too much memory, and leaves a white one.
      onRenderProcessGone={onError}
      // Pages explain other refusals themselves, and may offer a way on.
      onHttpError={({ nativeEvent }) => void (nativeEvent.statusCode >= 500 && onError())}
      // Nothing else would leave the choice to this app.
      originWhitelist={everywhere}
      onShouldStartLoadWithRequest={staysInside}
      allowsInlineMediaPlayback
      allowsFullscreenVideo
      // Lessons speak by themselves, as in a browser after the press that opened them.
      mediaPlaybackRequiresUserAction={false}
      style={[styles.page, style]}
      testID={testID}
    />
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
