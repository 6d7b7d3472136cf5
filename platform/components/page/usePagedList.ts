import { useEffect, useEffectEvent, useState } from 'react';
import { vibrate } from '@/platform/device/haptics';
import { addPage } from '@/platform/utils/addPage';
import { useReloadAfterOutage } from '@/platform/utils/screenFocus';
import { useLatestRequest } from '@/platform/utils/useLatestRequest';

type ListResult<Item> = {
  items: readonly Item[];
  hasNextPage: boolean;
  /** Whether the device gave them for want of an answer, which is asked for again */
  isStandIn?: boolean;
};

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
  const [hasReadOn, setReadOn] = useState(false);
  const { activity, error, isRetried, ask } = useLatestRequest<Activity>('first load');

  const show = (what: Activity, load: () => Promise<ListResult<Item> | void>) =>
    ask(what, load, (result) => {
      if (!result) return;
      setReadOn(what === 'next page');
      setList((known) => {
        if (result.isStandIn && !known.isStandIn && known.items.length > 0) return known;
        return { ...result, items: addPage(what === 'next page' ? known.items : [], result.items) };
      });
      return result.isStandIn;
    });

  const load = (argument?: unknown) => show('first load', async () => onInit?.(argument));
  const loadFirst = useEffectEvent(() => void load());
  useEffect(() => loadFirst(), []);
  const reload = (argument?: unknown) => {
    // What is on show belongs to another choice.
    if (argument !== undefined) setList({ items: [], hasNextPage: false });
    return load(argument);
  };

  const renew = () => show('refresh', async () => onRefresh?.());
  const refresh = () => {
    vibrate();
    return renew();
  };
  // Whoever has read on keeps the place.
  useReloadAfterOutage(renew, activity !== undefined || isRetried || hasReadOn);
  const loadMore = async () => {
    if (onLoadMore && !activity) await show('next page', onLoadMore);
  };

  // A list that never arrived is no empty list.
  const isMissing = error !== undefined && list.items.length === 0;
  return { ...list, activity, isMissing, reload, refresh, loadMore };
}
