import { CombinedGraphQLErrors, ServerError } from '@apollo/client/errors';
import { isRefusal } from './isRefusal';

const graphQL = (extensions?: Record<string, unknown>) => new CombinedGraphQLErrors({ errors: [{ message: 'No', extensions }] });
const status = (code: number) => new ServerError('No', { response: new Response(null, { status: code }), bodyText: '' });

test.each([
  ['what the backend does not take', graphQL({ code: '422' }), true],
  ['an error without a code', graphQL(), true],
  ['a fault', graphQL({ code: 'INTERNAL_SERVER_ERROR' }), false],
  ['a fault in which a service refused', graphQL({ code: 'INTERNAL_SERVER_ERROR', exception: { response: { status: 401 } } }), true],
  ['too many tries', graphQL({ code: 429 }), false],
  ['a refused request', status(403), true],
  ['a broken server', status(503), false],
  ['a dead line', new TypeError('Failed to fetch'), false],
])('%s', (_, error, isRefused) => expect(isRefusal(error)).toBe(isRefused));
