import { passwordValidator } from './passwordValidator';

const broken = (password?: string) =>
  passwordValidator((key, { limit }) => `${key.split('.').at(-1)} ${limit}`, password)
    .messages.filter(({ status }) => status === 'error')
    .map(({ message }) => message);

test.each([
  ['Abcdef1!', []],
  ['Abcdef1_', ['requiredSymbols 1']],
  ["Abcdef'", ['minimumCharacters 8', 'requiredNumbers 1']],
  ['ÄÖÜ12345 ', ['upperCaseLimit 1', 'lowerCaseLimit 1', 'requiredSymbols 1']],
  [undefined, ['minimumCharacters 8', 'upperCaseLimit 1', 'lowerCaseLimit 1', 'requiredNumbers 1', 'requiredSymbols 1']],
])('the password %j breaks the rules %j', (password, rules) => expect(broken(password)).toEqual(rules));
