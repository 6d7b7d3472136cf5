/*
 * Joins the sensor's state, which all users of the hook share through a reactive variable, with
 * the stored choice, which each instance copies into its own state. Mounting looks at the sensor
 * first and reads the choice afterwards. Credentials for a login come out only once a prompt has
 * been passed.
 */
import { useReactiveVar } from '@apollo/client/react';
import { useEffect, useState } from 'react';
import { askForFingerprint, biometryStore, refreshBiometry } from '@/platform/auth/biometry';
import { chooseBiometry, clearCredentials, readCredentials, storeCredentials } from '@/platform/auth/credentials';
import { platformConfigStore } from '@/platform/config/store';
import { toKeySegment } from '@/platform/translations/keys';
import { useTranslations } from '@/platform/translations/useTranslations';

const report = (error: unknown) => console.warn('The fingerprint settings cannot be used', error);

/** Login by fingerprint: what the phone can do, what the user has chosen, and the credentials behind it */
export function useBiometric() {
  const biometry = useReactiveVar(biometryStore);
  const [shouldUseBiometry, setShouldUseBiometry] = useState<boolean>();
  const { f, translateIfPossible } = useTranslations();

  useEffect(() => {
    let isMounted = true;
    // The refresh also sets authenticated back to false, so after a mount the next getCredentials
    // prompts again.
    refreshBiometry()
      .then(readCredentials)
      .then((credentials) => isMounted && setShouldUseBiometry(credentials?.isBiometryUsed))
      .catch(report);
    return () => {
      isMounted = false;
    };
  }, []);

  const initBiometry = async () => {
    const { isBiometryUsed, username, password } = (await readCredentials()) ?? {};
    setShouldUseBiometry(isBiometryUsed);
    return { isBiometryUsed, credentialsStored: Boolean(username && password) };
  };

  const askPermission = (): Promise<void> => {
    const type = biometryStore()?.biometryType ?? '';
    return askForFingerprint(
      f('permissions.biometry.description', {
        biometry: translateIfPossible(`permissions.biometry.${toKeySegment(type)}`, type) ?? type,
        appName: f(platformConfigStore.platformConstants.biometric.appNameKey),
      }),
      f('actions.cancel'),
    );
  };

  const getCredentials = async (): Promise<{ email: string; password: string }> => {
    // A prompt that was passed counts until the next refresh, so nobody is asked twice in a row. A
    // refused prompt becomes undefined, just like a record that is missing or belongs to another
    // user, and all of them end in the same error.
    const credentials = biometryStore()?.authenticated
      ? await readCredentials()
      : await askPermission()
          .then(readCredentials)
          .catch(() => undefined);
    if (!credentials) throw new Error('Biometric denied');
    return { email: credentials.username, password: credentials.password };
  };

  const updateUseBiometry = async (isBiometryUsed: boolean): Promise<void> => {
    // The keychain goes first: if it rejects, the state keeps the old choice.
    await chooseBiometry(isBiometryUsed);
    setShouldUseBiometry(isBiometryUsed);
  };

  return {
    biometry,
    initBiometry,
    askPermission,
    getCredentials,
    storeCredentials: async (email: string, password: string, then?: () => unknown): Promise<void> => {
      await storeCredentials(email, password);
      await then?.();
    },
    clearCredentials,
    shouldUseBiometry,
    updateUseBiometry,
    // While no choice is stored, the state is undefined, so the first toggle turns fingerprint
    // login on.
    toggleBiometry: (): void => void updateUseBiometry(!shouldUseBiometry).catch(report),
  };
}
