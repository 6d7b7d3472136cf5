import type { HostInstance } from 'react-native';
import type { MarkdownNode } from '@/platform/components/markdown/parseMarkdown';
import { EventSource } from '@/platform/utils/EventSource';

/** A mark in a text that names a note */
type FootnoteReference = { id: string; ref: HostInstance; textId: string; label: string; meta?: object };
type Footnotes = { textId: string; notes: readonly MarkdownNode[] };

/** Browsers name it Node.DOCUMENT_POSITION_PRECEDING, phones don't. */
const PRECEDING = 2;

/**
 * The footnotes of one page. References are numbered as they stand on it, whatever comes and goes; a note that two of them name
 * has two numbers.
 */
export class FootnotesRegistry {
  readonly #references = new Set<FootnoteReference>();
  readonly #footnotes = new Set<Footnotes>();
  readonly #changes = new EventSource();
  #isOrdering = false;

  /** References in the order of the page */
  footnotesRefs: readonly FootnoteReference[] = [];
  /** Views of the notes, to scroll to from their references */
  readonly noteViews = new Map<string, HostInstance>();

  readonly subscribe = (listener: () => void): (() => void) => this.#changes.add(listener);
  addReference = (reference: FootnoteReference): (() => void) => this.#add(this.#references, reference);
  addFootnotes = (footnotes: Footnotes): (() => void) => this.#add(this.#footnotes, footnotes);

  /** Finds the note of a reference, which may stand in another text of the page, such as the last one. */
  findNote({ textId, label }: FootnoteReference): MarkdownNode | undefined {
    const texts = [...this.#footnotes];
    const own = texts.filter((text) => text.textId === textId);
    return [...own, ...texts].flatMap(({ notes }) => notes).find(({ content }) => content === label);
  }

  #add<Item>(items: Set<Item>, item: Item): () => void {
    items.add(item);
    this.#order();
    return () => {
      items.delete(item);
      this.#order();
    };
  }

  /** Sorts the references, once for all that change together. */
  #order(): void {
    if (this.#isOrdering) return;
    this.#isOrdering = true;
    queueMicrotask(() => {
      this.#isOrdering = false;
      this.footnotesRefs = [...this.#references].sort((one, other) => (one.ref.compareDocumentPosition(other.ref) & PRECEDING ? 1 : -1));
      this.#changes.notify();
    });
  }
}
