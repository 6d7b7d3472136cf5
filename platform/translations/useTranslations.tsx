/*
 * Turns translation keys into texts in the reader's language. A set of functions is built over the
 * tables of one locale data object and kept in a WeakMap under that object. Components get the set
 * through a hook that follows the reactive variable, while other code reads the variable at the
 * moment of the call. The usual path resolves a key, looks it up and formats the message, and a
 * key without a message serves as its own text.
 */
import { useReactiveVar } from '@apollo/client/react';
import type { ReactElement } from 'react';
import { Bundle, type Language } from '@/platform/api/generated/schema';
import { platformConfigStore } from '@/platform/config/store';
import { formatBundle, getItemKind, isEventBundle } from '@/platform/content/bundles';
import { mapFileSize } from '@/platform/utils/mapFileSize';
import { capitalizeFirst } from '@/platform/utils/text';
import { getEventBundleKey } from './eventBundles';
import { formatText, type MessageValue, orUnformatted } from './formatMessage';
import { type KnownKey, resolveKey, toKeySegment } from './keys';
import { type LocaleData, localeStoreVar } from './localeStore';
import { Message, type RichValues } from './Message';

export type MessageValues = Record<string, MessageValue>;

type Named = { name?: string | null } | null | undefined;
type BundleOwner = { bundle: string; categories?: readonly Named[] | null; category?: Named };

export type Translations = {
  /** Gives a message for the screen, which may hold elements. */
  t: <Key extends string>(key: KnownKey<Key>, values?: RichValues) => ReactElement;
  /** Gives a message as text. */
  f: <Key extends string>(key: KnownKey<Key>, values?: MessageValues) => string;
  /** Gives the English text, for analytics. */
  sourceF: <Key extends string>(key?: KnownKey<Key> | null, values?: MessageValues) => string | undefined;
  translateIfPossible: (key?: string | null, fallback?: string | null, values?: MessageValues) => string | undefined;
  synonymsF: (key?: string | null, fallback?: string | null) => string | undefined;
  /** Gives the name of a kind of content, for one or several of it. */
  bundleLocale: (content: BundleOwner, quantity?: number) => string;
  fileSize: (bytes: number) => string;
  locale: string;
  lang: Language;
};

function createTranslations({ locale, lang, translations, sourceTranslations }: LocaleData): Translations {
  const resolve = (key: string): string => resolveKey(key, translations);
  // Takes the key as it stands, without resolving it. A missing message comes back as the key, so
  // callers with a fallback have to look in the table themselves.
  const format = (key: string, values?: MessageValues): string => {
    const message = translations?.[key] ?? key;
    return orUnformatted(message, () => formatText(message, locale, values));
  };
  const f = (key: string, values?: MessageValues): string => format(resolve(key), values);

  const translateIfPossible: Translations['translateIfPossible'] = (key, fallback, values) => {
    const resolved = key && resolve(key);
    // Only undefined counts as missing, so an empty message still wins over the fallback.
    if (resolved && translations?.[resolved] !== undefined) return format(resolved, values);
    // Without values the fallback is returned untouched. With them it is looked up as a key and,
    // if there is no such message, formatted as one itself.
    if (fallback) return values ? f(fallback, values) : fallback;
    return key ?? undefined;
  };

  return {
    t: (key, values) => <Message id={resolve(key)} values={values} />,
    f,
    sourceF: (key, values) => {
      if (!key) return undefined;
      // Translations may lack the variant that the English texts have.
      const resolved = resolveKey(key, sourceTranslations ?? translations);
      const message = sourceTranslations?.[resolved] ?? resolved;
      return orUnformatted(message, () => formatText(message, undefined, values));
    },
    translateIfPossible,
    synonymsF: (key, fallback) => {
      if (!key) return fallback ?? undefined;
      const text = platformConfigStore.applicationType.isMonobrand ? f(key) : format(key) || fallback;
      // A text equal to the key means that nothing was found: the key "a.b" with the fallback
      // "Shop" gives "Shop", and without a fallback it gives "a.b".
      return text !== key || !fallback ? (text ?? undefined) : fallback;
    },
    bundleLocale: ({ bundle, categories, category }, quantity = 1) => {
      if (isEventBundle(bundle)) return f(getEventBundleKey(bundle));
      const resourceName = bundle === Bundle.Resource ? categories?.[0]?.name || category?.name : undefined;
      if (resourceName) return resourceName;
      const key = resolve(getItemKind(bundle)?.name ?? `common.entityNames.${toKeySegment(bundle)}s`);
      // The table is checked first because format would answer a missing message with the key,
      // which is truthy and would keep the capitalized bundle name from its turn.
      return (translations?.[key] && format(key, { quantity })) || capitalizeFirst(formatBundle(bundle));
    },
    fileSize: (bytes) => {
      const { value, grade } = mapFileSize(bytes);
      // If the text for the scaled value comes out empty, the plain number of bytes is shown
      // instead.
      return f(`common.measures.${grade}`, { value }) || f('common.measures.byte', { value: bytes });
    },
    locale,
    lang,
  };
}

/**
 * Entries hang on the identity of the data object. New texts must come in a new object, since the
 * functions keep the tables they were built with.
 */
const translationsOf = new WeakMap<LocaleData, Translations>();

/** The texts of the app at this moment */
export function getTranslations(data = localeStoreVar()): Translations {
  const known = translationsOf.get(data);
  if (known) return known;
  const created = createTranslations(data);
  translationsOf.set(data, created);
  return created;
}

/** The texts of the app. The functions stay the same until the language or its texts change. */
export const useTranslations = (): Translations => getTranslations(useReactiveVar(localeStoreVar));
