import { createElement, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import { coverFrameHistory } from './backKey.web';
import { answers, reportSilence } from './connectivity';
import { askForRestart } from './restart.web';
import type { WebViewProps } from './webView';
import { BLANK_TIME, toPageMessage } from './webViewRelay';

export type { PageMessage, WebViewHandle, WebViewProps } from './webView';

export const canForgetPages: boolean = 'credentialless' in HTMLIFrameElement.prototype;

// Everything that content needs, but not the address of the app around it.
const rights =
  'allow-scripts allow-same-origin allow-forms allow-modals allow-popups allow-popups-to-escape-sandbox allow-downloads allow-pointer-lock';

/** Halts for good what plays in a hidden page, where the browser knows it: not for lessons, which other screens cover for moments. */
const silence = "; media-playback-while-not-visible 'none'";

/** The page's address, which a browser tells only for pages of the app's own origin */
function addressOf(frame: HTMLIFrameElement | null): string | undefined {
  try {
    return frame?.contentWindow?.location.href;
  } catch {
    return undefined;
  }
}

/** Whether the server broke down over the page. Other refusals explain themselves, and may offer a way on. */
function hasServerFailed(frame: HTMLIFrameElement | null): boolean {
  try {
    const [visit] = frame!.contentWindow!.performance.getEntriesByType('navigation') as PerformanceNavigationTiming[];
    return (visit?.responseStatus ?? 0) >= 500;
  } catch {
    return false;
  }
}

/** Milliseconds for an answer that may have to wait behind what a page loads on a slow line */
const PATIENCE = 30_000;

type FrameMessage = { type?: unknown; button?: number; x?: number; y?: number } | null;

/** Whether a window is the page, or a frame somewhere inside it. That of a frame which is gone has no parent. */
const isWithin = (page: Window, one: Window | null): boolean =>
  one === page || (one !== null && one.parent !== one && isWithin(page, one.parent));

/** The message as text. What JSON can't hold, such as a BigInt, is none of the app's. */
function toText(data: unknown): string | undefined {
  try {
    return typeof data === 'string' ? data : JSON.stringify(data);
  } catch {
    return undefined;
  }
}

function parse(text: string): FrameMessage {
  try {
    return JSON.parse(text) as FrameMessage;
  } catch {
    return null;
  }
}

/** How a mouse moves inside a frame, which only the page there can tell */
function toPointerEvent({ type, button, x, y }: NonNullable<FrameMessage>): PointerEvent | undefined {
  if (type !== 'pointerdown' && type !== 'pointermove' && type !== 'pointerup') return undefined;
  return new PointerEvent(type, { bubbles: true, pointerType: 'mouse', button, clientX: x, clientY: y });
}

export function WebView({
  ref,
  url,
  name,
  isFleeting,
  isInSight,
  onMessage,
  onNavigate,
  onAppear,
  onDoubt,
  onError,
  style,
  testID,
}: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  useImperativeHandle(ref, () => ({
    post: (message, origin) => frame.current?.contentWindow?.postMessage(toPageMessage(message), origin),
  }));

  const hasSpoken = useRef(false);
  const hear = useEffectEvent(({ source, origin, data }: MessageEvent<unknown>) => {
    const page = frame.current?.contentWindow;
    // A page without an origin can't be answered.
    if (!source || !page || origin === 'null') return;
    // Lessons hold their content in frames of their own; those of others don't speak for the page.
    if (source !== page && !(origin === new URL(url).origin && isWithin(page, source as Window))) return;
    hasSpoken.current = true;
    onAppear();
    const text = toText(data);
    if (text === undefined) return;
    const message = parse(text);
    if (message?.type === 'checkParent/request') {
      return page.postMessage({ type: 'checkParent/provided', payload: true }, origin);
    }
    const pointerEvent = message && toPointerEvent(message);
    if (pointerEvent) return void frame.current!.dispatchEvent(pointerEvent);
    onMessage(text, origin);
  });
  useEffect(() => {
    const listener = (event: MessageEvent<unknown>) => hear(event);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);

  useEffect(() => coverFrameHistory, []);

  useEffect(() => {
    // What such frames store lasts as long as the page around them.
    if (isFleeting) askForRestart();
  }, [isFleeting]);

  // Without internet, a frame stays empty or shows a page of the browser's own, and tells nobody.
  const [unknownPages, setUnknownPages] = useState(0);
  const findInternet = useEffectEvent(async (isCurrent: () => boolean) => {
    const isThere = (await answers('/', PATIENCE)) || (await answers(url, PATIENCE));
    if (!isCurrent()) return;
    if (!isThere) reportSilence();
    // Browsers show later pages that they have kept, and a first page that has spoken may lack no more than a picture.
    if (unknownPages > 1) onDoubt(!isThere);
    else if (!isThere && !hasSpoken.current) onError();
  });
  useEffect(() => {
    let isCurrent = true;
    void findInternet(() => isCurrent);
    return () => void (isCurrent = false);
  }, [unknownPages]);

  // Nothing tells of a page elsewhere that it can be read, before its last picture is there.
  const appear = useEffectEvent(onAppear);
  useEffect(() => {
    let hasBegun = false;
    const timer = setInterval(() => {
      if (hasBegun) {
        clearInterval(timer);
        appear();
      }
      hasBegun = addressOf(frame.current) !== 'about:blank';
    }, BLANK_TIME / 2);
    return () => clearInterval(timer);
  }, []);

  const reportLoad = () => {
    const address = addressOf(frame.current);
    if (address) onNavigate(address, false);
    else setUnknownPages(unknownPages + 1);
    if (hasServerFailed(frame.current)) onError();
    onAppear();
    // Keys reach the page without a press in it, unless somebody has gone elsewhere with them.
    if ((document.activeElement as HTMLElement).tabIndex < 0) frame.current?.focus({ preventScroll: true });
  };
  return (
    <View style={[{ flex: 1 }, style]} testID={testID}>
      {createElement('iframe', {
        ref: frame,
        src: url,
        title: name ?? document.title,
        sandbox: rights,
        credentialless: isFleeting,
        // Also for the page that an address leads on to
        allow: `accelerometer *; autoplay *; clipboard-write *; encrypted-media *; fullscreen *; gyroscope *${isInSight === undefined ? '' : silence}`,
        onLoad: reportLoad,
        style: {
          flex: 1,
          width: '100%',
          border: 0,
          // What pages take for granted
          backgroundColor: 'white',
          // Hidden once it has moved away
          transition: 'visibility 1s',
          visibility: isInSight === false ? 'hidden' : undefined,
        },
      })}
    </View>
  );
}
