/*
 * Turns one media entry into a file address and hands it to `useSavePicture`, which downloads it.
 * A picture's address is worked out at once, but a film's has to be awaited, so the returned
 * `loading` covers both the search and the save.
 */
import { useState } from 'react';
import { alertForUser } from '@/platform/auth/userAlert';
import { findVideoFile, getMediaDownloadImgUrl } from '@/platform/media/mediaFile';
import type { MessageKey } from '@/platform/config/types/constants/values';
import { useTranslations } from '@/platform/translations/useTranslations';
import type { AssetMedia } from './useData';
import { useSavePicture } from './useSavePicture';

/** Finds the file of an asset's picture or film and saves it; `failureKey` names what is said where the film can't be asked for. */
export function useSaveMedia(failureKey: MessageKey) {
  const { loading, save } = useSavePicture();
  const [isSearching, setSearching] = useState(false);
  const { f } = useTranslations();

  async function saveMedia(media: AssetMedia): Promise<void> {
    // A film without an id is treated as a picture too. When no address comes back, the call ends
    // without a message.
    if (media.type !== 'Video' || !media.video?.brightcoveId) {
      const url = getMediaDownloadImgUrl(media);
      if (url) save(url);
      return;
    }
    const tell = alertForUser();
    setSearching(true);
    try {
      const url = await findVideoFile(media.video.brightcoveId);
      if (url) save(url, 'Video');
    } catch (error) {
      console.warn('The file of a video is not found', error);
      tell(f(failureKey));
    }
    // `save` has raised its own `loading` before it returns, so the joint flag doesn't drop
    // between search and download.
    setSearching(false);
  }
  return { loading: loading || isSearching, saveMedia: (media: AssetMedia): void => void saveMedia(media) };
}
