import { authenticateAsync, getEnrolledLevelAsync, hasHardwareAsync, SecurityLevel } from 'expo-local-authentication';
import { untilInFront } from './appFront';

export type Sensor = {
  available: boolean;
  /** Kind of sensor; absent where the device has none */
  biometryType?: 'TouchID' | 'FaceID' | 'Biometrics';
  error?: string;
};

export const NOT_ENROLLED = 'BIOMETRIC_ERROR_NONE_ENROLLED';
const NO_SENSOR = 'BIOMETRIC_ERROR_NO_HARDWARE';

export async function checkSensor(): Promise<Sensor> {
  if (!(await hasHardwareAsync())) return { available: false, error: NO_SENSOR };
  const isEnrolled = (await getEnrolledLevelAsync()) >= SecurityLevel.BIOMETRIC_STRONG;
  return { available: isEnrolled, biometryType: 'Biometrics', ...(!isEnrolled && { error: NOT_ENROLLED }) };
}

/** Asks the person to prove who they are. Turning the prompt down is an answer; a sensor that cannot ask is a failure. */
export async function promptBiometrics(promptMessage: string, cancelLabel = 'Cancel'): Promise<{ success: boolean }> {
  // While the app is away, Android asks nobody, and the library would refuse all later questions for want of an answer.
  await untilInFront();
  const result = await authenticateAsync({ promptMessage, cancelLabel, disableDeviceFallback: true, biometricsSecurityLevel: 'strong' });
  if (result.success || ['user_cancel', 'app_cancel', 'system_cancel', 'authentication_failed'].includes(result.error)) {
    return { success: result.success };
  }
  throw new Error(result.error === 'not_enrolled' ? NOT_ENROLLED : result.error);
}
