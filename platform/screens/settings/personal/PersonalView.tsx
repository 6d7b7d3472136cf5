/*
 * Lays out the user's stored data as rows, followed by the notification toggle and the button
 * about account deletion. What appears depends on three sources: the user record, the biometric
 * state and the public-device flag of the session. The component declares no state of its own, and
 * a press on the deletion button opens a message without deleting anything here.
 */
import { StyleSheet, View } from 'react-native';
import type { UserFragmentFragment } from '@/platform/api/operations';
import { useBiometric } from '@/platform/auth/hooks/useBiometric';
import { Link } from '@/platform/components/elementary/Link';
import { Separator } from '@/platform/components/elementary/Separator';
import { Text } from '@/platform/components/elementary/Text';
import { platformConfigStore } from '@/platform/config/store';
import { showAlert } from '@/platform/device/alert';
import { openAppSettings } from '@/platform/links/openLink';
import { DataField } from '@/platform/screens/settings/frame/DataField';
import { Toggle } from '@/platform/screens/settings/frame/Toggle';
import { useSessionContext } from '@/platform/storage/SessionContext';
import { toKeySegment } from '@/platform/translations/keys';
import { useTranslations } from '@/platform/translations/useTranslations';
import { BiometrySwitch } from './BiometrySwitch';

const { phoneLabel, separatorColor } = platformConfigStore.platformConstants.settings['personal-tab'];
const deleteFont = platformConfigStore.platformFonts.settings['delete-account'].label;
const look = platformConfigStore.platformStyles.settings['personal-tab'];

export function PersonalView({ user, testID }: { user: UserFragmentFragment; testID: string }) {
  const { f, translateIfPossible } = useTranslations();
  const { biometry } = useBiometric();
  const { isPublicDevice } = useSessionContext().sessionState;
  // Undefined hides the switch. That is the case while biometry is not known, when it is not
  // available, and on a public device whatever else holds. The link to the app settings has a
  // separate condition: disabledForApp, and again a device that is not public.
  const type = biometry?.available && !isPublicDevice ? biometry.biometryType : undefined;
  // One element may stand in several places, since React elements are only descriptions. Each
  // optional row brings its own line inside its condition, so a missing phone does not leave two
  // lines together.
  const line = <Separator style={{ backgroundColor: separatorColor }} />;

  // The formatted telephone is preferred, with the plain phone as fallback. A biometry type
  // without a translation appears as its raw value. A notification setting of null or undefined
  // shows as off, because only true counts as on.
  return (
    <View style={styles.rows}>
      <DataField name={f('forms.user.field.firstName.label')} value={user.firstName} testID={`${testID}-first-name`} />
      {line}
      <DataField name={f('forms.user.field.lastName.label')} value={user.lastName} testID={`${testID}-last-name`} />
      {line}
      {user.phone && (
        <>
          <DataField name={f(phoneLabel)} value={user.telephone?.formatted ?? user.phone} testID={`${testID}-phone`} />
          {line}
        </>
      )}
      {type && (
        <>
          <BiometrySwitch
            name={translateIfPossible(`permissions.biometry.${toKeySegment(type)}`, type) ?? type}
            testID={`${testID}-biometry`}
          />
          {line}
        </>
      )}
      {!isPublicDevice && biometry?.disabledForApp && (
        <Link label={f('permissions.appSettings.enableBiometry')} onPress={openAppSettings} testID={`${testID}-enable-biometry`} />
      )}
      <Toggle
        disabled
        value={user.notification === true}
        text={f('forms.user.field.notifications.label')}
        testID={`${testID}-notification`}
      />
      <Text
        type={deleteFont}
        color="utilityError1"
        accessibilityRole="button"
        onPress={() => showAlert(f('pages.profile.deleteAccount.message'))}
        style={look['delete-account']}
        testID={`${testID}-delete-account`}
      >
        {f('pages.profile.deleteAccount.button')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ rows: { gap: 16 } });
