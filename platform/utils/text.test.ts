/*
 * Tables of inputs and exact results for the text helpers and the file size. Hashes must not
 * change between releases, so their rows hold literal values.
 */
import { mapFileSize } from './mapFileSize';
import { getTokenFromAuth, languageToLocale, safeQuery, secureUri, stringToHash } from './text';

// For 'abc', 97 * 31 + 98 = 3105 and 3105 * 31 + 99 = 96354, padded to six characters; 'Home'
// gives 2255103, cut to six.
test.each([
  ['abc', undefined, '96354 '],
  ['Home', undefined, '225510'],
  // Hashes to the lowest 32-bit number, whose positive twin has no room in 32 bits.
  ['polygenelubricants', undefined, '214748'],
  ['polygenelubricants', 10, '2147483648'],
  ['', undefined, undefined],
])('%j hashed to length %p is %j', (text, length, hash) => expect(stringToHash(text, length)).toBe(hash));

// 1536 bytes are 1.5 kb, rounded to 2. One byte below a megabyte would round to 1024 kb, so it
// moves up a grade; beyond tb there is none.
test.each([
  [0, { value: 0, grade: 'byte' }],
  [1023, { value: 1023, grade: 'byte' }],
  [1536, { value: 2, grade: 'kb' }],
  [1048575, { value: 1, grade: 'mb' }],
  [3 * 1024 ** 5, { value: 3072, grade: 'tb' }],
])('%d bytes are %j', (bytes, size) => expect(mapFileSize(bytes)).toEqual(size));

test.each([
  ['http://cdn.com/a?from=http://b.com', 'https://cdn.com/a?from=http://b.com'],
  ['http://localhost:4000/a.png', 'http://localhost:4000/a.png'],
  ['http://localhost.com/a.png', 'https://localhost.com/a.png'],
  [undefined, undefined],
])('%s is safe as %s', (address, safe) => expect(secureUri(address)).toBe(safe));

test.each(Object.entries({ en: 'en', en_US: 'en-us', enGB: 'en-gb', zhHans: 'zh-hans', zhHantHk: 'zh-hant-hk', esLa: 'es-la' }))(
  'the language %s has the locale %s',
  (language, locale) => expect(languageToLocale(language)).toBe(locale),
);

test('a search text loses its first run of slashes', () => expect(safeQuery(' \\/lip/stick ')).toBe('lip/stick'));

test.each([
  [{ token_type: 'Bearer', access_token: 'abc' }, 'Bearer abc'],
  [{ token_type: '', access_token: 'abc' }, ''],
  [undefined, ''],
])('the header of %j is %j', (tokens, header) => expect(getTokenFromAuth(tokens)).toBe(header));
