import '@/testing/brand';
import { platformConfigStore } from '@/platform/config/store';
import { localeForFormatters } from '@/platform/translations/localeStore';

test('each language of the build has its own rules for plurals', () => {
  for (const part of ['PluralRules', 'Locale', 'getCanonicalLocales']) Reflect.deleteProperty(Intl, part);
  require('./engine');
  const locales = platformConfigStore.platformConstants.language.supportedLangs.map(localeForFormatters);
  expect(Intl.PluralRules.supportedLocalesOf(locales)).toHaveLength(locales.length);
});
