/** Listeners of one kind of news */
export class EventSource<News = void> {
  readonly #listeners = new Set<(news: News) => void>();

  /** Returns the function that removes the listener. */
  add(listener: (news: News) => void): () => void {
    this.#listeners.add(listener);
    return () => void this.#listeners.delete(listener);
  }

  notify(news: News): void {
    [...this.#listeners].forEach((listener) => listener(news));
  }
}
