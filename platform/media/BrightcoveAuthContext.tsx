import { createContext, type ReactNode, use, useEffect, useState } from 'react';
import { BRIGHTCOVE_VANTO_DEFAULT_ACCOUNT_ID } from '@/platform/constants/environment';
import { addFrontListener } from '@/platform/device/appFront';
import { type BrightcoveAuth, getBrightcoveAuth } from './brightcoveAuth';
import { getVideoSecrets } from './videoSecrets';

const REFRESH_INTERVAL = 120_000;

const BrightcoveAuthContext = createContext<{ auth?: BrightcoveAuth }>({});

type Props = { children: ReactNode; brightcoveAccountId?: string };

/** Keeps a fresh token of the video service for everything below it. */
export function BrightcoveAuthContextProvider({ children, brightcoveAccountId = BRIGHTCOVE_VANTO_DEFAULT_ACCOUNT_ID }: Props) {
  const { clientId, secretKey } = getVideoSecrets(brightcoveAccountId);
  const [auth, setAuth] = useState<BrightcoveAuth>();

  useEffect(() => {
    if (!clientId || !secretKey) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isOver = false;
    const refresh = async () => {
      console.debug('[Brightcove] Refresh Auth token');
      const { access_token, token_type } = await getBrightcoveAuth(clientId, secretKey);
      if (isOver) return;
      setAuth({ access_token, token_type });
      clearTimeout(timer);
      timer = setTimeout(start, REFRESH_INTERVAL);
    };
    const start = () => {
      refresh().catch((error: unknown) => console.warn('[Brightcove] No token', error));
    };
    start();
    // The token grows old while the timer rests, and a try without the network is the last one.
    const stopWatching = addFrontListener((isInFront) => isInFront && start());
    return () => {
      isOver = true;
      stopWatching();
      clearTimeout(timer);
    };
  }, [clientId, secretKey]);

  return <BrightcoveAuthContext value={{ auth }}>{children}</BrightcoveAuthContext>;
}

export const useBrightcoveAuthContext = () => use(BrightcoveAuthContext);
