import { showAlert } from '@/platform/device/alert';
import { getSessionNumber } from './session';

/** To be called when somebody begins something: gives the function that tells them how it went, and nobody who signs in meanwhile. */
export function alertForUser(): (message: string) => void {
  const session = getSessionNumber();
  return (message) => {
    if (session === getSessionNumber()) showAlert(message);
  };
}
