const paths = new Set<string>();

export async function getFileSize(path: string): Promise<number> {
  paths.add(path);
  return (await (await fetch(path)).blob()).size;
}

/** A page that the browser ends leaves no photo. */
export const findLastPhoto = (): string | undefined => undefined;

export async function removeFile(path: string): Promise<void> {
  URL.revokeObjectURL(path);
  paths.delete(path);
}

export const removeAllFiles = async (): Promise<void> => void (await Promise.all([...paths].map(removeFile)));
