import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent, useState } from 'react';
import { UnreadNotificationsCountDocument } from '@/platform/api/operations';
import { useTargeting } from '@/platform/api/targeting';
import { platformConfigStore } from '@/platform/config/store';
import { useOwner } from '@/platform/storage/owner';
import { useSessionContext } from '@/platform/storage/SessionContext';
import { afterInteractions } from '@/platform/utils/afterInteractions';
import { useInternetReachable } from '@/platform/utils/InternetContext';
import { useLatestRequest } from '@/platform/utils/useLatestRequest';
import { notificationEvents } from './events';
import type { UnreadNotifications } from './NotificationsContext';
import { readWorkplace } from './workplace';

const isOn = platformConfigStore.featureToggle.notification;
const excludeType = platformConfigStore.platformConstants['notification-center']['exclude-notification-types'];

const audience = ['targeting-countries', 'targeting-brands', 'targeting-locations', 'targeting-regions'] as const;

async function countUnread(client: ApolloClient): Promise<number> {
  const { data } = await client.query({
    query: UnreadNotificationsCountDocument,
    variables: { userData: await readWorkplace(client), excludeType },
    fetchPolicy: 'no-cache',
  });
  return Math.max(0, data?.unreadNotificationsCount ?? 0);
}

/** Keeps the number of unread notifications of whoever is signed in. */
export function useNotifications(): UnreadNotifications {
  const client = useApolloClient();
  const { tokens } = useSessionContext().sessionState;
  const owner = useOwner();
  const targeting = useTargeting();
  const user = isOn && tokens?.access_token && audience.every((name) => targeting[name]) ? owner : undefined;

  const [unreadCount, setUnreadCount] = useState(0);
  const { activity, error, ask, stop } = useLatestRequest();

  const reload = async () => {
    if (user) await ask('loading', () => countUnread(client), setUnreadCount);
  };

  // What failed is asked for again anyway.
  useInternetReachable(() => error || reload());
  const reloadNow = useEffectEvent(() => void reload());
  const forget = useEffectEvent(() => {
    stop();
    setUnreadCount(0);
  });

  useEffect(() => notificationEvents.addListener('show', () => reloadNow()), []);
  useEffect(() => notificationEvents.addListener('Clear', () => forget()), []);
  useEffect(() => {
    if (!user) return;
    const cancel = afterInteractions(() => reloadNow());
    return () => {
      cancel();
      forget();
    };
  }, [user]);

  return { unreadCount, loadingUnreadCount: activity !== undefined, reload };
}
