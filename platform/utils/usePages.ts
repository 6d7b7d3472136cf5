import { uniqBy } from 'es-toolkit/array';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

type Page = { items?: readonly { id: string }[] | null; meta?: { total?: number | null } | null };
type ItemOf<Answer extends Page> = NonNullable<Answer['items']>[number];

type Options<Answer extends Page> = {
  /** Request for the page that begins at an offset; an empty answer counts as a failure */
  load: (offset: number) => Promise<Answer | null | undefined>;
  /** Owner or filter of the items: another one begins a new list */
  subject?: string;
  /** Page that came another way: then nothing is loaded before somebody asks for more */
  firstPage?: Page & { items?: readonly ItemOf<Answer>[] | null };
  /** Listener to each answer that is shown */
  onPage?: (page: Answer) => void;
  keyOf?: (item: ItemOf<Answer>) => string;
};

type Known<Item> = { subject: string; items: readonly Item[]; total?: number; isLoading: boolean; error?: unknown };

const getId = ({ id }: { id: string }) => id;

/** A list that is loaded a page at a time, for lists without rules of their own */
export function usePages<Answer extends Page>({ load, subject = '', firstPage, onPage, keyOf = getId }: Options<Answer>) {
  type Item = ItemOf<Answer>;
  const none: Known<Item> = { subject, items: [], isLoading: !firstPage };
  const [latestKnown, setKnown] = useState(none);
  const known = latestKnown.subject === subject ? latestKnown : none;
  const latest = useRef<Promise<unknown>>(undefined);

  const first = firstPage?.items ?? [];
  const count = first.length + known.items.length;
  const total = known.total ?? firstPage?.meta?.total ?? 0;

  const ask = (before: readonly Item[]) => {
    const offset = first.length + before.length;
    const request = load(offset);
    latest.current = request;
    const fail = (error: unknown) => {
      // What was asked for later knows more.
      if (latest.current !== request) return;
      console.warn('A page of a list is not loaded', error);
      setKnown({ ...known, isLoading: false, error });
    };
    return request.then((page) => {
      if (latest.current !== request) return;
      if (!page) return fail(new Error('The answer holds no page'));
      const items = page.items ?? [];
      // A page that adds nothing is the last, whatever total is reported.
      setKnown({ subject, items: [...before, ...items], total: items.length > 0 ? (page.meta?.total ?? 0) : offset, isLoading: false });
      onPage?.(page);
    }, fail);
  };
  const askAgain = (before: readonly Item[]) => {
    setKnown({ ...known, isLoading: true, error: undefined });
    return ask(before);
  };
  const begin = useEffectEvent(() => {
    if (!firstPage) void ask([]);
  });
  useEffect(() => begin(), [subject]);

  const hasMore = count < total;
  return {
    // What moved to the next page meanwhile arrives a second time.
    items: uniqBy([...first, ...known.items], keyOf),
    total,
    hasMore,
    isLoading: known.isLoading,
    error: known.error,
    reload: () => askAgain([]),
    /** Also asks again for a page that failed. */
    loadMore: async () => {
      if (!known.isLoading && (hasMore || known.error)) await askAgain(known.items);
    },
  };
}
