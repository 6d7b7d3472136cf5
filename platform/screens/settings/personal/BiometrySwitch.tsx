/*
 * Offers the switch for fingerprint login. It shows the wanted state while a change is running and
 * the stored one otherwise, so a refused or failed change makes it fall back by itself.
 */
import { useState } from 'react';
import { useBiometric } from '@/platform/auth/hooks/useBiometric';
import { Toggle } from '@/platform/screens/settings/frame/Toggle';

/** Turns login by fingerprint on and off; either takes the fingerprint. */
export function BiometrySwitch({ name, testID }: { name: string; testID: string }) {
  const { shouldUseBiometry = false, askPermission, updateUseBiometry } = useBiometric();
  // undefined means that no change is running. A wanted false is a real choice, hence ?? and not
  // || where the value is shown.
  const [wanted, setWanted] = useState<boolean>();

  const change = async (isOn: boolean) => {
    setWanted(isOn);
    try {
      // Must succeed first: if it throws, the setting is not touched.
      await askPermission();
      await updateUseBiometry(isOn);
    } catch (error) {
      console.debug('The choice about fingerprint login stays', error);
    }
    setWanted(undefined);
  };
  return <Toggle value={wanted ?? shouldUseBiometry} onChange={(isOn) => void change(isOn)} text={name} testID={testID} />;
}
