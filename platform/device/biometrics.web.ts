import type { Sensor } from './biometrics';
import { getSetting } from './settings';

export const NOT_ENROLLED = 'BIOMETRIC_ERROR_NONE_ENROLLED';
const NO_SENSOR = 'BIOMETRIC_ERROR_NO_HARDWARE';

/** A journey plays a sensor that answers "accept" or "refuse"; otherwise a browser has none. */
export const getSimulatedAnswer = () => getSetting('SIMULATED_BIOMETRICS');

export const checkSensor = async (): Promise<Sensor> =>
  getSimulatedAnswer() ? { available: true, biometryType: 'Biometrics' } : { available: false, error: NO_SENSOR };

export async function promptBiometrics(_promptMessage: string, _cancelLabel?: string): Promise<{ success: boolean }> {
  const answer = getSimulatedAnswer();
  if (!answer) throw new Error(NO_SENSOR);
  return { success: answer === 'accept' };
}
