import { useEffect, useEffectEvent, useState } from 'react';
import { addPage } from './addPage';
import { useLatestRequest } from './useLatestRequest';

type Page = { items?: readonly { id: string }[] | null; meta?: { total?: number | null } | null };
type ItemOf<Answer extends Page> = NonNullable<Answer['items']>[number];

type Options<Answer extends Page> = {
  /** Request for the page that begins at an offset; an empty answer counts as a failure */
  load: (offset: number) => Promise<Answer | null | undefined>;
  /** Owner or filter of the items: another one begins a new list */
  subject?: string;
  /** Page that came another way: then nothing is loaded before somebody asks for more */
  firstPage?: Page & { items?: readonly ItemOf<Answer>[] | null };
  keyOf?: (item: ItemOf<Answer>) => string;
};

type Known<Answer extends Page> = { subject: string; items: readonly ItemOf<Answer>[]; total?: number; latestPage?: Answer };

/** A list that is loaded a page at a time, for lists without rules of their own */
export function usePages<Answer extends Page>({ load, subject = '', firstPage, keyOf }: Options<Answer>) {
  const none: Known<Answer> = { subject, items: [] };
  const [latestKnown, setKnown] = useState(none);
  const known = latestKnown.subject === subject ? latestKnown : none;
  const { activity, error, ask, retry } = useLatestRequest(firstPage ? undefined : 'loading');

  const first = firstPage?.items ?? [];
  const count = first.length + known.items.length;
  const total = known.total ?? firstPage?.meta?.total ?? 0;

  const loadAfter = (before: Known<Answer>['items']) => {
    const offset = first.length + before.length;
    const loadPage = async () => {
      const page = await load(offset);
      if (!page) throw new Error('The answer holds no page');
      return page;
    };
    return ask('loading', loadPage, (page) => {
      const items = page.items ?? [];
      // A page that adds nothing is the last, whatever total is reported.
      setKnown({ subject, items: [...before, ...items], total: items.length > 0 ? (page.meta?.total ?? total) : offset, latestPage: page });
      return page.meta === undefined;
    });
  };
  const begin = useEffectEvent(() => {
    if (!firstPage) void loadAfter([]);
  });
  useEffect(() => begin(), [subject]);

  const hasMore = count < total;
  return {
    items: addPage(first, known.items, keyOf),
    latestPage: known.latestPage,
    total,
    hasMore,
    // The request for another subject begins only after it is drawn.
    isLoading: activity !== undefined || (known !== latestKnown && !firstPage && !error),
    error,
    reload: () => loadAfter([]),
    /** Where something failed, first asks for that again. */
    loadMore: async () => {
      if (activity) return;
      if (error) await retry();
      else if (hasMore) await loadAfter(known.items);
    },
  };
}
