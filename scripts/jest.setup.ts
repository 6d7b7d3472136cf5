import { deserialize, serialize } from 'node:v8';
import 'fake-indexeddb/auto';

// jsdom lacks it, and the database copies values with it.
globalThis.structuredClone ??= (value) => deserialize(serialize(value));

// jsdom knows no media queries: none of them holds.
globalThis.matchMedia ??= () => ({ matches: false, addEventListener: () => undefined }) as unknown as MediaQueryList;
