import { readTextFile } from './files';

/** Browsers keep what the app wrote in a place of their own, so people get a copy among their downloads. */
export async function shareFile(path: string): Promise<boolean> {
  const address = URL.createObjectURL(new Blob([await readTextFile(path)]));
  await openFile(address, path.split('/').at(-1) ?? '');
  URL.revokeObjectURL(address);
  return true;
}

export async function openFile(address: string, name: string): Promise<void> {
  Object.assign(document.createElement('a'), { href: address, download: name }).click();
}
