import { getDownloadAddress } from './downloads';
import { openFile } from './share';

/** Browsers have no photo library: the file goes where the person keeps downloads. */
export async function saveToPhotos(path: string): Promise<void> {
  const address = await getDownloadAddress(path);
  if (!address) throw new Error(`There is no file ${path}`);
  await openFile(address, path.split('/').at(-1) ?? '');
}
