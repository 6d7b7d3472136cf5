/*
 * Pages through the user's notifications by offset, filters them for the build and marks the
 * unread ones as read. A load first waits for running deletions, then fetches, and fetches again
 * if another deletion began meanwhile; only the latest load moves the shared offset. The refs hold
 * state that asynchronous steps must read at its current value, while clearAllDisabled is state
 * because it has to render. Deletions must be passed to followRemoval when they start, or the next
 * offset skips an item.
 */
import { useApolloClient } from '@apollo/client/react';
import { useRef, useState } from 'react';
import { NotificationStatus, NotificationType } from '@/platform/api/generated/schema';
import { type NotificationItemFragment, NotificationsDocument, ReadNotificationsDocument } from '@/platform/api/operations';
import { platformConfigStore } from '@/platform/config/store';
import { OFFSET } from '@/platform/constants/limits';
import { useNotificationsContext } from '@/platform/notifications/NotificationsContext';
import { readWorkplace } from '@/platform/notifications/workplace';

type Page = { items: NotificationItemFragment[]; hasNextPage: boolean };
/** The offset that follows the page */
type Loaded = Page & { end: number };

const excludeType = platformConfigStore.platformConstants['notification-center']['exclude-notification-types'];

/** A build of one brand shows nothing of the others. */
function isForThisBuild({ type, notificationSubject: subject }: NotificationItemFragment): boolean {
  // With several brands, a subject is enough to be kept. With one brand, gifts are left out, and
  // so are subjects of another brand, while a subject without a brand stays.
  const { applicationType, monobrand } = platformConfigStore;
  if (!subject) return false;
  if (applicationType.isMultibrand || applicationType.isZaqBrand) return true;
  return type !== NotificationType.GiftAchieved && (!subject.brand || subject.brand.uuid === monobrand?.uuid);
}

/** The user's notifications, which are read as soon as they are here */
export function useNotificationCenterData() {
  const client = useApolloClient();
  const { reload: reloadCount } = useNotificationsContext();
  // Offset of the next request, in the backend's count and not in that of the items shown, since
  // filtered items take up places too.
  const next = useRef(0);
  const shown = useRef(0);
  // Number of the newest load; an older one sees that it has been overtaken when its own number
  // differs.
  const latestLoad = useRef(0);
  const removals = useRef({ begun: 0, settled: Promise.resolve() });
  const [clearAllDisabled, setClearAllDisabled] = useState(true);

  // Fetches one page and calls itself to fill the gaps left by filtering. With offset 0, limit 20,
  // a total of 50 and 3 items left out, it asks for 3 more from 20, and the page ends at 23.
  async function load(offset: number, limit: number): Promise<Loaded> {
    const { data } = await client.query({
      query: NotificationsDocument,
      variables: { userData: await readWorkplace(client), excludeType, page: { offset, limit } },
      fetchPolicy: 'no-cache',
    });
    if (!data?.nextPage) throw new Error('The backend gives no notifications');
    const { items, meta } = data.nextPage;
    const given = items ?? [];
    const total = meta?.total ?? 0;
    const kept = given.filter((item) => item !== null && isForThisBuild(item));
    const page = { items: kept, hasNextPage: offset + given.length < total, end: offset + limit };

    // Others take the place of those that this build leaves out.
    const dropped = given.length - kept.length;
    // A refill that would reach past the total is not tried. With limit 20, a total of 22 and 3
    // left out, 23 is over 22: 17 items go back with end 20, and the last two come with the next
    // page.
    if (dropped === 0 || page.end + dropped > total) return page;
    console.debug(`Load ${dropped} notifications after filtering.`);
    const rest = await load(page.end, dropped);
    // The end and hasNextPage come from the last refill, as they must describe the furthest place
    // read.
    return { ...rest, items: [...kept, ...rest.items] };
  }

  /** Nobody can tell which place a page had that came while others were deleted: it is asked for again. */
  async function loadSettled(isFirst: boolean): Promise<Loaded> {
    // Both are read before the first await, so a deletion that begins during the wait or the
    // request makes the count differ below.
    const { begun, settled } = removals.current;
    await settled;
    const page = await load(isFirst ? 0 : next.current, OFFSET);
    return begun === removals.current.begun ? page : loadSettled(isFirst);
  }

  async function loadAndRead(isFirst: boolean): Promise<Page> {
    // An overtaken load still returns its page to its caller, but leaves the offset, the count and
    // the read state alone.
    const own = ++latestLoad.current;
    const page = await loadSettled(isFirst);
    // The list shows only what it asked for last.
    if (own !== latestLoad.current) return page;
    next.current = page.end;
    shown.current = (isFirst ? 0 : shown.current) + page.items.length;
    setClearAllDisabled(isFirst && page.items.length === 0);
    const ids = page.items.filter(({ status }) => status === NotificationStatus.Unread).map(({ id }) => id);
    if (ids.length > 0) {
      // Not awaited, so the page shows without waiting for it. With errorPolicy 'all', GraphQL
      // errors do not reject, and the count is reloaded even then.
      client
        .mutate({ mutation: ReadNotificationsDocument, variables: { ids }, fetchPolicy: 'no-cache', errorPolicy: 'all' })
        .then(reloadCount)
        .catch((error: unknown) => console.warn('The notifications stay unread', error));
    }
    return page;
  }

  /** What follows a deleted notification moves up by one. Says whether none is left on the page. */
  async function followRemoval(removal: Promise<boolean>): Promise<boolean> {
    const settled = removal.then((isGone) => {
      if (!isGone) return false;
      // With 20 as the next offset and 3 items shown, a deletion leaves 19 and 2. A failed one
      // changes neither.
      next.current = Math.max(0, next.current - 1);
      shown.current -= 1;
      return shown.current === 0;
    });
    // Set before anything is awaited, so a load under way notices at once. The new promise also
    // waits for the earlier removals, so one await covers them all.
    removals.current = {
      begun: removals.current.begun + 1,
      settled: Promise.all([removals.current.settled, settled]).then(() => undefined),
    };
    return settled;
  }

  return {
    loadFirstPage: () => loadAndRead(true),
    loadNextPage: () => loadAndRead(false),
    followRemoval,
    clearAllDisabled,
  };
}
