const { TestEnvironment } = require('jest-environment-jsdom');

/** A page as browsers have it: jsdom leaves out what Node itself can give. */
module.exports = class BrowserEnvironment extends TestEnvironment {
  async setup() {
    await super.setup();
    for (const name of ['fetch', 'Request', 'Response', 'Headers', 'ReadableStream', 'TextEncoder', 'TextDecoder', 'structuredClone']) {
      this.global[name] ??= globalThis[name];
    }
  }
};
