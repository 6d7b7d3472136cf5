import type { ApolloClient } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { type ReactElement, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { KeyboardProvider } from '@/platform/device/keyboard';
import { discardPersistedCache } from '@/platform/api/client/PersistedCache';
import { isFirstLaunch, markFirstLaunch } from '@/platform/auth/firstLaunch';
import { followOtherTabs } from '@/platform/auth/startAfresh';
import { isRightToLeft } from '@/platform/device/layoutDirection';
import { expectNextLaunch } from '@/platform/links/initialLink';
import { NotificationsProvider } from '@/platform/notifications/NotificationsProvider';
import { OfflineContextProvider } from '@/platform/offline/OfflineContextProvider';
import { clearAllSecureData } from '@/platform/storage/secureStorage';
import { SessionContextProvider } from '@/platform/storage/SessionContext';
import { sessionStorage } from '@/platform/storage/sessionStorage';
import { SPStorage } from '@/platform/storage/SPStorage';
import { TrackerProvider } from '@/platform/tracker/TrackerContext';
import { InternetContextProvider } from '@/platform/utils/InternetContext';
import { OrientationContextProvider } from '@/platform/utils/responsive/OrientationContext';
import { BrandInfoWrapper } from './BrandInfoWrapper';
import { Navigation } from './Navigation';

export type ContentProps = { getClient: () => Promise<ApolloClient>; NavigatorComponent: ReactElement };

/** Keychains outlive an uninstalled app: what an earlier installation left must not sign anybody in. */
async function forgetEarlierInstallation(): Promise<void> {
  try {
    if (!(await isFirstLaunch())) return;
    discardPersistedCache(new SPStorage());
    await clearAllSecureData();
    // Once is enough: the language chosen now must last.
    await markFirstLaunch();
  } catch (error) {
    console.error('The data of an earlier installation are not removed', error);
  }
}

/** Without it, browsers take the start of everything for its left. */
const direction: object = { dir: isRightToLeft() ? 'rtl' : 'ltr' };

/** What all screens stand on, each provider on those outside it */
export function Content({ getClient, NavigatorComponent }: ContentProps) {
  const [client, setClient] = useState<ApolloClient>();
  useEffect(() => void forgetEarlierInstallation().then(getClient).then(setClient), [getClient]);

  useEffect(followOtherTabs, []);
  useEffect(() => expectNextLaunch, []);

  if (!client) return <View />;
  return (
    <GestureHandlerRootView style={styles.app} {...direction}>
      <InternetContextProvider>
        <SessionContextProvider>
          <ApolloProvider client={client}>
            <BrandInfoWrapper>
              <OfflineContextProvider client={client}>
                <OrientationContextProvider>
                  <TrackerProvider getTokens={() => sessionStorage.getItem('tokens')}>
                    <NotificationsProvider>
                      <KeyboardProvider>
                        <Navigation NavigatorComponent={NavigatorComponent} />
                      </KeyboardProvider>
                    </NotificationsProvider>
                  </TrackerProvider>
                </OrientationContextProvider>
              </OfflineContextProvider>
            </BrandInfoWrapper>
          </ApolloProvider>
        </SessionContextProvider>
      </InternetContextProvider>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({ app: { flex: 1 } });
