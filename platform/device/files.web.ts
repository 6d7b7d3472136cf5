import { openTable } from './browserTable';

export const documentsFolder = '/documents';
export const cachesFolder = '/caches';

// Files lie in the browser's database under their path; a folder is what paths begin with.
const table = () => openTable('files');

const pathsIn = async (folder: string): Promise<string[]> =>
  (await (await table()).getAllKeys()).filter((path) => path.startsWith(`${folder}/`));

export async function readTextFile(path: string): Promise<string> {
  const text = await (await table()).get<string>(path);
  if (text === undefined) throw new Error(`There is no file ${path}`);
  return text;
}

export const writeTextFile = async (path: string, text: string): Promise<void> => (await table()).put(path, text);

export const appendToTextFile = async (path: string, text: string): Promise<void> =>
  writeTextFile(path, ((await (await table()).get<string>(path)) ?? '') + text);

export const fileExists = async (path: string): Promise<boolean> =>
  (await (await table()).get(path)) !== undefined || (await pathsIn(path)).length > 0;

export async function getFileSize(path: string): Promise<number> {
  const file = (await (await table()).get<Blob | string | { bytes: ArrayBuffer }>(path)) ?? '';
  return new Blob([typeof file === 'string' || file instanceof Blob ? file : file.bytes]).size;
}

export const deleteFile = async (path: string): Promise<void> => (await table()).remove([path, ...(await pathsIn(path))]);

export const listFolder = async (path: string): Promise<string[]> => [
  ...new Set((await pathsIn(path)).map((file) => file.slice(path.length + 1).split('/')[0]!)),
];
