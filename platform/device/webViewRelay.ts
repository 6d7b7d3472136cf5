export type PageMessage = { type: string; payload?: unknown };

const PREFIX = 'bridge/';

/** What the relay tells when a film or another part of the page begins to fill the screen, or ends it */
export const fullScreenMessages = { began: '{"type":"fullScreen/began"}', ended: '{"type":"fullScreen/ended"}' };

/** What the relay tells when there is something of the page to see */
export const APPEARED = '{"type":"page/appeared"}';

/** Milliseconds for which a page that has begun may stay blank behind the ring, whatever it waits for */
export const BLANK_TIME = 5000;

/** The message as the page hears it; the prefix marks it as the app's on its way there. */
export const toPageMessage = (message: PageMessage): PageMessage => ({
  ...message,
  type: message.type.startsWith(PREFIX) ? message.type.slice(PREFIX.length) : message.type,
});

/** Runs in every page before its content: passes messages between the page's window and the app. */
export const relayScript = `(function () {
  var tell = function (message) { window.ReactNativeWebView.postMessage(JSON.stringify(message)); };
  var post = function (message) { window.postMessage(message, window.location.origin); };

  window.addEventListener('message', function (event) {
    // Lessons hold their content in frames of their own; those of others don't speak for the page.
    if (event.origin !== window.location.origin) return;
    var message = event.data;
    if (typeof message === 'string') {
      try { message = JSON.parse(message); } catch (error) { return; }
    }
    if (!message || typeof message.type !== 'string') return;
    if (message.type === 'checkParent/request') return post({ type: 'checkParent/provided', payload: true });
    if (message.type.indexOf('${PREFIX}') === 0) {
      return post(Object.assign({}, message, { type: message.type.slice(${PREFIX.length}) }));
    }
    // What the page was just told need not come back.
    if (!/\\/provided$/.test(message.type)) tell(message);
  });

  // Content puts its exit buttons in place long after this has run.
  document.addEventListener('click', function (event) {
    if (event.target.closest && event.target.closest('.exit')) tell({ type: 'close_page/bridge' });
  });

  document.addEventListener('fullscreenchange', function () {
    tell({ type: document.fullscreenElement ? 'fullScreen/began' : 'fullScreen/ended' });
  });

  // The page has loaded only when its last picture has, which may take minutes.
  var limit = setTimeout(appear, document.readyState === 'loading' ? ${BLANK_TIME} : 0);
  document.addEventListener('DOMContentLoaded', appear);
  function appear() {
    clearTimeout(limit);
    tell({ type: 'page/appeared' });
  }

  window.addEventListener('load', function () {
    var app = document.querySelector('div#app');
    if (!app) return;
    var indicator;
    (function look() {
      if (app.querySelector(':scope > div#innerApp')) return indicator && indicator.remove();
      if (!indicator) {
        indicator = document.createElement('div');
        indicator.id = 'mobile-custom-loading-indicator';
        indicator.textContent = 'Loading...Please wait';
        document.body.prepend(indicator);
      }
      setTimeout(look, 1000);
    })();
  });
})();
true;`;
