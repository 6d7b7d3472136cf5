/*
 * Draws a horizontally scrolling row of tabs and reports a press through onTabSelect; it keeps no
 * state, so the marker moves when the parent passes another activeTab. A tab's value is at once
 * its React key, the translation key of its label and what is handed back on a press, so the tabs
 * must be distinct.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '@/platform/components/elementary/Text';
import { TouchableOpacity } from '@/platform/components/elementary/TouchableOpacity';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import type { SettingsTab } from '@/platform/screens/settings/settingsTabs';
import { useTranslations } from '@/platform/translations/useTranslations';

const labelFont = platformConfigStore.platformFonts.settings.tabs.label;
const look = platformConfigStore.platformStyles.settings.tabs;
// The row as a whole is moved: a list cuts off what leaves it.
const { top, ...tileLook } = StyleSheet.flatten(look.tabContainer) ?? {};

type Props = {
  tabs: readonly SettingsTab[];
  activeTab: SettingsTab;
  onTabSelect: (tab: SettingsTab) => void;
  /**
   * Blocks the presses on all tiles together, the active one included; the row can still be
   * scrolled.
   */
  disabled: boolean;
  testID: string;
};

export function Tabs({ tabs, activeTab, onTabSelect, disabled, testID }: Props) {
  const { f } = useTranslations();
  return (
    <View style={{ top }}>
      <ScrollView
        horizontal
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.row}
        accessibilityRole="tablist"
        testID={`${testID}-tabs`}
      >
        {tabs.map((tab) => {
          // Tabs are compared by value. If activeTab is not among the tabs, no tile is marked.
          const isActive = tab === activeTab;
          return (
            <TouchableOpacity
              key={tab}
              accessibilityRole="tab"
              aria-selected={isActive}
              disabled={disabled}
              onPress={() => onTabSelect(tab)}
              style={[styles.tile, tileLook]}
              testID={testID}
            >
              <Text type={labelFont} color={isActive ? 'primaryBlack' : 'primary3'} style={look.tabLabelStyle}>
                {f(tab)}
              </Text>
              {isActive && <View style={[styles.marker, look.checkedBorder]} />}
            </TouchableOpacity>
          );
        })}
      </ScrollView>
    </View>
  );
}

/**
 * With few tabs, flexGrow stretches the content to the width of the scroll view, which gives
 * justifyContent room to centre them. The marker is positioned absolutely, so a tile keeps its
 * size when it becomes active.
 */
const styles = StyleSheet.create({
  row: { flexGrow: 1, justifyContent: 'center' },
  tile: { alignItems: 'center', paddingHorizontal: 16, backgroundColor: colors.whiteAbsolute },
  marker: { position: 'absolute', bottom: 0, width: 24, borderBottomWidth: 2 },
});
