// Brings URLs to the phone's script engine.
import 'expo';

// What the engine lacks to put texts into the languages of the build. Each part needs the one before it.
if (!('getCanonicalLocales' in Intl)) require('@formatjs/intl-getcanonicallocales/polyfill-force.js');
if (!('Locale' in Intl)) require('@formatjs/intl-locale/polyfill-force.js');
if (!('PluralRules' in Intl)) {
  require('@formatjs/intl-pluralrules/polyfill-force.js');
  require('@formatjs/intl-pluralrules/locale-data/en.js');
  require('@formatjs/intl-pluralrules/locale-data/es.js');
  require('@formatjs/intl-pluralrules/locale-data/zh.js');
  require('@formatjs/intl-pluralrules/locale-data/ja.js');
  require('@formatjs/intl-pluralrules/locale-data/ko.js');
}
