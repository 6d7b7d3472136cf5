/*
 * Lets the user switch offline mode, see how full the device is and delete the downloaded copies.
 * It waits for both the offline setting and the first storage reading before it shows more than a
 * placeholder. Later readings change the numbers in place, because the loading flag doesn't return
 * to true.
 */
import { StyleSheet, View } from 'react-native';
import { useAE_OfflineMode } from '@/platform/analytics/userEvents';
import { ProgressBar } from '@/platform/components/cards/ProgressBar';
import { Text } from '@/platform/components/elementary/Text';
import { platformConfigStore } from '@/platform/config/store';
import { turnOff, turnOn, useIsOfflineActive } from '@/platform/offline/offlineActive';
import { SettingsLoading } from '@/platform/screens/settings/frame/SettingsLoading';
import { Toggle } from '@/platform/screens/settings/frame/Toggle';
import { DOWNLOADS_KEY } from '@/platform/screens/settings/settingsTabs';
import { useTranslations } from '@/platform/translations/useTranslations';
import { DeleteOfflineFiles } from './DeleteOfflineFiles';
import { useDeviceInfo } from './useDeviceInfo';

const look = platformConfigStore.platformStyles.settings['downloads-tab'];

export function DownloadsTab({ testID }: { testID: string }) {
  const { f, fileSize } = useTranslations();
  const isActive = useIsOfflineActive();
  const { deviceInfo, loading } = useDeviceInfo();
  const { sendAE_OfflineMode } = useAE_OfflineMode();
  // An undefined isActive means not known yet, which differs from false, the mode being off. The
  // return stands after all the hooks, since React needs them called in the same order at each
  // rendering.
  if (isActive === undefined || loading) return <SettingsLoading activeTab={DOWNLOADS_KEY} />;

  const change = (isOn: boolean) => {
    void sendAE_OfflineMode({ offline_mode: isOn ? 1 : 0 });
    // The toggle isn't set here: its value comes from useIsOfflineActive. A failed change is only
    // logged.
    (isOn ? turnOn() : turnOff()).catch((error: unknown) => console.error('The choice about offline mode is not kept', error));
  };
  // Older Safaris don't tell it.
  const isSpaceKnown = deviceInfo.free + deviceInfo.used > 0;
  // The same text serves as the visible line and as the bar's label. With 25 percent free it ends
  // in "(25%)", while the bar is given the used share, 75.
  const freeSpace = f('pages.settings.tabs.downloads.freeSpace', { amount: `${fileSize(deviceInfo.freeSpace)} (${deviceInfo.free}%)` });
  // If no reading has succeeded, both shares are still 0 and the storage block is left out; 25 and
  // 75 add up to 100 and show it.
  return (
    <View style={styles.rows}>
      <Text type="body-bold" color="primaryBlack" testID={`${testID}-title`}>
        {f('pages.settings.tabs.downloads.title')}
      </Text>
      <Toggle value={isActive} onChange={change} text={f('pages.settings.tabs.downloads.switch')} testID={testID} />
      {isSpaceKnown && (
        <View>
          <Text type="body-small" color="primaryBlack" style={look?.text} testID={`${testID}-free-space`}>
            {freeSpace}
          </Text>
          <View style={[styles.bar, look?.progressContainer]}>
            <ProgressBar progress={deviceInfo.used} label={freeSpace} progressStyle={look?.progress} testID={`${testID}-progress`} />
          </View>
        </View>
      )}
      <DeleteOfflineFiles testID={`${testID}-delete`} />
    </View>
  );
}

const styles = StyleSheet.create({ rows: { gap: 24 }, bar: { height: 8, flexDirection: 'row' } });
