import { maxBy } from 'es-toolkit/array';
import { Directory, File, Paths } from 'expo-file-system';

const PICKER = 'ImagePicker';
// Both the picker and the image manipulator leave their copies in the cache.
const folders = [PICKER, 'ImageManipulator'];

export const getFileSize = async (path: string): Promise<number> => new File(path).size;

/** The photo that the camera wrote last, where it took one. The picker makes an empty file for each before it opens the camera. */
export function findLastPhoto(): string | undefined {
  const folder = new Directory(Paths.cache, PICKER);
  const files = folder.exists ? folder.list().filter((entry) => entry instanceof File) : [];
  const last = maxBy(files, ({ lastModified }) => lastModified ?? 0);
  return last?.size ? last.uri : undefined;
}

export async function removeFile(path: string): Promise<void> {
  const file = new File(path);
  if (file.exists) file.delete();
}

export async function removeAllFiles(): Promise<void> {
  for (const name of folders) {
    const folder = new Directory(Paths.cache, name);
    if (folder.exists) folder.delete();
  }
}
