/*
 * Asks whether to sign in by biometry from now on, and moves on into the app whichever way the
 * answer goes. The button and the skip link both end in `choose`, which asks for permission if the
 * feature is wanted, stores the choice, stores the credentials if permission was given, and then
 * navigates. Only a wish that is also granted counts as a yes. A failed write is logged by
 * `report` and does not stop the navigation.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useBiometric } from '@/platform/auth/hooks/useBiometric';
import { useNavigationAfterLogin } from '@/platform/auth/hooks/useNavigationAfterLogin';
import { Text } from '@/platform/components/elementary/Text';
import { platformConfigStore } from '@/platform/config/store';
import type { ColorName } from '@/platform/config/types/palette';
import type { AllRoutes } from '@/platform/constants/routeParams';
import { toKeySegment } from '@/platform/translations/keys';
import { useTranslations } from '@/platform/translations/useTranslations';
import { IS_SCREEN_HEIGHT_LESS_720 } from '@/platform/utils/responsive/screenConstants';
import { StatusButton } from './StatusButton';
import { StatusText } from './StatusText';

const { title: titleFont, skipBtn } = platformConfigStore.platformFonts['auth-error'];
const brandStyles = platformConfigStore.platformStyles['auth-error'];
const { appNameKey } = platformConfigStore.platformConstants.biometric;

const TEST_ID = 'auth-error-biometric-toggle';
const report = (error: unknown) => console.warn('The choice about fingerprint login is not kept', error);

/** Offers, once to each user of the device, to sign in by fingerprint from now on. */
export function BiometricOffer({
  params: { biometryType = '', email, password },
  color,
}: {
  params: AllRoutes['Auth error'];
  color: ColorName;
}) {
  const { f, translateIfPossible } = useTranslations();
  const { askPermission, updateUseBiometry, storeCredentials } = useBiometric();
  const navigateAfterLogin = useNavigationAfterLogin();
  // Once this is set, presses on either control are ignored until navigation has finished.
  const [isBusy, setBusy] = useState(false);

  // Without a translation for the type, its raw name is displayed.
  const biometry = translateIfPossible(`permissions.biometry.${toKeySegment(biometryType)}`, biometryType) ?? biometryType;

  // A rejected permission request is turned into false, so it ends like a skip instead of
  // throwing. `choose(false)` does not reach `askPermission` at all, yet it still writes false, so
  // a refusal is recorded too.
  const choose = async (isWanted: boolean) => {
    if (isBusy) return;
    setBusy(true);
    const isGranted =
      isWanted &&
      (await askPermission().then(
        () => true,
        () => false,
      ));
    // The next screen reads the choice.
    await updateUseBiometry(isGranted).catch(report);
    // The route may come without email or password. Then the choice alone is stored, and no
    // half-filled credentials are written.
    if (isGranted && email && password) await storeCredentials(email, password).catch(report);
    await navigateAfterLogin(undefined, true);
    setBusy(false);
  };

  return (
    <>
      <StatusText
        title={biometry}
        titleType={IS_SCREEN_HEIGHT_LESS_720() ? 'heading-xs' : titleFont}
        titleStyle={[brandStyles?.title, brandStyles?.biometricTitle]}
        description={f('permissions.biometry.toggle.description.mono', { biometry, appName: f(appNameKey) })}
        descriptionType={IS_SCREEN_HEIGHT_LESS_720() ? 'body-small' : 'body'}
        width={400}
        color={color}
        testID={TEST_ID}
      />
      <StatusButton
        label={f('permissions.biometry.toggle.turnOn', { biometry })}
        labelStyle={brandStyles?.biometricTitle}
        onPress={() => void choose(true)}
        testID={TEST_ID}
      />
      <Text
        type={skipBtn}
        color={color}
        onPress={() => void choose(false)}
        style={[styles.skip, brandStyles?.biometricLink]}
        testID="auth-error-secondary-button"
      >
        {f('permissions.biometry.toggle.skip', { biometry })}
      </Text>
    </>
  );
}

const styles = StyleSheet.create({ skip: { marginTop: 32, textAlign: 'center' } });
