import { useEffect, useEffectEvent, useState } from 'react';
import { getInitialDeepLink, launch, updateDeeplinkHandled } from './initialLink';
import { reportLink, useDeepLinking } from './useDeepLinking';

/** Before a login only links about the account act. Says whether the link that launched the app has been looked at. */
export function useInitialDeepLinking(): boolean {
  const handle = useDeepLinking(true);
  const [isDone, setDone] = useState(launch.isLookedAt);

  const followLaunchLink = useEffectEvent(async () => updateDeeplinkHandled(await handle(await getInitialDeepLink())));
  useEffect(() => {
    if (launch.isLookedAt) return;
    launch.isLookedAt = true;
    void followLaunchLink()
      .catch(reportLink)
      .then(() => setDone(true));
  }, []);

  return isDone;
}
