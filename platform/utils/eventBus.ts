import { EventSource } from './EventSource';

/** Named events between parts of the app that know nothing of each other. `Events` maps each name to its data. */
export function createEventBus<Events extends Record<string, unknown>>() {
  const sources: { [Name in keyof Events]?: EventSource<Events[Name]> } = {};
  return {
    /** Returns a function that removes the listener. */
    addListener<Name extends keyof Events>(name: Name, listener: (data: Events[Name]) => void): () => void {
      return (sources[name] ??= new EventSource()).add(listener);
    },
    emit<Name extends keyof Events>(
      name: Name,
      ...[data]: undefined extends Events[Name] ? [data?: Events[Name]] : [data: Events[Name]]
    ): void {
      sources[name]?.notify(data as Events[Name]);
    },
  };
}
