import { Directory, File, Paths } from 'expo-file-system';

// Both the picker and the image manipulator leave their copies in the cache.
const folders = ['ImagePicker', 'ImageManipulator'];

export const getFileSize = async (path: string): Promise<number> => new File(path).size;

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
