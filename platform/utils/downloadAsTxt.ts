import { documentsFolder, writeTextFile } from '@/platform/device/files';

/** Keeps a text as a file among the app's documents. */
export async function downloadAsTxt(name: string, text: string): Promise<{ uri: string }> {
  const uri = `${documentsFolder}/${name}.txt`;
  await writeTextFile(uri, text);
  return { uri };
}
