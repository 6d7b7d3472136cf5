/*
 * Keeps the texts of a language and their tag as two files in the cache folder. The loader writes
 * the texts before the tag: if it stops in between, the old tag no longer matches and the texts
 * are fetched again.
 */
import { cachesFolder, deleteFile, fileExists, readTextFile, writeTextFile } from '@/platform/device/files';
import type { Messages } from './keys';

// The tag that the backend gave a file lies beside it, so that the two are always thrown away together.
export const formatTranslationsFileName = (lang: string): string => `${cachesFolder}/${lang}.json`;
const formatTagFileName = (lang: string): string => `${cachesFolder}/${lang}.etag`;

/**
 * Gives undefined where no file exists, but throws on damaged JSON, which the loader takes as the
 * sign to delete the file.
 */
export async function readTranslationsFile(lang: string): Promise<Messages | undefined> {
  const path = formatTranslationsFileName(lang);
  return (await fileExists(path)) ? (JSON.parse(await readTextFile(path)) as Messages) : undefined;
}

export const writeTranslationsFile = (lang: string, messages: Messages): Promise<void> =>
  writeTextFile(formatTranslationsFileName(lang), JSON.stringify(messages));

export async function deleteTranslationsFile(lang: string): Promise<void> {
  await deleteFile(formatTagFileName(lang));
  await deleteFile(formatTranslationsFileName(lang));
}

export async function readTranslationsTag(lang: string): Promise<string | undefined> {
  const path = formatTagFileName(lang);
  return (await fileExists(path)) ? readTextFile(path) : undefined;
}

/**
 * Written even without a tag, so that the tag of earlier texts can't pass for that of the new
 * ones.
 */
export const writeTranslationsTag = (lang: string, tag: string | null): Promise<void> => writeTextFile(formatTagFileName(lang), tag ?? '');
