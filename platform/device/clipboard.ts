import { setStringAsync } from 'expo-clipboard';

/** Fails where the text did not get there. */
export async function copyText(text: string): Promise<void> {
  if (!(await setStringAsync(text))) throw new Error('The clipboard took no text');
}
