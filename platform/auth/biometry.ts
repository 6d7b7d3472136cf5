import { makeVar } from '@apollo/client';
import { checkSensor, NOT_ENROLLED, promptBiometrics, type Sensor } from '@/platform/device/biometrics';

export type Biometry = Sensor & {
  /** Whether the user forbade the app to use the sensor */
  disabledForApp: boolean;
  notEnrolled: boolean;
  /** Whether a prompt was passed since the sensor was last looked at */
  authenticated: boolean;
};

/** What the phone's fingerprint sensor can do for the app, once it is known */
export const biometryStore = makeVar<Biometry | undefined>(undefined);

const DISABLED_FOR_APP = 'Error Domain=com.apple.LocalAuthentication Code=-6';

const reasonsIn = (error = '') => ({ disabledForApp: error.includes(DISABLED_FOR_APP), notEnrolled: error.includes(NOT_ENROLLED) });

export async function refreshBiometry(): Promise<Biometry> {
  const sensor = await checkSensor();
  const biometry = { ...sensor, ...reasonsIn(sensor.error), authenticated: false };
  biometryStore(biometry);
  return biometry;
}

/** Asks for the fingerprint; fails unless it is given. */
export async function askForFingerprint(message: string, cancelLabel: string): Promise<void> {
  const known = biometryStore();
  let error: string | undefined;
  try {
    if ((await promptBiometrics(message, cancelLabel)).success) {
      biometryStore({ available: true, disabledForApp: false, notEnrolled: false, ...known, authenticated: true });
      return;
    }
  } catch (failure) {
    error = failure instanceof Error ? failure.message : String(failure);
  }
  const reasons = reasonsIn(error);
  biometryStore({ ...known, ...reasons, available: !reasons.disabledForApp && !reasons.notEnrolled, authenticated: false });
  throw new Error('No permissions');
}
