import { setStringAsync } from 'expo-clipboard';
import { Platform } from 'react-native';

/** Whether the system itself tells that something was copied, as Android has since its version 13 */
export const isCopyTold = Platform.OS === 'android' && Number(Platform.Version) >= 33;

/** Fails where the text did not get there. */
export async function copyText(text: string): Promise<void> {
  if (!(await setStringAsync(text))) throw new Error('The clipboard took no text');
}
