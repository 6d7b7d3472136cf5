import { Directory, File, Paths } from 'expo-file-system';

// Paths are plain, without the scheme and without a slash at the end.
const toAddress = (path: string): string => `file://${path.split('/').map(encodeURIComponent).join('/')}`;
const toPath = ({ uri }: Directory): string => decodeURIComponent(uri.replace('file://', '')).replace(/\/$/, '');

/** What the app keeps until a person removes it */
export const documentsFolder = toPath(Paths.document);
/** What the system may throw away when it needs the space */
export const cachesFolder = toPath(Paths.cache);

const write = async (path: string, text: string, append: boolean): Promise<void> => {
  const file = new File(toAddress(path));
  file.parentDirectory.create({ intermediates: true, idempotent: true });
  await file.write(text, { append });
};

export const readTextFile = async (path: string): Promise<string> => new File(toAddress(path)).text();
export const writeTextFile = (path: string, text: string): Promise<void> => write(path, text, false);
export const appendToTextFile = (path: string, text: string): Promise<void> => write(path, text, true);

export const fileExists = async (path: string): Promise<boolean> => Paths.info(toAddress(path)).exists;

/** Bytes of a file; none where there is no file. */
export const getFileSize = async (path: string): Promise<number> => new File(toAddress(path)).size;

/** Deletes a file, or a folder with all that it holds; an absent one is fine. */
export async function deleteFile(path: string): Promise<void> {
  const { exists, isDirectory } = Paths.info(toAddress(path));
  if (exists) (isDirectory ? new Directory(toAddress(path)) : new File(toAddress(path))).delete();
}

/** The names of what lies in a folder; none where there is no folder. */
export async function listFolder(path: string): Promise<string[]> {
  const folder = new Directory(toAddress(path));
  return folder.exists ? folder.list().map(({ name }) => name) : [];
}
