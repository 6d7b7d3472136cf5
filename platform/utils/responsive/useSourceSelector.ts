import type { ImageSourcePropType } from 'react-native';
import { platformConfigStore } from '@/platform/config/store';
import { IS_TABLET_SCREEN } from './screenConstants';
import { useScreenOriented } from './useScreenOriented';

/** The picture drawn for this screen: names ending in M are for upright tablets, in XL for lying screens. */
export const useSourceSelector = (name: string) => {
  // Read from the store, because the build's styles use this folder before its pictures are installed.
  const pictures: Record<string, ImageSourcePropType | undefined> = platformConfigStore.platformPNGType;
  const suffix = useScreenOriented({ portrait: IS_TABLET_SCREEN ? 'M' : '', landscape: 'XL' });
  return { source: pictures[name + suffix] ?? pictures[name] };
};
