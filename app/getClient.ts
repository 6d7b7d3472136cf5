import { once } from 'es-toolkit/function';
import { AppState } from 'react-native';
import { createClient } from '@/platform/api/client/createClient';
import { renewToken } from '@/platform/auth/renewal';
import { getAccessTokenHeader, getStoredOwner, takeUpLogin } from '@/platform/auth/tokenStore';
import { hearCommentCounts } from '@/platform/community/comments/commentCounts';
import { BrandPlatform } from '@/platform/constants/brands';
import { appInfo } from '@/platform/device/appInfo';
import { getSetting } from '@/platform/device/settings';
import { getLogin, getOwner } from '@/platform/storage/owner';
import { sessionStorage } from '@/platform/storage/sessionStorage';
import { SPStorage } from '@/platform/storage/SPStorage';
import { languageToLocale } from '@/platform/utils/text';

AppState.addEventListener('change', (state) => console.warn(`AppState: ${state}`));

/** Outlives the app's window, as the session does. */
export const getClient = once(async () => {
  await takeUpLogin();
  return createClient({
    dev: getSetting('ENVIRONMENT') === 'dev',
    version: appInfo.version,
    platform: BrandPlatform.Multi,
    bffUri: `${getSetting('API_BFF_URL') ?? ''}/graphql`,
    wsUrl: getSetting('WS_BFF_URL') ?? '',
    getAccessTokenHeader,
    renewToken,
    getLanguage: () => languageToLocale(sessionStorage.getItem('language') ?? 'en'),
    getEmail: () => sessionStorage.getItem('email'),
    getLogin,
    getOwner,
    getStoredOwner,
    onAnswer: hearCommentCounts,
    PersistentStorage: SPStorage,
  });
});
