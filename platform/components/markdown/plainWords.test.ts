/*
 * Checks that marks, tags, pictures and notes leave a text, while the words of neighbouring blocks
 * stay apart.
 */
import { plainWords } from './plainWords';

test.each([
  ['<p>Join us for <b>spring</b>,<br>and *bring* <a href="https://a.test"></a>a friend.</p>', 'Join us for spring, and bring a friend.'],
  ['# New\n\n- One[^1]\n- [Two](https://a.test) ![Rose](/a.png)\n\n[^1]: A note', 'New One Two'],
])('the words of %j are %j', (text, words) => expect(plainWords(text)).toBe(words));
