import type { LessonStatus } from '@/platform/api/generated/schema';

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

export type LessonProgress = { uuid?: string | null; progress?: number | null; status?: LessonStatus | null };

export const progressListener = new EventSource<LessonProgress>();

/** Tells the uuid of what was bookmarked or liked, or is no more. */
export const flagsListener = new EventSource<string>();

/** Tells that nobody has touched the screen for a long while. */
export const inactivityListeners = new EventSource();
