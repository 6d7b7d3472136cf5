export { DEFAULT_LANG, DEVICE_LOCALE, getLanguage, languageTransform, SOURCE_TRANSLATIONS_LOCALE } from './languages';
export { changeLocaleForDependencies } from './dateLocales';
export { getEventBundleKey } from './eventBundles';
export { toKeySegment } from './keys';
export { initData } from './localeStore';
export { defaultTranslations, type MessageKey } from './messages';
export { type RichValues } from './Message';
export { type MessageValues, type Translations, useTranslations } from './useTranslations';
