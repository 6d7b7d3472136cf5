/*
 * Reads a page type's picture from the shared `heroImagesVar`, so a mounted component redraws when
 * the store fills. On mount it asks for the load unless the store is loaded already.
 */
import { useApolloClient, useReactiveVar } from '@apollo/client/react';
import { useEffect, useState } from 'react';
import type { Brightness, PageType } from '@/platform/api/generated/schema';
import { areHeroImagesLoaded, heroImagesVar, loadHeroImages, pictureForDevice } from './heroImages';

export type Hero = { heroSource?: string; heroImageBrightness?: Brightness };

/** The picture of a kind of page, with its loading state for pages that would rather wait than change their picture */
export function useHeroImageWithLoading(pageType?: PageType): Hero & { heroLoading: boolean } {
  const client = useApolloClient();
  const heroes = useReactiveVar(heroImagesVar);
  const [isWaiting, setWaiting] = useState(!areHeroImagesLoaded());

  useEffect(() => {
    if (areHeroImagesLoaded()) return;
    void loadHeroImages(client).then(() => setWaiting(false));
  }, [client]);

  // A hero already in the store ends the waiting early, and a finished load ends it even where
  // this page type has none.
  const hero = pageType && heroes[pageType];
  return {
    heroLoading: isWaiting && !hero,
    heroSource: pictureForDevice(hero?.backgrounds),
    heroImageBrightness: hero?.settings?.brightness ?? undefined,
  };
}

/**
 * Triggers the same load, but reports no waiting, so the picture may change after the first draw.
 */
export const useHeroImage = (pageType?: PageType) => ({ ...useHeroImageWithLoading(pageType), heroLoading: false });
