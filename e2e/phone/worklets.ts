type Box = { boxed: unknown };
type Run = (...args: unknown[]) => void;

const box = (boxed: unknown): Box => ({ boxed });
const isBox = (value: unknown): value is Box => typeof value === 'object' && value !== null && 'boxed' in value;

function unbox(value: unknown): unknown {
  if (isBox(value)) return unbox(value.boxed);
  if (Array.isArray(value)) return value.map(unbox);
  if (!value || Object.getPrototypeOf(value) !== Object.prototype) return value;
  return Object.fromEntries(Object.entries(value).map(([name, part]) => [name, unbox(part)]));
}

/** Answers with these functions, and to everything else with nothing. */
const orNothing = (functions: Record<string, unknown>, other: (name: string) => unknown = () => () => undefined) =>
  new Proxy(functions, { get: (_, name) => (typeof name === 'string' ? (functions[name] ?? other(name)) : undefined) });

/** There is no second thread for motion: values pass as they are, and nothing moves. */
export const worklets = orNothing(
  {
    scheduleOnRN: (run: unknown, args: unknown) => void setTimeout(() => (unbox(run) as Run)(...((unbox(args) as unknown[]) ?? [])), 0),
    createSynchronizable: box,
    synchronizableGetDirty: unbox,
    synchronizableGetBlocking: unbox,
    synchronizableSetBlocking: (owner: Box, value: unknown) => void (owner.boxed = unbox(value)),
    createShareable: (_: unknown, initial: unknown) => ({ ...box(unbox(initial)), getSync: () => unbox(initial) }),
    createSerializableUndefined: () => box(undefined),
    createSerializableNull: () => box(null),
    createCustomSerializable: (data: unknown) => data,
    getStaticFeatureFlag: () => false,
  },
  (name) => (name.startsWith('createSerializable') ? box : () => undefined),
);

let handlers = 0;
export const reanimated = orNothing({
  registerEventHandler: () => ++handlers,
  registerSensor: () => -1,
  subscribeForKeyboardEvents: () => 1,
  getStaticFeatureFlag: () => false,
  getSettledUpdates: () => [],
});
