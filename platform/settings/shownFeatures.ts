import { secureStore } from '@/platform/device/secureStore';
import { devicePersistPrefs } from '@/platform/storage/namespaces';
import { parseRecord } from '@/platform/storage/secureStorage';

const keyOf = (id: string) => `shownfeatures:${id}`;
const parse = (text: string | undefined): string[] => {
  const features = parseRecord<string[]>(text);
  return Array.isArray(features) ? features : [];
};

/** The features already announced to the user on this device */
export const getShownFeatures = async (id: string): Promise<string[]> => parse(await secureStore.getItem(keyOf(id), devicePersistPrefs));

export const addShownFeatures = (id: string, features: string | readonly string[]): Promise<void> =>
  secureStore.updateItem(keyOf(id), (text) => JSON.stringify(parse(text).concat(features)), devicePersistPrefs);
