import { deserialize, serialize } from 'node:v8';
import { configure } from '@testing-library/react';
import 'fake-indexeddb/auto';
import '@/platform/device/builtIns.web';

// Tests wait for conditions, and on a busy machine these take their time.
configure({ asyncUtilTimeout: 15_000 });

// jsdom lacks it, and the database copies values with it.
globalThis.structuredClone ??= (value) => deserialize(serialize(value));

// Nor does it know how pages tell of what they have caught.
globalThis.reportError ??= (error: unknown) => void dispatchEvent(new ErrorEvent('error', { error }));

// jsdom knows no media queries: none of them holds.
globalThis.matchMedia ??= () => ({ matches: false, addEventListener: () => undefined }) as unknown as MediaQueryList;

// The test's browser lays nothing out: the root has no size of its own, and all else would count as hidden.
if (typeof document !== 'undefined') {
  Object.defineProperties(document.documentElement, {
    clientWidth: { get: () => window.innerWidth },
    clientHeight: { get: () => window.innerHeight },
  });
  Element.prototype.getClientRects = function () {
    return [this.getBoundingClientRect()] as unknown as DOMRectList;
  };
}
