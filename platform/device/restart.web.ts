import { whenWritten } from './secureStore.web';

export async function restartApp(): Promise<void> {
  await whenWritten();
  location.reload();
}
