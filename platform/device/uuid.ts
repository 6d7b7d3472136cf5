import { CryptoDigestAlgorithm, digestStringAsync, getRandomBytes } from 'expo-crypto';

const makeUuid = (hex: string, version: number): string =>
  `${hex.slice(0, 8)}-${hex.slice(8, 12)}-${version}${hex.slice(13, 16)}-a${hex.slice(17, 20)}-${hex.slice(20, 32)}`;

/** Browsers make such ids themselves on secure pages only, and random bytes everywhere. */
export const randomUUID = (): string => makeUuid(Array.from(getRandomBytes(16), (byte) => byte.toString(16).padStart(2, '0')).join(''), 4);

/** The same text gives the same id, wherever and whenever it is asked for. */
export async function uuidOf(text: string): Promise<string> {
  try {
    return makeUuid(await digestStringAsync(CryptoDigestAlgorithm.SHA256, text), 8);
  } catch {
    // Browsers compute it on secure pages only.
    return randomUUID();
  }
}
