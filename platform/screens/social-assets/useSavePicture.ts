/*
 * Downloads a file to the caches folder, copies it from there to the photo library and removes the
 * temporary copy. Callers get a `save` that returns at once and a `loading` flag; success and
 * failure are told to the user, not to the caller.
 */
import { useState } from 'react';
import { alertForUser } from '@/platform/auth/userAlert';
import { downloadFile } from '@/platform/device/downloads';
import { cachesFolder, deleteFile } from '@/platform/device/files';
import { saveToPhotos } from '@/platform/device/photoLibrary';
import { randomUUID } from '@/platform/device/uuid';
import { getFileExtension } from '@/platform/media/mediaFile';
import { checkPermissions } from '@/platform/media/permissions';
import { useTranslations } from '@/platform/translations/useTranslations';
import { secureUri } from '@/platform/utils/text';

/** Saves pictures and films to the person's photos, and says how it went. */
export function useSavePicture() {
  const [loading, setLoading] = useState(false);
  const { f } = useTranslations();

  async function save(url: string, mediaType = 'Image'): Promise<void> {
    const tell = alertForUser();
    setLoading(true);
    tell(f('pages.clienteling.start.download.message'));
    // A random name keeps two saves from writing to the same temporary file.
    const path = `${cachesFolder}/${randomUUID()}.${getFileExtension(url, mediaType)}`;
    try {
      // Newer phones let an app add photos that may not see the others.
      await checkPermissions();
      await downloadFile(secureUri(url), path, { signal: new AbortController().signal });
      await saveToPhotos(path);
      tell(f('pages.clienteling.success.download.message'));
    } catch (error) {
      console.error('A picture is not saved', error);
      tell(f('pages.clienteling.error.download.message'));
    }
    // The catch above doesn't rethrow, so this runs after a failure as well. Its own failure is
    // only logged, so that `loading` still falls back to false.
    await deleteFile(path).catch((error: unknown) => console.warn('A temporary file stays', error));
    setLoading(false);
  }
  return { loading, save: (url: string, mediaType?: string): void => void save(url, mediaType) };
}
