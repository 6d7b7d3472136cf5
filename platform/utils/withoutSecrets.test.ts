/*
 * Runs texts of the kinds a log receives through hideSecrets and compares the whole result, so
 * harmless neighbours such as the page number must survive.
 */
import { hideSecrets } from './withoutSecrets';

/**
 * JSON escapes both the quote and the backslash in this password, so a pattern that ended at the
 * first quote would leave its tail readable.
 */
const record = { password: 'a"b\\c', page: 2 };

test.each([
  ['a record', JSON.stringify(record), '{"password":"…","page":2}'],
  ['a record inside a record', JSON.stringify({ body: JSON.stringify(record) }), String.raw`{"body":"{\"password\":\"…\",\"page\":2}"}`],
  ['an address', 'GET https://app.test/in?code=77&page=2&token=a.b', 'GET https://app.test/in?code=…&page=2&token=…'],
  ['a header', '{"authorization":"Bearer abc.def"}', '{"authorization":"Bearer …"}'],
])('%s keeps its secrets to itself', (_, text, shown) => expect(hideSecrets(text)).toBe(shown));
