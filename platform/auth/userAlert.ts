import { showAlert } from '@/platform/device/alert';
import { getLogin } from '@/platform/storage/owner';

/** To be called when somebody begins something: gives the function that tells them how it went, and nobody who signs in meanwhile. */
export function alertForUser(): (message: string) => void {
  const login = getLogin();
  return (message) => {
    if (login === getLogin()) showAlert(message);
  };
}
