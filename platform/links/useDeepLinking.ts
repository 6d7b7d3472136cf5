import { useEffect, useEffectEvent } from 'react';
import { addLinkListener } from '@/platform/device/links';
import { afterInteractions } from '@/platform/utils/afterInteractions';
import { followAfterLogin } from './initialLink';
import { isAboutAccount, useHandleDeepLink } from './useHandleDeepLink';

// The error's own text may quote the link, and with it a password's reset code.
export const reportLink = (error: unknown): void => console.warn('A link leads nowhere', error instanceof Error ? error.name : '');

/** Follows the links that arrive while the calling screen is mounted. */
export function useDeepLinking(onlyWithoutAuth = false): ReturnType<typeof useHandleDeepLink> {
  const handle = useHandleDeepLink(onlyWithoutAuth);
  const onLink = useEffectEvent((link: string) => {
    // Whoever needs a new password first still gets to what they have opened.
    if (onlyWithoutAuth && !isAboutAccount(link)) followAfterLogin(link);
    afterInteractions(() => void handle(link).catch(reportLink));
  });

  useEffect(() => addLinkListener((link) => onLink(link)), []);

  return handle;
}
