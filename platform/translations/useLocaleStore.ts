import { useReactiveVar } from '@apollo/client/react';
import { useEffect } from 'react';
import { loadLanguage } from './loadLanguage';
import { type LocaleData, localeStoreVar } from './localeStore';
import { startTranslations } from './startTranslations';

type LocaleStore = { data: LocaleData; fetch: typeof loadLanguage };

/** The language that the app shows, and the function that changes it */
export function useLocaleStore(): LocaleStore {
  const data = useReactiveVar(localeStoreVar);
  return { data, fetch: loadLanguage };
}

/** Loads the first texts of a start. */
export function useInitTranslations(): LocaleStore {
  const store = useLocaleStore();
  useEffect(() => {
    if (!localeStoreVar().translations) startTranslations().catch((error: unknown) => console.error('The texts are not loaded', error));
  }, []);
  return store;
}
