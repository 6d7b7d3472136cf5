import { APPEARED, BLANK_TIME, fullScreenMessages, relayScript } from './webViewRelay';

test('the relay passes on what the page itself says, and gives it the answers of the app', () => {
  const toApp = jest.fn();
  const toPage = jest.spyOn(window, 'postMessage').mockImplementation(() => undefined);
  Object.assign(window, { ReactNativeWebView: { postMessage: toApp } });
  window.eval(relayScript);
  const say = (data: unknown, origin = window.location.origin) => window.dispatchEvent(new MessageEvent('message', { data, origin }));

  say({ type: 'token/request' });
  say('{"type":"close_page/bridge"}');
  expect(toApp.mock.calls).toEqual([['{"type":"token/request"}'], ['{"type":"close_page/bridge"}']]);

  say('{"type":"bridge/token/provided","payload":{"accessToken":"a"}}');
  say({ type: 'checkParent/request' });
  expect(toPage.mock.calls).toEqual([
    [{ type: 'token/provided', payload: { accessToken: 'a' } }, window.location.origin],
    [{ type: 'checkParent/provided', payload: true }, window.location.origin],
  ]);

  toApp.mockClear();
  say({ type: 'token/request' }, 'https://elsewhere.example');
  for (const noise of ['hello', null, { type: 7 }, { type: 'token/provided' }]) say(noise);
  expect(toApp).not.toHaveBeenCalled();

  document.body.innerHTML = '<button class="exit"><b>Done</b></button>';
  document.querySelector('b')!.click();
  expect(toApp).toHaveBeenCalledWith('{"type":"close_page/bridge"}');

  toApp.mockClear();
  for (const fullscreenElement of [document.body, null]) {
    Object.defineProperty(document, 'fullscreenElement', { value: fullscreenElement, configurable: true });
    document.dispatchEvent(new Event('fullscreenchange'));
  }
  expect(toApp.mock.calls).toEqual([[fullScreenMessages.began], [fullScreenMessages.ended]]);
});

test('a page can be seen once its text is there, or some seconds after it began', () => {
  jest.useFakeTimers();
  const toApp = jest.fn();
  Object.assign(window, { ReactNativeWebView: { postMessage: toApp } });
  const readyState = jest.spyOn(document, 'readyState', 'get');
  const begin = (state: DocumentReadyState) => {
    toApp.mockClear();
    readyState.mockReturnValue(state);
    window.eval(relayScript);
  };
  begin('loading');
  jest.advanceTimersByTime(BLANK_TIME - 1);
  expect(toApp).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  expect(toApp.mock.calls).toEqual([[APPEARED]]);
  begin('interactive');
  jest.advanceTimersByTime(0);
  expect(toApp.mock.calls).toEqual([[APPEARED]]);
  begin('loading');
  document.dispatchEvent(new Event('DOMContentLoaded'));
  expect(toApp).toHaveBeenCalledWith(APPEARED);
});
