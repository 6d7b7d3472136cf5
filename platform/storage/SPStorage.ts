import { secureStore } from '@/platform/device/secureStore';
import { secPrefs } from './namespaces';

const report = (error: unknown) => console.warn('The encrypted store refuses a change', error);

/** Keeps the persisted cache. Changes are started, not awaited; the last one started is the one that stays. */
export class SPStorage {
  getItem(key: string): Promise<string | undefined> {
    return secureStore.getItem(key, secPrefs);
  }

  setItem(key: string, value: string): void {
    secureStore.setItem(key, value, secPrefs).catch(report);
  }

  removeItem(key: string): void {
    secureStore.removeItem(key, secPrefs).catch(report);
  }
}
