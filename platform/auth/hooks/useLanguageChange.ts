import { useApolloClient } from '@apollo/client/react';
import { useRef } from 'react';
import type { Language } from '@/platform/api/generated/schema';
import { renewToken } from '@/platform/auth/renewal';
import { useOfflineContext } from '@/platform/offline/OfflineContext';
import { useUpdateCurrentUser } from '@/platform/profile/updateCurrentUser';
import { checkLogin, getLogin } from '@/platform/storage/owner';
import { sessionStorage } from '@/platform/storage/sessionStorage';
import { localeStoreVar } from '@/platform/translations/localeStore';
import { useLocaleStore } from '@/platform/translations/useLocaleStore';
import { forgetOptions } from '@/platform/workplace/workplaceOptions';

/**
 * Gives the function that puts all texts in a language, and with them the profile and the session of whoever is signed in: the
 * next start goes by the profile. It tells whether the texts are there.
 */
export function useLanguageChange(): (lang: Language) => Promise<boolean> {
  const client = useApolloClient();
  const { offlineManager } = useOfflineContext();
  const { update } = useUpdateCurrentUser();
  const { fetch } = useLocaleStore();
  const isChanging = useRef(false);

  const changeWithProfile = async (lang: Language) => {
    const login = getLogin();
    const refusal = await update({ language: lang });
    if (refusal) throw new Error('The profile is not changed');
    checkLogin(login);
    // The profile is in the language now. Whatever becomes of the rest, the app follows it.
    const loaded = fetch(lang);
    await renewToken(client, true).catch((error: unknown) => console.warn('The token is not renewed after a change of language', error));
    offlineManager.onUpdateLanguage().catch((error: unknown) => console.warn('Offline copies keep their language', error));
    forgetOptions(client);
    // What is known stays until it comes in the new language: the connection may break meanwhile.
    client.refetchObservableQueries().catch((error: unknown) => console.warn('Some content is not loaded again', error));
    await loaded;
  };

  return async (lang) => {
    if (isChanging.current) return false;
    isChanging.current = true;
    try {
      await (sessionStorage.getItem('userData') ? changeWithProfile(lang) : fetch(lang));
      return localeStoreVar().lang === lang;
    } catch (error) {
      console.error('Error during language change', error);
      return false;
    } finally {
      isChanging.current = false;
    }
  };
}
