import { useEffect, useEffectEvent } from 'react';
import { addLinkListener } from '@/platform/device/links';
import { afterInteractions } from '@/platform/utils/afterInteractions';
import { followAfterLogin, launch } from './initialLink';
import { useHandleDeepLink } from './useHandleDeepLink';

// The error's own text may quote the link, and with it a password's reset code.
export const reportLink = (error: unknown): void => console.warn('A link leads nowhere', error instanceof Error ? error.name : '');

/** Follows the links that arrive while the calling screen is mounted. */
export function useDeepLinking(onlyWithoutAuth = false): ReturnType<typeof useHandleDeepLink> {
  const handle = useHandleDeepLink(onlyWithoutAuth);
  const onLink = useEffectEvent((link: string) => {
    const before = { ...launch };
    if (onlyWithoutAuth) followAfterLogin(link);
    const follow = async () => {
      // Whoever needs a new password first still gets to what they have opened.
      if ((await handle(link)) && onlyWithoutAuth) Object.assign(launch, before);
    };
    afterInteractions(() => void follow().catch(reportLink));
  });

  useEffect(() => addLinkListener((link) => onLink(link)), []);

  return handle;
}
