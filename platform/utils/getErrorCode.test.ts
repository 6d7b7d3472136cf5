import { CombinedGraphQLErrors, ServerError } from '@apollo/client/errors';
import { getErrorCode } from './getErrorCode';

const refusal = (extensions?: Record<string, unknown>) => new CombinedGraphQLErrors({ errors: [{ message: 'No', extensions }] });

test.each([
  ['a refusal with a code', refusal({ code: 404 }), '404'],
  ['a refusal without one', refusal(), undefined],
  ['a broken server', new ServerError('No', { response: { status: 502 } as Response, bodyText: '' }), '502'],
  ['a broken network', new TypeError('Failed to fetch'), undefined],
])('the code of %s', (_, error, code) => expect(getErrorCode(error)).toBe(code));
