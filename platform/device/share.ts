import { isAvailableAsync, shareAsync } from 'expo-sharing';

/** Hands a file to another app, and says whether there is one to take it. */
export async function shareFile(path: string): Promise<boolean> {
  if (!(await isAvailableAsync())) return false;
  await shareAsync(`file://${path}`);
  return true;
}

/** Hands a downloaded file to whichever app can open it. */
export const openFile = (address: string, _name: string): Promise<void> => shareAsync(address);
