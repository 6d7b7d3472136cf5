import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { UnreadNotificationsCountDocument } from '@/platform/api/operations';
import { useTargeting } from '@/platform/api/targeting';
import { platformConfigStore } from '@/platform/config/store';
import { useOwner } from '@/platform/storage/owner';
import { useSessionContext } from '@/platform/storage/SessionContext';
import { afterInteractions } from '@/platform/utils/afterInteractions';
import { useInternetReachable } from '@/platform/utils/InternetContext';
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
  const [loadingUnreadCount, setLoading] = useState(false);
  const latestLoad = useRef(0);

  const reload = async () => {
    if (!user) return;
    const load = ++latestLoad.current;
    setLoading(true);
    const result = await countUnread(client).catch((error: unknown) => ({ error }));
    // A later load knows better, and after a logout the answer is about somebody else.
    if (load !== latestLoad.current) return;
    if (typeof result === 'number') setUnreadCount(result);
    else console.warn('The unread notifications are not counted', result.error);
    setLoading(false);
  };

  useInternetReachable(reload);
  const reloadNow = useEffectEvent(() => void reload());
  const forget = useEffectEvent(() => {
    latestLoad.current++;
    setUnreadCount(0);
    setLoading(false);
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

  return { unreadCount, loadingUnreadCount, reload };
}
