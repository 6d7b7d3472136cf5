import { deserialize, serialize } from 'node:v8';
import 'fake-indexeddb/auto';

// jsdom lacks it, and the database copies values with it.
globalThis.structuredClone ??= (value) => deserialize(serialize(value));
