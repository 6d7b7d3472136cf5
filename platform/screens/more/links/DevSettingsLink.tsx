/*
 * Puts a faint row at the bottom of the menu that opens the developer settings, provided the
 * current environment is on the list of those that allow it. The press goes through useMenuPress
 * with nothing reported to analytics.
 */
import { StyleSheet } from 'react-native';
import { MenuLink } from '@/platform/components/elementary/MenuLink';
import { DEV_SETTINGS_ENABLED_ENV_LIST } from '@/platform/constants/environment';
import { moreRoutes } from '@/platform/constants/routes';
import { getSetting } from '@/platform/device/settings';
import { useTranslations } from '@/platform/translations/useTranslations';
import { useMenuPress } from './useMenuPress';

/** The testers' way to their tools; other people's apps don't have it. */
export function DevSettingsLink() {
  const { f } = useTranslations();
  const press = useMenuPress();
  const title = 'navigation.items.devSettings';
  // An unset environment is looked up as an empty string, which keeps the argument a string.
  if (!DEV_SETTINGS_ENABLED_ENV_LIST.includes(getSetting('ENVIRONMENT') ?? '')) return null;
  return (
    <MenuLink
      label={f(title)}
      onLinkPress={() => press({ title, target: moreRoutes.DEV_SETTINGS, reported: 'nothing' })}
      style={styles.row}
      testID="dev-settings"
    />
  );
}

const styles = StyleSheet.create({ row: { position: 'absolute', bottom: 16, start: 24, opacity: 0.6 } });
