import { useBffProviderLinks } from '@/platform/auth/hooks/useBffProviderLinks';
import { useOpenWebPage } from '@/platform/links/useOpenWebPage';

/**
 * Leads to the provider's page for unlocking an account. availableLinks needs both addresses,
 * while unlockAccount does nothing only when the first is absent.
 */
export function useUnlockAccount() {
  const openWebPage = useOpenWebPage();
  const { MFA_UNLOCK_ACCOUNT_URL: url, MFA_UNLOCK_ACCOUNT_SUCCESS_URL: redirectUrl } = useBffProviderLinks();
  return {
    availableLinks: Boolean(url && redirectUrl),
    unlockAccount: () => {
      if (url) openWebPage({ url, redirectUrl });
    },
  };
}
