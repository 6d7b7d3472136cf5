/*
 * Tests the phone's WebView without a browser engine: a plain View stands in for the native one
 * and keeps its props, and scripts meant for the page land in one shared mock. The tests call
 * those props as the native side would, and run the last injected script against a fake window or
 * document.
 */
import { act, createRef, useState } from 'react';
import { BackHandler, Linking } from 'react-native';
import { renderOnPhone } from '@/testing/phoneScreen';
import { APPEARED, fullScreenMessages } from './webViewRelay';
import { WebView, type WebViewHandle, type WebViewProps } from './webView';

jest.mock('./appScheme', () => ({ appScheme: 'zaq' }));
/**
 * Jest lifts the mock factories above this line and lets them use outer variables only if their
 * names begin with "mock". It is read when the view renders, by which time it is set.
 */
const mockInject = jest.fn();
jest.mock('react-native-webview', () => {
  const { useImperativeHandle } = jest.requireActual<typeof import('react')>('react');
  const { View } = jest.requireActual<typeof import('react-native')>('react-native');
  return {
    WebView: ({ ref, ...props }: { ref: React.Ref<object> }) => {
      useImperativeHandle(ref, () => ({ injectJavaScript: mockInject }));
      return <View {...props} />;
    },
  };
});

const listen = () =>
  ({
    onMessage: jest.fn(),
    onUnheard: jest.fn(),
    onNavigate: jest.fn(),
    onAppear: jest.fn(),
    onDoubt: jest.fn(),
    onError: jest.fn(),
  }) satisfies Partial<WebViewProps>;

/**
 * The view renders nothing until it knows whether to clear, so it can be found only after that.
 * The props returned are those of this moment, not of later renders.
 */
async function open(isFleeting = false) {
  const ref = createRef<WebViewHandle>();
  const heard = listen();
  const { find } = await renderOnPhone(
    <WebView ref={ref} url="https://content.example/1" isFleeting={isFleeting} {...heard} testID="view" />,
  );
  return { post: ref.current!.post, view: find('view')!.props, ...heard };
}

test('an answer reaches only the page that asked', async () => {
  const { post } = await open();
  // The quotes would end a string inside the script early if the message weren't escaped twice:
  // once as JSON, once as a literal.
  post({ type: 'bridge/token/provided', payload: { accessToken: `a"'</script>\u2028` } }, 'https://content.example');
  const hear = (origin: string) => {
    const postMessage = jest.fn();
    // The script reaches the page only through window, so a parameter of that name can play any
    // origin.
    new Function('window', mockInject.mock.lastCall[0])({ location: { origin }, postMessage });
    return postMessage.mock.calls;
  };
  expect(hear('https://elsewhere.example')).toEqual([]);
  const [[text, target]] = hear('https://content.example') as [[string, string]];
  expect(target).toBe('https://content.example');
  expect(JSON.parse(text)).toEqual({ type: 'bridge/token/provided', payload: { accessToken: `a"'</script>\u2028` } });
});

test('links to other apps leave the page where it is, those to this one do nothing, and a page that the system ended can be loaded again', async () => {
  const openOutside = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  const { view, onError } = await open();
  const links = [
    'https://elsewhere.example/a',
    'about:blank',
    'mailto:help@zaq.example',
    'market://details?id=a',
    'ZAQ://reset-password?uid=7',
  ];
  // The capitals in the last link show that case doesn't matter for the app's own scheme, which is
  // refused before any outside app is asked.
  expect(links.map((url) => view.onShouldStartLoadWithRequest({ url }))).toEqual([true, true, false, false, false]);
  expect(openOutside.mock.calls).toEqual([['mailto:help@zaq.example'], ['market://details?id=a']]);
  view.onRenderProcessGone({ nativeEvent: { didCrash: false } });
  expect(onError).toHaveBeenCalledTimes(1);
});

test('the back key ends a film that fills the screen, and only then leaves the page', async () => {
  // Keeps the listeners as the system would, so its size tells whether the view still claims the
  // back key.
  const listeners = new Set<Parameters<typeof BackHandler.addEventListener>[1]>();
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_name, listener) => {
    listeners.add(listener);
    return { remove: () => void listeners.delete(listener) };
  });
  const { view, onMessage } = await open();
  const say = (data: string) => act(async () => view.onMessage({ nativeEvent: { data, url: 'https://content.example/1' } }));
  await say(fullScreenMessages.began);
  // Returning true claims the key. The press also ends the full-screen state, whose effect then
  // takes the listener away.
  await act(async () => expect([...listeners].map((press) => press({} as never))).toEqual([true]));
  expect(mockInject).toHaveBeenLastCalledWith(expect.stringContaining('exitFullscreen'));
  expect(listeners.size).toBe(0);
  // This time the page ends the film itself, which must free the key too. Neither message may
  // reach onMessage.
  await say(fullScreenMessages.began);
  await say(fullScreenMessages.ended);
  expect([listeners.size, onMessage.mock.calls]).toEqual([0, []]);
});

test('a page that can be seen may have asked before anybody heard it', async () => {
  const { view, onAppear, onUnheard, onMessage } = await open();
  view.onMessage({ nativeEvent: { data: APPEARED, url: 'https://content.example' } });
  expect([onAppear, onUnheard, onMessage].map(({ mock }) => mock.calls)).toEqual([[[]], [['https://content.example']], []]);
});

test('what a page says comes with where it is, and only a broken server is a failure', async () => {
  const { view, onMessage, onError } = await open();
  const say = (url: string) => view.onMessage({ nativeEvent: { data: 'hi', url } });
  say('https://content.example/1?a=b');
  say('about:blank');
  say('no address');
  // Path and query are dropped. The origin of about:blank is the text "null", and the last address
  // can't be parsed at all.
  expect(onMessage.mock.calls).toEqual([
    ['hi', 'https://content.example'],
    ['hi', 'null'],
    ['hi', ''],
  ]);
  view.onHttpError({ nativeEvent: { statusCode: 404 } });
  expect(onError).not.toHaveBeenCalled();
  view.onHttpError({ nativeEvent: { statusCode: 502 } });
  expect(onError).toHaveBeenCalledTimes(1);
});

test('what pages stored on a shared device is cleared before the next one opens, whoever opens it', async () => {
  const clears = [];
  // One after another, since each opening reads and may change a stored note that outlives the
  // view.
  for (const isFleeting of [false, true, true, false, false]) clears.push((await open(isFleeting)).view.incognito);
  // The second view clears and leaves the note, the third does the same, the fourth clears because
  // of it and removes it, and the fifth finds none.
  expect(clears).toEqual([false, true, true, true, false]);
});

test('a page that was left for the next one falls silent', async () => {
  let turn!: () => void;
  function Slide() {
    const [isInSight, setInSight] = useState(true);
    turn = () => setInSight(false);
    return <WebView url="https://content.example/1" isInSight={isInSight} {...listen()} />;
  }
  await renderOnPhone(<Slide />);
  // Forgets the scripts injected so far, so that the last call can only come from the turn.
  mockInject.mockClear();
  await act(async () => turn());
  const film = { pause: jest.fn() };
  new Function('document', mockInject.mock.lastCall[0])({ querySelectorAll: () => [film] });
  expect(film.pause).toHaveBeenCalledTimes(1);
});
