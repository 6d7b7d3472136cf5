import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { uploadPhoto } from '@/platform/auth/uploadPhoto';
import { alertForUser } from '@/platform/auth/userAlert';
import { useTranslations } from '@/platform/translations/useTranslations';
import { useInternetContext } from '@/platform/utils/InternetContext';

/** Replaces a picture of the signed-in user, and then runs what the caller hands in. Says so where that fails. */
export function useUploadPhoto(onUploaded: () => Promise<unknown>) {
  const client = useApolloClient();
  const { f } = useTranslations();
  const { isInternetReachable } = useInternetContext();
  const [loading, setLoading] = useState(false);

  const updatePhoto = async (...picture: [photo: { path: string }, kind?: 'avatar' | 'hero']): Promise<void> => {
    const tell = alertForUser();
    if (!isInternetReachable) return tell(f('common.info.noInternet'));
    setLoading(true);
    try {
      await uploadPhoto(client, ...picture);
      await onUploaded().catch((error: unknown) => console.warn('The new photo is not loaded yet', error));
    } catch (error) {
      console.error('Error while uploading photo', error);
      tell(f('errors.default'));
    } finally {
      setLoading(false);
    }
  };
  return { updatePhoto, loading };
}
