import { useEffect } from 'react';
import { ActivityIndicator, Platform, StyleSheet, View } from 'react-native';
import { appInfo } from '@/platform/device/appInfo';
import { hideSplashScreen } from '@/platform/device/splashScreen';
import { openLink } from '@/platform/links/openLink';
import { forceUpdateUrls } from './forceUpdateUrls';

const STORE_DELAY = 3000;

/** In place of the whole app, for a build that is given up: all it does is to open the store. */
export function ForceUpdateApp() {
  useEffect(() => {
    const { bundleId } = appInfo;
    console.debug('Bundle id', bundleId);
    void hideSplashScreen();
    const links = forceUpdateUrls[bundleId];
    if (!links) return;
    const timer = setTimeout(() => void openLink(Platform.OS === 'android' ? links.android : links.ios), STORE_DELAY);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View style={styles.screen}>
      <ActivityIndicator size="large" />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
