import { type ReactNode, useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Text } from '@/platform/components/elementary/Text';
import { colors } from '@/platform/config/assets';
import { addFrontListener } from '@/platform/device/appFront';
import { appInfo } from '@/platform/device/appInfo';
import { addConnectivityListener } from '@/platform/device/connectivity';
import { openLink } from '@/platform/links/openLink';
import { useInitTranslations } from '@/platform/translations/useLocaleStore';
import { findRequiredUpdate } from './requiredUpdate';

/** Milliseconds in which people see where they are before the store opens */
const STORE_DELAY = 3000;
const ONLINE_DELAY = 1000;

const { version, buildNumber, applicationName } = appInfo;
const versionLabel = `${version}.${buildNumber}-${applicationName}`;

/** Opens the app if it is new enough, else the store. */
export function ForceUpdateWrapper({ children }: { children: ReactNode }) {
  const isUpToDate = useIsUpToDate();
  // The texts arrive meanwhile.
  useInitTranslations();
  if (isUpToDate) return children;
  return (
    <View style={styles.screen}>
      <ActivityIndicator size="large" color={colors.primaryBlack} testID="force-update-loading" />
      <Text type="body-small" color="primary3" style={styles.version}>
        {versionLabel}
      </Text>
    </View>
  );
}

function useIsUpToDate(): boolean {
  const [isUpToDate, setUpToDate] = useState(false);

  useEffect(() => {
    let running: Promise<void> | undefined;
    let storeTimer: ReturnType<typeof setTimeout> | undefined;
    let onlineTimer: ReturnType<typeof setTimeout> | undefined;

    const check = async () => {
      const update = await findRequiredUpdate().catch((error: unknown) => void console.warn('[ForceUpdate] no check', error));
      clearTimeout(storeTimer);
      if (update) storeTimer = setTimeout(() => void openLink(update.url), STORE_DELAY);
      console.debug(update ? `[ForceUpdate] open url ${update.url}` : '[ForceUpdate] up to date');
      setUpToDate(!update);
    };
    // One at a time: a second check would find the first one's request made and take that for its answer.
    const request = () => void (running ??= check().finally(() => (running = undefined)));

    request();
    const stopWatching = addFrontListener((isInFront) => isInFront && request());
    const stopListening = addConnectivityListener(({ isConnected, isInternetReachable }) => {
      clearTimeout(onlineTimer);
      if (isConnected && isInternetReachable) onlineTimer = setTimeout(request, ONLINE_DELAY);
    });
    return () => {
      stopWatching();
      stopListening();
      clearTimeout(onlineTimer);
      clearTimeout(storeTimer);
    };
  }, []);

  return isUpToDate;
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.primaryWhite },
  version: { position: 'absolute', bottom: 100, textAlign: 'center' },
});
