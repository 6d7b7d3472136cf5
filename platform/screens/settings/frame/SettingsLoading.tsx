/*
 * Draws a loading indicator on a white layer, or nothing while hide is set. The test id ends with
 * the last part of activeTab, so a key such as "a.b.password" gives "password".
 */
import { StyleSheet, View } from 'react-native';
import { Loading } from '@/platform/components/elementary/Loading';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import { rootTestID } from '@/platform/screens/settings/settingsTabs';

/**
 * Comes after the layer's own style below, so a configured value wins over a built-in one.
 */
const { loading } = platformConfigStore.platformStyles.settings;

/** Covers a tab while its data are under way. */
export const SettingsLoading = ({ hide = false, activeTab }: { hide?: boolean; activeTab: string }) =>
  hide ? null : (
    <View aria-busy style={[styles.layer, loading]}>
      <Loading testID={`${rootTestID}-loading-${activeTab.split('.').at(-1)}`} />
    </View>
  );

const styles = StyleSheet.create({
  layer: { minHeight: 120, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.whiteAbsolute, zIndex: 10 },
});
