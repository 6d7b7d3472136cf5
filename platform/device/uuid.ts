import { CryptoDigestAlgorithm, digestStringAsync, randomUUID } from 'expo-crypto';

export { randomUUID };

/** The same text gives the same id, wherever and whenever it is asked for. */
export async function uuidOf(text: string): Promise<string> {
  try {
    const hash = await digestStringAsync(CryptoDigestAlgorithm.SHA256, text);
    return `${hash.slice(0, 8)}-${hash.slice(8, 12)}-8${hash.slice(13, 16)}-a${hash.slice(17, 20)}-${hash.slice(20, 32)}`;
  } catch {
    // Browsers compute it on secure pages only.
    return randomUUID();
  }
}
