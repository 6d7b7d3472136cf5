import type { ImageSourcePropType } from 'react-native';
import { PNG } from '@/platform/config/assets';
import { secureUri } from '@/platform/utils/text';
import { fastAccess } from './fastAccess';

export type LocalFirst = { uri: string; isLocal: boolean };

/** The downloaded copy of a file, or its remote address */
export function tryGetLocalURL(url: string): LocalFirst {
  const remote = secureUri(url);
  const local = fastAccess[remote];
  return { uri: local ?? remote, isLocal: local !== undefined };
}

export const tryGetLocalImageURL = (url?: string | null): LocalFirst | ImageSourcePropType =>
  url ? tryGetLocalURL(url) : PNG.FallBackImage;

export const tryGetLocalVideoURL = (videoId?: string | null): string | undefined => (videoId ? fastAccess[videoId] : undefined);
