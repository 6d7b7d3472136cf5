/*
 * Shows the leaderboard's scopes as a centred row of tabs above a line. It holds no selection of
 * its own: the caller passes the selected id and gets the pressed one back. A press also reports
 * the scope to analytics.
 */
import { StyleSheet, View } from 'react-native';
import { useAnalyticsFilterEvents } from '@/platform/analytics/filterEvents';
import { Separator } from '@/platform/components/elementary/Separator';
import { CategoryButton } from '@/platform/components/sections/CategoryButton';
import type { platformConfigStore } from '@/platform/config/store';
import { useTranslations } from '@/platform/translations/useTranslations';

/**
 * Derived from the configuration, so the type follows the configured scopes. The import is for
 * types alone and loads nothing at run time.
 */
export type Scope = (typeof platformConfigStore.platformConstants.leaderboard.locations)[number];

type Props = { options: readonly Scope[]; selectedValue: string; onSelectedValueChange: (id: string) => void; testID: string };

/** The scopes side by side, where there is room for them */
export function ScopeTabs({ options, selectedValue, onSelectedValueChange, testID }: Props) {
  const { f } = useTranslations();
  const { sendAE_FilterButtonUsed } = useAnalyticsFilterEvents();
  return (
    <>
      <View accessibilityRole="tablist" style={styles.row}>
        {options.map(({ id, name, label }) => (
          <CategoryButton
            key={id}
            label={f(label)}
            isSelected={id === selectedValue}
            showShadow={false}
            onPress={() => {
              // Not awaited, so the switch of scope does not wait for analytics. The event carries
              // the name, while the callback below gets the id.
              void sendAE_FilterButtonUsed({ filter_button: name });
              onSelectedValueChange(id);
            }}
            style={styles.tab}
            testID={testID}
          />
        ))}
      </View>
      <Separator />
    </>
  );
}

const styles = StyleSheet.create({
  row: { height: 64, flexDirection: 'row', justifyContent: 'center' },
  tab: { height: 64, paddingVertical: 24 },
});
