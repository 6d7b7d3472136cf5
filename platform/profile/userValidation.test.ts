import { ApolloClient, ApolloLink, InMemoryCache, Observable } from '@apollo/client';
import { formResolver } from '@/platform/utils/formResolver';
import { getPhonePrefix } from './phone';
import { createCodeCheck } from './registrationCode';
import { getUserValidation } from './userValidation';

const f = (key: string) => key;
const common = 'forms.user.fields.common.errors';
const codeLength = 'forms.user.field.code.label.errors';

const countries = [{ id: '7', code: 'FR', phoneCode: '33' }];
const validate = async (rules: Parameters<typeof formResolver>[0], values: Record<string, unknown>) => {
  const { errors } = await formResolver(rules)(values, undefined, { fields: {}, shouldUseNativeValidation: false });
  return Object.fromEntries(Object.entries(errors).map(([name, error]) => [name, error?.message]));
};

type Answer = 'known' | 'unknown' | 'nothing' | 'lost' | 'broken';
function backend(...answers: Answer[]) {
  const asked: unknown[] = [];
  const link = new ApolloLink(
    ({ variables }) =>
      new Observable((observer) => {
        asked.push(variables.code);
        const answer = answers.shift() ?? 'known';
        if (answer === 'lost') return observer.error(new TypeError('Failed to fetch'));
        const record = { __typename: 'RegistrationCode', code: variables.code, role: null, brand: null };
        const code = { unknown: '404', broken: '500' }[answer as string];
        const errors = code ? [{ message: 'No code', extensions: { code } }] : undefined;
        observer.next({ data: errors ? null : { registrationCode: answer === 'known' ? record : null }, errors });
        observer.complete();
      }),
  );
  return { asked, check: createCodeCheck(new ApolloClient({ link, cache: new InMemoryCache() })) };
}

test.each([
  ['firstName', { firstName: 'a'.repeat(80) }, undefined],
  ['firstName', { firstName: 'a'.repeat(81) }, 'forms.user.fields.firstName.errors.maxSymbols'],
  ['lastName', { lastName: '' }, common],
  ['lastName', { lastName: '  ' }, common],
  ['mail', { mail: 'ana@example' }, 'pages.registration.field.errors.email'],
  ['mail', {}, common],
  ['repeatPassword', { password: 'a', repeatPassword: 'b' }, 'pages.registration.field.repeatPassword.errors.notMatch'],
  ['repeatPassword', { password: 'a', repeatPassword: '' }, common],
  ['repeatPassword', { password: 'a', repeatPassword: 'a' }, undefined],
  ['brand', { brand: 12 }, undefined],
  ['country', { country: null }, common],
  ['description', { description: null }, undefined],
  ['termsAndPrivacy', { termsAndPrivacy: false }, expect.any(String)],
] as const)('%s of %j', async (field, values, message) => {
  const validation = getUserValidation(f);
  const rules = { ...validation, repeatPassword: validation.repeatPassword() };
  expect((await validate({ [field]: rules[field] }, values))[field]).toEqual(message);
});

test.each([
  ['612345678', '7', true],
  ['612', '7', false],
  [' ', '7', true],
  ['612345678', undefined, false],
  ['+33612345678', undefined, true],
  ['+33 6 12 34 56 78', '7', true],
])('the phone number %j with the country %j', async (phoneNumber, phoneCode, isValid) => {
  const errors = await validate({ phoneNumber: getUserValidation(f).phoneNumber(getPhonePrefix(countries)) }, { phoneNumber, phoneCode });
  expect(errors).toEqual(isValid ? {} : { phoneNumber: 'forms.user.fields.phone.errors.phone' });
});

describe('a registration code', () => {
  test('of a wrong length is refused without a request; an optional one may be empty', async () => {
    const { check, asked } = backend();
    const { code } = getUserValidation(f);
    for (const value of ['', undefined]) expect(await validate({ code: code(check, true) }, { code: value })).toEqual({ code: common });
    for (const value of ['12345', '123456789']) {
      expect(await validate({ code: code(check, true) }, { code: value })).toEqual({ code: codeLength });
    }
    expect(await validate({ code: code(check, false) }, { code: '' })).toEqual({});
    expect(asked).toEqual([]);
  });

  test('is asked for once, until another one is', async () => {
    const { check, asked } = backend('unknown', 'known', 'nothing');
    const rules = { code: getUserValidation(f).code(check, true) };
    const results = await Promise.all([validate(rules, { code: '1234567' }), validate(rules, { code: '1234567' })]);
    expect(results).toEqual([{ code: 'forms.user.field.code.error' }, { code: 'forms.user.field.code.error' }]);
    expect(await validate(rules, { code: 'abcdef' })).toEqual({});
    expect(await validate(rules, { code: '7654321' })).toEqual({ code: 'forms.user.field.code.error' });
    expect(asked).toEqual(['1234567', 'abcdef', '7654321']);
  });

  test.each(['lost', 'broken'] as const)('that could not be checked (%s) is not wrong, and checked again with the form', async (answer) => {
    const { check, asked } = backend(answer, 'known');
    const rules = { code: getUserValidation(f).code(check, true) };
    const typeElsewhere = () => validate(rules, { code: '1234567' });
    await typeElsewhere();
    expect(await typeElsewhere()).toEqual({ code: 'common.errorSuggestion.tryAgain' });
    expect(asked).toHaveLength(1);
    await check('1234567', true);
    expect(await typeElsewhere()).toEqual({});
    expect(asked).toHaveLength(2);
  });
});
