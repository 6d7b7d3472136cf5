import { useEffect } from 'react';
import { getStoredTokens } from '@/platform/auth/tokenStore';
import { askForLightKeys } from '@/platform/device/fullScreen';
import { lockToPortrait } from '@/platform/device/orientation';
import { App } from '@/platform/shell/App';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
import { getClient } from './getClient';
import { Navigation } from './navigation/Navigation';
import { fetchLaterScreens } from './screens';

// Whoever is signed in needs the home screen at once. Others get the login form first, and no script beside it.
getStoredTokens().then(
  (tokens) => tokens && fetchLaterScreens(),
  () => undefined,
);

export function Application() {
  useEffect(() => {
    askForLightKeys();
    if (!IS_TABLET_SCREEN) void lockToPortrait();
  }, []);
  return <App getClient={getClient} NavigatorComponent={<Navigation />} />;
}
