import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useRef, useState } from 'react';
import { NotificationStatus, NotificationType } from '@/platform/api/generated/schema';
import { type NotificationItemFragment, NotificationsDocument, ReadNotificationsDocument } from '@/platform/api/operations';
import { platformConfigStore } from '@/platform/config/store';
import { OFFSET } from '@/platform/constants/limits';
import { useNotificationsContext } from '@/platform/notifications/NotificationsContext';
import { getEventsUserData, type Workplace } from '@/platform/notifications/workplace';
import { readCurrentUser } from '@/platform/profile/currentUser';

type Page = { items: NotificationItemFragment[]; hasNextPage: boolean };

const excludeType = platformConfigStore.platformConstants['notification-center']['exclude-notification-types'];

/** A build of one brand shows nothing of the others. */
function isForThisBuild({ type, notificationSubject: subject }: NotificationItemFragment): boolean {
  const { applicationType, monobrand } = platformConfigStore;
  if (!subject) return false;
  if (applicationType.isMultibrand || applicationType.isZaqBrand) return true;
  return type !== NotificationType.GiftAchieved && (!subject.brand || subject.brand.uuid === monobrand?.uuid);
}

async function findWorkplace(client: ApolloClient): Promise<Workplace> {
  const { data } = await readCurrentUser(client);
  return getEventsUserData(data?.currentUser);
}

/** The user's notifications, which are read as soon as they are here */
export function useNotificationCenterData() {
  const client = useApolloClient();
  const { reload: reloadCount } = useNotificationsContext();
  const workplace = useRef<Promise<Workplace>>(undefined);
  const next = useRef(0);
  const shown = useRef(0);
  const [clearAllDisabled, setClearAllDisabled] = useState(true);

  async function load(offset: number, limit: number): Promise<Page> {
    workplace.current ??= findWorkplace(client);
    const { data } = await client.query({
      query: NotificationsDocument,
      variables: { userData: await workplace.current, excludeType, page: { offset, limit } },
      fetchPolicy: 'no-cache',
      errorPolicy: 'all',
    });
    if (!data?.nextPage) throw new Error('The backend gives no notifications');
    const { items, meta } = data.nextPage;
    const given = items ?? [];
    const total = meta?.total ?? 0;
    const kept = given.filter((item) => item !== null && isForThisBuild(item));
    next.current = offset + limit;
    const page = { items: kept, hasNextPage: offset + given.length < total };

    // Others take the place of those that this build leaves out.
    const dropped = given.length - kept.length;
    if (dropped === 0 || next.current + dropped > total) return page;
    console.debug(`Load ${dropped} notifications after filtering.`);
    const rest = await load(next.current, dropped);
    return { items: [...kept, ...rest.items], hasNextPage: rest.hasNextPage };
  }

  async function loadAndRead(offset: number): Promise<Page> {
    const page = await load(offset, OFFSET);
    shown.current = (offset === 0 ? 0 : shown.current) + page.items.length;
    setClearAllDisabled(offset === 0 && page.items.length === 0);
    const ids = page.items.filter(({ status }) => status === NotificationStatus.Unread).map(({ id }) => id);
    if (ids.length > 0) {
      client
        .mutate({ mutation: ReadNotificationsDocument, variables: { ids }, fetchPolicy: 'no-cache', errorPolicy: 'all' })
        .then(reloadCount)
        .catch((error: unknown) => console.warn('The notifications stay unread', error));
    }
    return page;
  }

  return {
    loadFirstPage: () => loadAndRead(0),
    loadNextPage: () => loadAndRead(next.current),
    /** What follows a deleted notification moves up by one. Says whether none is left on the page. */
    onRemoved: (): boolean => {
      next.current = Math.max(0, next.current - 1);
      shown.current -= 1;
      return shown.current === 0;
    },
    clearAllDisabled,
  };
}
