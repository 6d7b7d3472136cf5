import { File } from 'expo-file-system';
import { isAvailableAsync, shareAsync } from 'expo-sharing';

/** Hands a file to another app, and says whether there is one to take it. */
export async function shareFile(path: string): Promise<boolean> {
  if (!(await isAvailableAsync())) return false;
  await shareAsync(`file://${path}`);
  return true;
}

/** Shows a downloaded file in whichever app can open it; fails where there is none. */
export const openFile = (address: string, _name: string): Promise<void> => new File(address).preview();
