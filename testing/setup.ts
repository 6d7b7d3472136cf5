import { deserialize, serialize } from 'node:v8';
import { configure } from '@testing-library/react';
import 'fake-indexeddb/auto';

// Tests wait for conditions, and on a busy machine these take their time.
configure({ asyncUtilTimeout: 15_000 });

// jsdom lacks it, and the database copies values with it.
globalThis.structuredClone ??= (value) => deserialize(serialize(value));

// jsdom knows no media queries: none of them holds.
globalThis.matchMedia ??= () => ({ matches: false, addEventListener: () => undefined }) as unknown as MediaQueryList;

// Every engine that the app runs on has it, only jsdom is behind.
URL.canParse ??= (address, base) => {
  try {
    return Boolean(new URL(address, base));
  } catch {
    return false;
  }
};
