import { once } from 'es-toolkit/function';
import { AppState } from 'react-native';
import { createClient } from '@/platform/api/client/createClient';
import { renewToken } from '@/platform/auth/renewal';
import { getSessionNumber } from '@/platform/auth/session';
import { getAccessTokenHeader, getStoredOwner } from '@/platform/auth/tokenStore';
import { BrandPlatform } from '@/platform/constants/brands';
import { appInfo } from '@/platform/device/appInfo';
import { getSetting } from '@/platform/device/settings';
import { getOwner } from '@/platform/storage/owner';
import { sessionStorage } from '@/platform/storage/sessionStorage';
import { SPStorage } from '@/platform/storage/SPStorage';
import { languageToLocale } from '@/platform/utils/text';

AppState.addEventListener('change', (state) => console.warn(`AppState: ${state}`));

/** Outlives the app's window, as the session does. */
export const getClient = once(() =>
  createClient({
    dev: getSetting('ENVIRONMENT') === 'dev',
    version: appInfo.version,
    platform: BrandPlatform.Multi,
    bffUri: `${getSetting('API_BFF_URL') ?? ''}/graphql`,
    wsUrl: getSetting('WS_BFF_URL') ?? '',
    getAccessTokenHeader,
    renewToken,
    getLanguage: () => languageToLocale(sessionStorage.getItem('language') ?? 'en'),
    getEmail: () => sessionStorage.getItem('email'),
    getSessionNumber,
    getOwner,
    getStoredOwner,
    PersistentStorage: SPStorage,
  }),
);
