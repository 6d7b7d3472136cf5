import { createHash } from 'node:crypto';

/** The same uuid for the same name, so that links into the sample content stay good. */
export function uuidOf(name: string) {
  const digits = createHash('sha1').update(name).digest('hex');
  return `${digits.slice(0, 8)}-${digits.slice(8, 12)}-5${digits.slice(13, 16)}-a${digits.slice(17, 20)}-${digits.slice(20, 32)}`;
}
