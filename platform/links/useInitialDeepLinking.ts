import { useEffect, useEffectEvent, useState } from 'react';
import { getInitialDeepLink, updateDeeplinkHandled } from './initialLink';
import { reportLink, useDeepLinking } from './useDeepLinking';

let isAsked = false;

/** Before a login only links about the account act. Says whether the link that launched the app has been looked at. */
export function useInitialDeepLinking(): boolean {
  const handle = useDeepLinking(true);
  const [isDone, setDone] = useState(isAsked);

  const followLaunchLink = useEffectEvent(async () => updateDeeplinkHandled(await handle(await getInitialDeepLink())));
  useEffect(() => {
    if (isAsked) return;
    isAsked = true;
    void followLaunchLink()
      .catch(reportLink)
      .then(() => setDone(true));
  }, []);

  return isDone;
}
