import { fullScreenMessages, relayScript } from './webViewRelay';

test('the relay passes on what the page itself says, and gives it the answers of the app', () => {
  const toApp = jest.fn();
  const toPage = jest.spyOn(window, 'postMessage').mockImplementation(() => undefined);
  Object.assign(window, { ReactNativeWebView: { postMessage: toApp } });
  window.eval(relayScript);
  const say = (data: unknown, source: Window | null = window) => window.dispatchEvent(new MessageEvent('message', { data, source }));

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
  const frame = document.body.appendChild(document.createElement('iframe'));
  say({ type: 'token/request' }, frame.contentWindow);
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
