/*
 * Receives xAPI statements about what somebody did, checks them and passes them on as learning
 * progress. `keep` serves both methods: it finds the learner, checks the protocol version, makes a
 * list of the body and has `problemIn` judge each statement. Only when the whole list has passed
 * does it store the new ones in `state.people.statements` and call `learn` for them, so a refused
 * request changes nothing.
 */
import { randomUUID } from 'node:crypto';
import { isDeepStrictEqual } from 'node:util';
import type { Statement } from '../content/progress.ts';
import { contextFor } from '../context.ts';
import { learn } from '../people/learning.ts';
import { json, type Route, type RouteCall } from '../routes.ts';

const versionHeader = { 'x-experience-api-version': '1.0.3' };
/**
 * Puts the version header on refusals too; the empty answer to a PUT has to add it by itself.
 */
const answer = (body: unknown, status = 200) => json(body, status, versionHeader);

const isRecord = (value: unknown): value is Record<string, unknown> => typeof value === 'object' && value !== null && !Array.isArray(value);
const isIri = (value: unknown) => typeof value === 'string' && /^[a-z][a-z\d+.-]*:\S+$/i.test(value);
const isUuid = (value: unknown) =>
  typeof value === 'string' && /^[\da-f]{8}-[\da-f]{4}-[1-8][\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/i.test(value);
/**
 * Gives undefined for whatever is no object, so lookups can be nested without checking each level
 * first.
 */
const has = (value: unknown, name: string): unknown => (isRecord(value) ? value[name] : undefined);
/**
 * Extensions may be missing, but null is refused, as are names that are no IRI.
 */
const isMap = (extensions: unknown) => extensions === undefined || (isRecord(extensions) && Object.keys(extensions).every(isIri));

const identifiers = ['mbox', 'mbox_sha1sum', 'openid', 'account'];

/** What keeps a statement from being one, in the words of a refusal. */
function problemIn(statement: unknown): string | undefined {
  const context = has(statement, 'context');
  const result = has(statement, 'result');
  const account = has(has(statement, 'actor'), 'account');
  const scaled = has(has(result, 'score'), 'scaled');
  // Every condition is worked out before one is chosen, so each must cope with any input, even a
  // statement that is no object.
  const rules: [boolean, string][] = [
    [isRecord(statement), 'A statement is an object'],
    [identifiers.filter((name) => has(has(statement, 'actor'), name)).length === 1, 'The actor needs one identifier'],
    [
      account === undefined || (isIri(has(account, 'homePage')) && Boolean(has(account, 'name'))),
      'The account needs a home page and a name',
    ],
    [isIri(has(has(statement, 'verb'), 'id')), 'The id of the verb is no IRI'],
    [isIri(has(has(statement, 'object'), 'id')), 'The id of the object is no IRI'],
    [[undefined, 'Activity'].includes(has(has(statement, 'object'), 'objectType') as string), 'The object is no activity'],
    [has(statement, 'id') === undefined || isUuid(has(statement, 'id')), 'The id of the statement is no uuid'],
    [has(context, 'registration') === undefined || isUuid(has(context, 'registration')), 'The registration is no uuid'],
    [isMap(has(context, 'extensions')) && isMap(has(result, 'extensions')), 'Extensions have IRIs as their names'],
    [scaled === undefined || (typeof scaled === 'number' && Math.abs(scaled) <= 1), 'The scaled score is not between -1 and 1'],
  ];
  // The first broken rule in the order above gives the message: a statement without a verb and
  // with a scaled score of 1.5 is refused for its verb.
  return rules.find(([isKept]) => !isKept)?.[1];
}

async function keep({ request, url, state }: RouteCall): Promise<Response> {
  const { user } = contextFor(state, request.headers.get('authorization'));
  const learner = state.people.accounts.find((account) => account.user === user);
  if (!learner) return answer({ message: 'Unauthorized' }, 401);
  // Takes `1.0` and `1.0.3`, but neither `1.1.0` nor a missing header.
  if (!/^1\.0(\.\d+)?$/.test(request.headers.get('x-experience-api-version') ?? ''))
    return answer({ message: 'Version 1.0 is spoken here' }, 400);

  // A body that is no JSON becomes undefined and fails the first rule, which gives a 400 instead
  // of an exception.
  const body: unknown = await request.json().catch(() => undefined);
  const isPut = request.method === 'PUT';
  // For a PUT, the id in the query replaces one in the body. Without that parameter the id is
  // null, which is no uuid, so the statement is refused.
  const single = isPut && isRecord(body) ? { ...body, id: url.searchParams.get('statementId') } : body;
  const sent: unknown[] = Array.isArray(single) ? single : [single];
  const problem = sent.map(problemIn).find(Boolean);
  if (problem) return answer({ message: problem }, 400);

  const statements = (sent as (Statement & { id?: string })[]).map((one) => ({ ...one, id: one.id ?? randomUUID() }));
  const { statements: kept } = state.people;
  // Sending a statement again is allowed if its content is deeply equal; the loop below then skips
  // it, and `learn` doesn't see it twice. A single differing statement refuses the whole list,
  // which is why this check comes before the loop.
  if (statements.some((one) => kept.has(one.id) && !isDeepStrictEqual(kept.get(one.id)!.statement, one))) {
    return answer({ message: 'Another statement has this id' }, 409);
  }
  for (const statement of statements.filter(({ id }) => !kept.has(id))) {
    kept.set(statement.id, { statement, userId: learner.user.id, stored: new Date() });
    learn(state, learner, statement);
  }
  return isPut ? new Response(null, { status: 204, headers: versionHeader }) : answer(statements.map(({ id }) => id));
}

/** A learning record store, as far as the app and its lessons use one */
export const recordStoreRoutes: Route[] = [
  { method: 'POST', path: '/lrs/statements', handle: keep },
  { method: 'PUT', path: '/lrs/statements', handle: keep },
];
