/*
 * Starts one backend and checks it from outside, over real HTTP and WebSocket connections, looking
 * into `backend.state` for test data and for what a request left behind. Most tests go through
 * `ask` for GraphQL or `post` for other JSON endpoints, with `login` and `signIn` supplying tokens
 * of the seeded accounts. The backend and its state are shared by the whole run, and just two
 * settings are put back before each test. What a test writes therefore stays for the next ones:
 * June ends with a new password and Grace ends up blocked, so the order of the tests matters.
 */
import assert from 'node:assert/strict';
import { randomUUID } from 'node:crypto';
import { request } from 'node:http';
import { after, before, beforeEach, test } from 'node:test';
import { createClient } from 'graphql-ws';
import { WebSocket } from 'ws';
import { samplePassword } from './people/accounts.ts';
import type { News } from './people/news.ts';
import { type Backend, startBackend } from './server.ts';

type Tokens = { access_token: string; refresh_token: string; expires_in: number };
/**
 * `data` and `errors` are both optional because a GraphQL refusal can arrive with HTTP status 200.
 * The `code` is then a string such as '401', while `status` is a number.
 */
type Answer<Data> = { status: number; body: { data?: Data | null; errors?: { message: string; extensions?: { code?: string } }[] } };

let backend: Backend;
// `void` drops the value of the assignment, so the hook gives back nothing. The tests read
// `backend` only in their bodies, after this has finished.
before(async () => void (backend = await startBackend()));
after(() => backend.close());
// The token test sets the lifetime to 0 and changes how refusals are sent. Without this reset, the
// tokens of the tests after it would be expired on first use.
beforeEach(() => Object.assign(backend.state.settings, { tokenLifetime: 3600, refusesBy: 'status' }));

/**
 * Parses the answer as JSON whatever the status, so an endpoint that answers with an empty body
 * makes this reject. `Body` is a cast that nothing checks at run time. The caller's headers are
 * spread last and win over the content type.
 */
async function post<Body>(path: string, body: unknown, headers: Record<string, string> = {}) {
  const response = await fetch(backend.url + path, {
    method: 'POST',
    headers: { 'content-type': 'application/json', ...headers },
    body: JSON.stringify(body),
  });
  return { status: response.status, body: (await response.json()) as Body };
}

/**
 * Values are written straight into the query text instead of being sent as variables, so a double
 * quote or line break in one would break the query. Without a token the header is still sent, but
 * empty.
 */
const ask = <Data>(query: string, authorization = ''): Promise<Answer<Data>> => post('/graphql', { query }, { authorization });

/**
 * A refused sign-in does not throw: the answer then has no `login` in its data, and the caller
 * gets an empty result to test for.
 */
async function login(username = 'mia@example.com', password = samplePassword) {
  const { body } = await ask<{ login: Tokens }>(
    `mutation { login(credentials: { username: "${username}", password: "${password}" }) { access_token refresh_token expires_in } }`,
  );
  return body.data?.login;
}
/**
 * An undefined name lets the default of `login` apply, so `signIn()` means Mia. If the sign-in is
 * refused, reading `access_token` throws here and the test stops at once.
 */
const signIn = async (username?: string) => `Bearer ${(await login(username))!.access_token}`;
const whoAmI = '{ currentUserBFF { mail } }';

test('only those who are registered here sign in, by mail address or employee id', async () => {
  // 'mia001' also proves that case does not matter, since the account holds 'MIA001'. The last
  // three fail despite the sample password: one account is blocked, one has 'Mono' as its only
  // platform, and one does not exist.
  const cases: [username: string, password: string, isLetIn: boolean][] = [
    ['mia@example.com', samplePassword, true],
    ['mia001', samplePassword, true],
    ['mia@example.com', 'Wrong-pass1', false],
    ['blocked@example.com', samplePassword, false],
    ['elsewhere@example.com', samplePassword, false],
    ['nobody@example.com', samplePassword, false],
  ];
  for (const [username, password, isLetIn] of cases) assert.equal(Boolean(await login(username, password)), isLetIn, username);
});

test('a token opens what is closed to others until it expires or its holder signs out', async () => {
  // The refusal by status has a plain `message` instead of the GraphQL shape, hence the cast. The
  // comparisons with it cover status and body together.
  const closed: Answer<unknown> = { status: 401, body: { message: 'Unauthorized' } as never };
  assert.deepEqual(await ask(whoAmI), closed);
  // An invalid token does not spoil a query that is open to everyone.
  assert.equal((await ask('{ brandsBFF { meta { total } } }', 'Bearer made-up')).status, 200);

  const mia = await signIn();
  assert.deepEqual((await ask(whoAmI, mia)).body.data, { currentUserBFF: { mail: 'mia@example.com' } });
  // The lifetime of 3600 is far from over here, so the refusal that follows can only come from
  // signing out.
  await ask('mutation { logout { success } }', mia);
  assert.deepEqual(await ask(whoAmI, mia), closed);

  // The lifetime has to be 0 before `signIn` runs, so that the new token is already expired when
  // it is first used. With 'graphqlError' the refusal moves from the HTTP status into the error
  // code of a 200 answer.
  Object.assign(backend.state.settings, { tokenLifetime: 0, refusesBy: 'graphqlError' });
  const { status, body } = await ask(whoAmI, await signIn());
  assert.equal(status, 200);
  assert.equal(body.errors?.[0]?.extensions?.code, '401');
});

test('nobody reads or changes what belongs to somebody else, nor what the control knows from another site', async () => {
  const mia = await signIn();
  const june = await signIn('june@example.com');
  const { people } = backend.state;
  const written = 'mutation { createComment(entityId: 1, entityType: Node, comment: "Mine") { id } }';
  const { id } = (await ask<{ createComment: { id: string } }>(written, mia)).body.data!.createComment;
  const own = people.notifications.find(({ userId }) => userId === backend.control.account('mia@example.com').user.id)!.notification;
  // A deep copy is needed because `people` is the live state. Holding on to the lists themselves
  // would compare them with themselves, and the check below would pass whatever June had changed.
  const before = structuredClone([people.comments, people.notifications]);
  const attempts = [
    `mutation { editComment(commentId: ${id}, comment: "Hers") { id } }`,
    `mutation { deleteComment(commentId: ${id}) { success } }`,
    `mutation { readNotifications(ids: ["${own.id}"]) { ids } }`,
    `mutation { deleteNotificationsById(ids: ["${own.id}"]) { ids } }`,
  ];
  // The answers are ignored on purpose: what counts is that Mia's comment and notification are the
  // same afterwards, however the refusal is worded.
  for (const attempt of attempts) await ask(attempt, june);
  assert.deepEqual([people.comments, people.notifications], before);
  const { body } = await ask('{ notifications(page: { limit: 100 }) { items { id } } }', june);
  // `body.data` is checked first, since a failed query would also lack Mia's notification id and
  // so seem to pass.
  assert.ok(body.data && !JSON.stringify(body).includes(own.id));

  // Without this header a browser keeps the answer from a page of another origin. `fetch` in Node
  // does not enforce that rule, so the test can read the headers itself.
  const control = await fetch(`${backend.url}/control/requests`, { headers: { origin: 'https://other.example' } });
  assert.equal(control.headers.get('access-control-allow-origin'), null);
});

/** Sends what `fetch` would mend or refuse. */
const send = (
  path: string,
  { method = 'GET', headers = {}, body = '' }: { method?: string; headers?: Record<string, string>; body?: string },
) =>
  new Promise<number | undefined>((resolve, reject) => {
    const { port } = new URL(backend.url);
    request({ host: '127.0.0.1', port, path, method, headers, signal: AbortSignal.timeout(5000) }, (response) => {
      // The status is all that is wanted, but an unread body would hold up the response, so it is
      // drained.
      response.resume();
      resolve(response.statusCode);
    })
      .on('error', reject)
      .end(body);
  });

test('what makes no sense, is too large or comes under a foreign name is refused', async () => {
  const json = { 'content-type': 'application/json' };
  // The body 'null' is valid JSON without being an object, and must end in 401 rather than a
  // crash. The second refresh case announces 30000000 bytes and sends none, so it has to be
  // refused by its header alone. A chunked body announces no size and gets 413 even when it is
  // just '{}'.
  const cases: [path: string, request: Parameters<typeof send>[1], status: number][] = [
    ['/%', {}, 400],
    ['/a%00b', {}, 400],
    ['/', { headers: { host: 'a b' } }, 400],
    ['/auth/refresh-token', { method: 'POST', headers: json, body: 'null' }, 401],
    ['/auth/refresh-token', { method: 'POST', headers: { ...json, 'content-length': '30000000' } }, 413],
    ['/auth/refresh-token', { method: 'POST', headers: { ...json, 'transfer-encoding': 'chunked' }, body: '{}' }, 413],
    ['/control/requests', { headers: { host: 'other.example' } }, 403],
    ['/control/requests', { headers: { host: 'localhost' } }, 200],
  ];
  for (const [path, sent, status] of cases) assert.equal(await send(path, sent), status, `${path} ${JSON.stringify(sent)}`);
});

test('nobody makes themselves an administrator, or answers a comment where it does not stand', async () => {
  const mia = await signIn();
  // Reads the roles from the account after the mutation, so it makes no difference whether the
  // backend reports an error or silently drops the role.
  const become = async (role: string) => {
    await ask(`mutation { updateCurrentUserBFF(data: { role: "${role}" }) { id } }`, mia);
    return backend.control.account('mia@example.com').user.roles;
  };
  assert.ok(!(await become('administrator'))?.includes('administrator'));
  // Shows that the mutation does change roles. Without it, the check above would also pass if
  // nothing were ever written.
  assert.ok((await become('manager'))?.includes('manager'));

  const [comment] = backend.state.people.comments;
  const { entityId, entityType, id } = comment!;
  // The parent comment stays the same and only the entity varies. One number beside the parent's
  // entity gives code '422', while the parent's own entity is accepted.
  const reply = (about: number) =>
    ask(`mutation { createComment(entityId: ${about}, entityType: ${entityType}, comment: "Yes", parentId: ${id}) { id } }`, mia);
  assert.equal((await reply(entityId + 1)).body.errors?.[0]?.extensions?.code, '422');
  assert.equal((await reply(entityId)).body.errors, undefined);
});

test('a refresh token serves once, and other requests go on with the older access token', async () => {
  const first = (await login())!;
  const renew = (refreshToken: string) => post<Tokens>('/auth/refresh-token', { refreshToken });
  const { status, body: second } = await renew(first.refresh_token);
  assert.equal(status, 200);
  // Comparing the list of keys also fixes their order and rules out additional fields.
  assert.deepEqual(Object.keys(second), ['token_type', 'access_token', 'refresh_token', 'expires_in']);
  assert.equal((await renew(first.refresh_token)).status, 401);
  // Requests that were already under way with the first access token must not fail because another
  // one renewed the tokens.
  for (const { access_token } of [first, second]) assert.equal((await ask(whoAmI, `Bearer ${access_token}`)).status, 200);
  // The spent token was tried again above, and that attempt must not cost the holder the newer
  // refresh token.
  assert.equal((await renew(second.refresh_token)).status, 200);
  assert.equal((await renew('')).status, 401);
});

test('a follower is announced to the one who is followed, and to nobody without a valid token', async () => {
  const client = createClient({ url: `${backend.url.replace('http', 'ws')}/graphql`, webSocketImpl: WebSocket });
  // The token travels in the variables of each subscription and not with the connection, so a
  // single socket can serve a made-up token and then June's.
  const listen = (authToken: string) =>
    client.iterate({
      query:
        'subscription ($userParams: UserSubscriptionParams) { followerNotification(userParams: $userParams) { author { firstName } } }',
      variables: { userParams: { authToken } },
    });

  // The refusal arrives as an ordinary result with `errors`; the iterator does not throw.
  const { value: refusal } = await listen('Bearer made-up').next();
  assert.equal(refusal?.errors?.[0]?.extensions?.code, '401');

  const june = backend.control.account('june@example.com');
  // Kept as a promise and not awaited here, since it settles only when news comes, and that takes
  // the mutation further down. Awaiting it now would wait forever.
  const message = listen(await signIn('june@example.com')).next();
  // The socket keeps the order, so with this answer the subscription is open.
  await client.iterate({ query: '{ __typename }' }).next();
  // June is the one followed, and `signIn()` below makes Mia the follower, which is why the
  // message names Mia as its author.
  const follow = `mutation { updateFlag(uuid: "${june.user.uuid}", type: FollowUser, flagged: true) { flagged } }`;
  await ask(follow, await signIn());
  assert.deepEqual((await message).value, { data: { followerNotification: { author: { firstName: 'Mia' } } } });
  await client.dispose();
});

test('every kind of news is told live to the person whom it concerns', async () => {
  const { content, people } = backend.state;
  const author = 'grace.whitlock@example.com';
  const comment = String(people.comments[0]!.id);
  // Each row pairs a subscription with the news that should reach it. Some fields give back the id
  // they were told, others look it up: '9701' is the first certificate key, so its name is
  // 'Service with Heart', and the author's mail address becomes 'Grace'.
  const cases: [field: string, selection: string, news: News, expected: unknown][] = [
    ['lessonCreated', 'id', { type: 'CourseCreated', id: content.lessons[0]!.teaser.id }, { id: content.lessons[0]!.teaser.id }],
    ['eventNotification', 'event { id }', { type: 'EventCancel', id: '6001' }, { event: { id: '6001' } }],
    ['commentNotification', 'commentId', { type: 'ContentCommentLiked', id: comment, author }, { commentId: comment }],
    ['postNotification', 'postId', { type: 'PostLiked', id: '6', author }, { postId: '6' }],
    ['followerNotification', 'author { firstName }', { type: 'UserFollowed', author }, { author: { firstName: 'Grace' } }],
    ['badgesReceived', 'name', { type: 'BadgeAssigned', id: '9601' }, { name: 'First Steps' }],
    ['certificateReceived', 'name', { type: 'UserCertificateAssigned', id: '9701' }, { name: 'Service with Heart' }],
    [
      'rankAchieved',
      'userRankInfo { currentRank { name } }',
      { type: 'RankAchieved', id: '4276' },
      { userRankInfo: { currentRank: { name: 'Opal' } } },
    ],
    ['giftAchieved', 'rankId', { type: 'GiftAchieved', id: '4276' }, { rankId: '4276' }],
  ];
  // Here the token is given once for the whole connection, and every subscription on it counts as
  // Mia's.
  const connectionParams = { authToken: await signIn() };
  const client = createClient({ url: `${backend.url.replace('http', 'ws')}/graphql`, webSocketImpl: WebSocket, connectionParams });
  // All subscriptions are started before any news is told, because news told earlier could be
  // missed. The plain query after them is answered once they are open.
  const messages = cases.map(([field, selection]) => client.iterate({ query: `subscription { ${field} { ${selection} } }` }).next());
  await client.iterate({ query: '{ __typename }' }).next();
  for (const [, , news] of cases) backend.control.tell('mia@example.com', news);
  // `Promise.all` keeps the order of the cases, whichever message arrives first, so the results
  // line up with the expected values. News that never comes leaves its promise pending instead of
  // failing an assertion.
  const heard = (await Promise.all(messages)).map(({ value }) => value as unknown);
  assert.deepEqual(
    heard,
    cases.map(([field, , , expected]) => ({ data: { [field]: expected } })),
  );
  await client.dispose();
});

test('a link sent by mail sets a new password once', async () => {
  // The uid 8 is June's id among the seeded accounts, and the letter below is addressed to her as
  // well.
  const reset = (hash: string, timestamp: number) =>
    ask<{ resetUserPassword: { status: string } }>(
      `mutation { resetUserPassword(uid: "8", hash: "${hash}", timestamp: ${timestamp}, password: "Another-pass2") { status } }`,
    ).then(({ body }) => body.data?.resetUserPassword.status);
  await ask('mutation { resendUserPasswordResetEmail(mail: "june@example.com") { status } }');
  // The newest letter stands last, and its hash and timestamp are what the link in the mail would
  // carry.
  const { hash, timestamp } = backend.state.people.letters.at(-1)!;
  // The wrong hash comes first to show that a failed attempt does not use up the link: the right
  // one is still 'Valid' afterwards and 'ExpiredError' on its second use.
  assert.equal(await reset('broken', timestamp), 'HashError');
  assert.equal(await reset(hash, timestamp), 'Valid');
  assert.equal(await reset(hash, timestamp), 'ExpiredError');
  assert.ok(await login('june@example.com', 'Another-pass2'));
});

test('the record store takes a statement once, and a passed module moves its lesson', async () => {
  const authorization = await signIn();
  // Hides the `send` declared above for the length of this test. The extra headers come last, so a
  // case can blank the token or the version.
  const send = (statement: unknown, headers: Record<string, string> = {}) =>
    post('/lrs/statements', statement, { authorization, 'x-experience-api-version': '1.0.3', ...headers });
  // Nothing done and no prerequisites mean that progress starts at 0 and that one passed module is
  // enough to show in it.
  const lesson = backend.state.content.lessons.find(
    ({ modules, done, prerequisites }) => modules.length > 0 && done === 0 && !prerequisites.length,
  )!;
  const { uuid } = lesson.modules[0]!;
  // The id is created once and reused, because the repeat and the conflict below depend on sending
  // the same one. The module's uuid appears both in the object and as the registration.
  const statement = {
    id: randomUUID(),
    actor: { mbox_sha1sum: '0'.repeat(40) },
    verb: { id: 'http://adlnet.gov/expapi/verbs/passed' },
    object: { objectType: 'Activity', id: `http://${uuid}` },
    context: { registration: uuid },
  };
  const progress = async () => {
    const { body } = await ask<{ lessonDetailsBFF: { progress: number } }>(
      `{ lessonDetailsBFF(id: "${lesson.teaser.id}") { progress } }`,
      authorization,
    );
    return body.data?.lessonDetailsBFF.progress;
  };

  // Each row spoils one thing and leaves the rest valid, so its status can be put down to that one
  // thing.
  const refused: [unknown, Record<string, string>, number][] = [
    [statement, { authorization: '' }, 401],
    [statement, { 'x-experience-api-version': '' }, 400],
    [{ ...statement, actor: {} }, {}, 400],
    [{ ...statement, verb: { id: 'passed' } }, {}, 400],
    ['no statement', {}, 400],
  ];
  for (const [body, headers, status] of refused) assert.equal((await send(body, headers)).status, status);
  assert.equal(await progress(), 0);
  // Counts the whole store, so no earlier test may leave a statement in it.
  assert.equal(backend.state.people.statements.size, 0);

  assert.deepEqual(await send(statement), { status: 200, body: [statement.id] });
  // Sending the same statement again gets the same answer, so a client may repeat a request whose
  // answer was lost. The same id with another verb is a conflict and gets 409.
  assert.deepEqual(await send(statement), { status: 200, body: [statement.id] });
  assert.equal((await send({ ...statement, verb: { id: 'http://adlnet.gov/expapi/verbs/failed' } })).status, 409);
  // Common libraries name a statement in its address alone.
  const put = (id: string) =>
    fetch(`${backend.url}/lrs/statements?statementId=${id}`, {
      method: 'PUT',
      headers: { authorization, 'x-experience-api-version': '1.0.3' },
      body: JSON.stringify({ ...statement, id: undefined }),
    });
  // `JSON.stringify` leaves out the undefined id, so the address is its only source. The known
  // statement gets 204 without being stored again, and an empty id gets 400.
  assert.deepEqual([(await put(statement.id)).status, (await put('')).status], [204, 400]);
  assert.equal(backend.state.people.statements.size, 1);
  // The repeats must not count twice: one module of three, for example, gives 33.
  assert.equal(await progress(), Math.round(100 / lesson.modules.length));
});

test('an uploaded picture becomes the photo of its owner', async () => {
  const authorization = await signIn();
  const form = new FormData();
  form.append('image', new Blob(['picture'], { type: 'image/jpeg' }), 'avatar.jpg');
  form.append('type', 'avatar');
  // `fetch` sets the multipart content type and its boundary itself, so no content type may be
  // given here. The form can be sent twice because sending does not use it up.
  const upload = (headers: Record<string, string>) => fetch(`${backend.url}/upload/user-photo`, { method: 'POST', headers, body: form });
  assert.equal((await upload({})).status, 401);
  assert.equal((await upload({ authorization })).status, 200);
  const { body } = await ask<{ currentUserBFF: { photo: { url: string } } }>('{ currentUserBFF { photo { url } } }', authorization);
  // The picture is fetched without a token, as an image element in a page would do it.
  assert.equal(await (await fetch(body.data!.currentUserBFF.photo.url)).text(), 'picture');
});

test('the pages that events lead to are there', async () => {
  const { body } = await ask<{ eventsBFF: { items: object[] } }>('{ eventsBFF { items { joinLink addressLink } } }', await signIn());
  const links = new Set(body.data?.eventsBFF.items.flatMap((links) => Object.values(links) as (string | null)[]));
  // Events without a link give null, which the set would otherwise count as an entry. If the query
  // fails, the set is empty and the count of 2 below catches it.
  links.delete(null);
  assert.equal(links.size, 2);
  for (const link of links) assert.equal((await fetch(link!)).status, 200, link!);
});

test('whoever is blocked is let in no more, and nothing new takes the place of what was deleted', async () => {
  const comment = 'mutation { createComment(entityId: 1, entityType: Node, comment: "Well said") { id } }';
  const { access_token, refresh_token } = (await login('grace.whitlock@example.com'))!;
  const authorization = `Bearer ${access_token}`;
  // Both comments are written with the same text by the same person, so only the id can tell them
  // apart.
  const write = async () => (await ask<{ createComment: { id: string } }>(comment, authorization)).body.data!.createComment;
  const first = await write();
  await ask(`mutation { deleteComment(commentId: ${first.id}) { success } }`, authorization);
  // An id taken from the length of the list would fail here, because deleting the first comment
  // makes that number free again.
  assert.notEqual((await write()).id, first.id);

  // Both tokens were issued before the block, so the refusals below show that the status is
  // checked on use and not only at sign-in. Grace stays blocked for any test added after this one.
  backend.control.changeUser('grace.whitlock@example.com', { status: 'Blocked' });
  assert.equal((await ask(whoAmI, authorization)).status, 401);
  assert.equal((await post('/auth/refresh-token', { refreshToken: refresh_token })).status, 401);
});
