const paths = new Set<string>();

export async function getFileSize(path: string): Promise<number> {
  paths.add(path);
  return (await (await fetch(path)).blob()).size;
}

export async function removeFile(path: string): Promise<void> {
  URL.revokeObjectURL(path);
  paths.delete(path);
}

export const removeAllFiles = async (): Promise<void> => void (await Promise.all([...paths].map(removeFile)));
