import { type ReactNode, useEffect } from 'react';
import { setPageLanguage } from '@/platform/device/pageLanguage';
import { useLocaleStore } from '@/platform/translations/useLocaleStore';

/** Nothing is drawn without its texts. */
export function TranslationsWrapper({ children }: { children: ReactNode }) {
  const { translations, locale } = useLocaleStore().data;
  useEffect(() => setPageLanguage(locale), [locale]);
  return translations ? children : null;
}
