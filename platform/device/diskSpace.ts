import { Paths } from 'expo-file-system';

/** Bytes of the storage that files go to */
export const getDiskSpace = async (): Promise<{ free: number; total: number }> => ({
  free: Paths.availableDiskSpace,
  total: Paths.totalDiskSpace,
});
