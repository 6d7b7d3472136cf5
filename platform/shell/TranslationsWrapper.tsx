import type { ReactNode } from 'react';
import { useInitTranslations } from '@/platform/translations';

/** Nothing is drawn without its texts. */
export const TranslationsWrapper = ({ children }: { children: ReactNode }) => (useInitTranslations().data.translations ? children : null);
