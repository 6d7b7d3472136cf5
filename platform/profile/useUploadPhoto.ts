import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { uploadPhoto } from '@/platform/auth/uploadPhoto';
import { useInternetContext } from '@/platform/utils/InternetContext';

/** Replaces a picture of the signed-in user, and then runs what the caller hands in. Without internet it does nothing. */
export function useUploadPhoto(onUploaded: () => Promise<unknown>) {
  const client = useApolloClient();
  const { isInternetReachable } = useInternetContext();
  const [loading, setLoading] = useState(false);

  const updatePhoto = async (...picture: [photo: { path: string }, kind?: 'avatar' | 'hero']): Promise<void> => {
    if (!isInternetReachable) return;
    setLoading(true);
    try {
      await uploadPhoto(client, ...picture);
      await onUploaded();
    } catch (error) {
      console.error('Error while uploading photo', error);
      throw error;
    } finally {
      setLoading(false);
    }
  };
  return { updatePhoto, loading };
}
