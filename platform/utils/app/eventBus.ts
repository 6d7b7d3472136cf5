/** Named events between parts of the app that know nothing of each other. `Events` maps each name to its data. */
export function createEventBus<Events extends Record<string, unknown>>() {
  const listeners = new Map<keyof Events, Set<(data: never) => void>>();
  return {
    /** Returns a function that removes the listener. */
    addListener<Name extends keyof Events>(name: Name, listener: (data: Events[Name]) => void): () => void {
      const named = listeners.get(name) ?? new Set();
      listeners.set(name, named.add(listener));
      return () => void named.delete(listener);
    },
    emit<Name extends keyof Events>(
      name: Name,
      ...[data]: undefined extends Events[Name] ? [data?: Events[Name]] : [data: Events[Name]]
    ): void {
      [...(listeners.get(name) ?? [])].forEach((listener) => listener(data as never));
    },
  };
}
