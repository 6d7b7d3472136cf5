import { useEffect } from 'react';
import { lockToPortrait } from '@/platform/device/orientation';
import { App } from '@/platform/shell/App';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
import { getClient } from './getClient';
import { Navigation } from './navigation/Navigation';

export function Application() {
  useEffect(() => {
    if (!IS_TABLET_SCREEN) void lockToPortrait();
  }, []);
  return <App getClient={getClient} NavigatorComponent={<Navigation />} />;
}
