/*
 * Draws a row of tab buttons between two separators. The active tab is decided by the caller: a
 * press only reports the tab's name, and the selection moves when activeTabName changes.
 */
import { StyleSheet, View } from 'react-native';
import { Separator } from '@/platform/components/elementary/Separator';
import { useTranslations } from '@/platform/translations/useTranslations';
import { CategoryButton } from './CategoryButton';

type Props = {
  /** Tabs, with message keys for labels */
  tabs: readonly { name: string; label: string }[];
  /**
   * Compared with each tab's name; if none matches, no tab is shown as selected. Names also serve
   * as React keys, so they must be unique.
   */
  activeTabName: string;
  onPress: (name: string) => void;
  testID?: string;
};

export function Tabs({ tabs, activeTabName, onPress, testID }: Props) {
  const { f } = useTranslations();
  return (
    <View>
      <Separator />
      <View accessibilityRole="tablist" style={styles.row}>
        {tabs.map(({ name, label }) => (
          <CategoryButton
            key={name}
            label={f<string>(label)}
            isSelected={name === activeTabName}
            checkedBorderWidth={24}
            showShadow={false}
            onPress={() => onPress(name)}
            testID={testID}
          />
        ))}
      </View>
      <Separator />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-evenly', minHeight: 48, paddingHorizontal: 24 },
});
