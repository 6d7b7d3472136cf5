type TabRequest = {
  /** Name of the pressed tab */
  tab: string;
  /** Goes to the tab. A listener calls it at once, later or never. */
  resolve: () => void;
};
type TabListener = { resolver: (request: TabRequest) => void };

const listeners = new Set<TabListener>();

/** Stands between a press on a tab and what it opens, for screens that hold unsaved changes. Every listener has to agree. */
export const bottomTabListener = {
  addListener(listener: TabListener): () => void {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
  notifyListeners(open: () => void, tab: string): void {
    const ask = [...listeners].reduce(
      (next, { resolver }) =>
        () =>
          resolver({ tab, resolve: next }),
      open,
    );
    ask();
  },
};
