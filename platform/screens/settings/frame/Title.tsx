/*
 * Shows the translated name of a tab as a header and, if showEdit is set, an underlined edit
 * button with an icon at the other end of the row. It keeps no state: whether the button is there,
 * whether it reacts and what a press does all come from the parent.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/platform/components/elementary/Icon';
import { Text } from '@/platform/components/elementary/Text';
import { TouchableOpacity } from '@/platform/components/elementary/TouchableOpacity';
import { platformConfigStore } from '@/platform/config/store';
import type { SettingsTab } from '@/platform/screens/settings/settingsTabs';
import { useTranslations } from '@/platform/translations/useTranslations';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';

const editFont = platformConfigStore.platformFonts.settings['button-edit'].label;
const { titleStyle } = platformConfigStore.platformStyles.settings;

/**
 * name is a translation key too, which is why it goes through f before it is shown.
 */
type Props = { name: SettingsTab; showEdit: boolean; onEditPress: () => void; disabled: boolean; testID: string };

export function Title({ name, showEdit, onEditPress, disabled, testID }: Props) {
  const { f } = useTranslations();
  return (
    <View style={styles.row}>
      <Text
        type="body-large"
        color="primaryBlack"
        accessibilityRole="header"
        style={[titleStyle, showEdit && !IS_TABLET_SCREEN && styles.besideEdit]}
        testID={`${testID}-title`}
      >
        {f(name)}
      </Text>
      {showEdit && (
        <TouchableOpacity onPress={onEditPress} disabled={disabled} hitSlop={10} style={styles.edit} testID={`${testID}-edit`}>
          <Text type={editFont} color="primaryBlack" style={styles.label}>
            {f('pages.settings.tabs.edit.title')}
          </Text>
          <Icon.ColorSVG name="Edit" testID={`${testID}-edit-icon`} />
        </TouchableOpacity>
      )}
    </View>
  );
}

/**
 * besideEdit follows titleStyle in the style list, so its limit wins over a configured maxWidth.
 * It applies outside tablets and while the edit button shows: in a row 300 wide the title gets at
 * most 180.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  besideEdit: { maxWidth: '60%' },
  edit: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  label: { textDecorationLine: 'underline' },
});
