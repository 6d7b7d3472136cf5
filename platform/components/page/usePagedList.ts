import { uniqBy } from 'es-toolkit/array';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { vibrate } from '@/platform/device/haptics';
import { useInternetReachable } from '@/platform/utils/InternetContext';

type ListResult<Item> = { items: readonly Item[]; hasNextPage: boolean };

export type ListLoaders<Item> = {
  /** Loads the first page; called with the argument of `reload`, or with none at the start. */
  onInit?: (argument?: unknown) => Promise<ListResult<Item>>;
  onRefresh?: () => Promise<ListResult<Item>>;
  /** Loads the next page; the loader itself remembers which one that is. */
  onLoadMore?: () => Promise<ListResult<Item> | void>;
};

type Activity = 'first load' | 'refresh' | 'next page';

/** The items of a list page, in step with what was asked of them last */
export function usePagedList<Item extends { id: string }>({ onInit, onRefresh, onLoadMore }: ListLoaders<Item>) {
  const [list, setList] = useState<ListResult<Item>>({ items: [], hasNextPage: false });
  const [activity, setActivity] = useState<Activity | undefined>('first load');
  const [hasFailed, setFailed] = useState(false);
  const latest = useRef<Promise<unknown>>(undefined);

  /** An answer counts only while nothing newer has been asked for. */
  const show = (answer: Promise<ListResult<Item> | void>, merge: (known: readonly Item[], items: readonly Item[]) => readonly Item[]) => {
    latest.current = answer;
    const settle = (failed: boolean, result?: ListResult<Item> | void) => {
      if (latest.current !== answer) return;
      latest.current = undefined;
      if (result) setList(({ items }) => ({ ...result, items: merge(items, result.items) }));
      setActivity(undefined);
      setFailed(failed);
    };
    return answer.then(
      (result) => settle(false, result),
      (error: unknown) => {
        console.warn('A list failed to load', error);
        settle(true);
      },
    );
  };

  const load = (argument?: unknown) => show(onInit?.(argument) ?? Promise.resolve(), replace);
  const loadFirst = useEffectEvent(() => void load());
  useEffect(() => loadFirst(), []);

  const reload = (argument?: unknown) => {
    setActivity('first load');
    return load(argument);
  };
  const refresh = async () => {
    vibrate();
    setActivity('refresh');
    await show(onRefresh?.() ?? Promise.resolve(), replace);
  };
  const loadMore = async () => {
    if (!onLoadMore || latest.current) return;
    setActivity('next page');
    await show(onLoadMore(), append);
  };

  // A list that never arrived is no empty list.
  const isMissing = hasFailed && list.items.length === 0;
  useInternetReachable(() => {
    if (isMissing) void reload();
  });
  return { ...list, activity, setActivity, isMissing, reload, refresh, loadMore };
}

const replace = <Item>(_: readonly Item[], items: readonly Item[]) => items;

/** What moved to the next page meanwhile arrives a second time. */
const append = <Item extends { id: string }>(known: readonly Item[], items: readonly Item[]) =>
  uniqBy([...known, ...items], ({ id }) => id);
