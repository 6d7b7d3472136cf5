/*
 * Sends the app's GraphQL operations to a running sample backend and demands that none is refused.
 * The `.graphql` files are joined, split into one document per operation and paired with
 * variables, from a table or else made from the schema. Queries and mutations go over HTTP,
 * subscriptions over a WebSocket, to one backend that the tests share. Only errors without a path
 * count there, so a resolver that fails on a sample id does not fail a test. The token from Login
 * is kept for the HTTP requests after it.
 */
import assert from 'node:assert/strict';
import { readdirSync, readFileSync } from 'node:fs';
import { after, before, test } from 'node:test';
import {
  type GraphQLFormattedError,
  type GraphQLInputType,
  isEnumType,
  isInputObjectType,
  isListType,
  isNonNullType,
  isRequiredInputField,
  Kind,
  type OperationDefinitionNode,
  parse,
  print,
  separateOperations,
  typeFromAST,
  visit,
} from 'graphql';
import { createClient } from 'graphql-ws';
import { WebSocket } from 'ws';
import { resolvers } from './resolvers/index.ts';
import { schema } from './schema.ts';
import { type Backend, startBackend } from './server.ts';

/**
 * Pieces that the rows below share. Where a row uses shorthand, as in `{ page }`, the constant's
 * name is also the name of the variable sent, so renaming it changes the request.
 */
const page = { offset: 0, limit: 12 };
const newest = { by: 'Created', dir: 'DESC' };
const titles = { by: 'Title', dir: 'ASC' };
const comment = { entityId: 1001, entityType: 'Node' };
const mail = 'mia@example.com';
const password = 'Sample-pass1';
const link = { uid: '1', hash: 'sample-hash', timestamp: 1_700_000_000 };
const target = { filters: { target: 'Video' } };
const user = { userId: '1' };
const like = { uuid: 'sample-uuid', type: 'Like' };
const place = { userData: { city: '10001', door: '30001', retailer: '20001', retailerType: '29001' }, excludeType: ['GiftAchieved'] };
const targeting = { language: 'en', platform: 'multi', brand: ['1'], location: ['1', '11'], countries: ['11'], regions: ['1'] };
/**
 * Subscriptions get their token and targeting through variables, not through a header.
 */
const listener = { userParams: { authToken: 'Bearer sample', targeting } };

/** What the app really sends. Operations without a row get the least that their types demand. */
const variables: Record<string, Record<string, unknown>> = {
  Login: { credentials: { username: mail, password } },
  GetUserInfo: { email: mail },
  UserVerification: { email: mail, password, isSso: false },
  ValidateResetLink: link,
  ResetUserPassword: { ...link, password },
  ConfirmUserEmail: { ...link, uid: 1 },
  ResendUserEmail: { mail, uid: 1 },
  ResendUserPasswordResetEmail: { mail },
  UpdateUserPassword: { oldPassword: password, newPassword: password },
  RegistrationCode: { code: 'SAMPLE' },
  RegistrationCodeRole: { code: 'SAMPLE' },
  RegistrationInitData: { isSSO: false, ignoreBrandsTargeting: true },
  register: {
    data: {
      mail: 'new@example.com',
      firstName: 'Noa',
      lastName: 'Lind',
      pass: password,
      brand: [1],
      location: [11],
      language: 'en',
      terms: true,
    },
  },
  JobDataInitData: { page },

  UpdateCurrentUser: { data: { mail, description: 'Hello', brand: [1], location: [11], state: null, city: 10001, eDemoId: null } },
  Countries: { page },
  Cities: { filters: { country: ['11'] }, page },
  Retailers: { filters: { city: '10001', country: ['11'], retailersBrands: ['1'] }, page },
  Doors: { filters: { city: '10001', retailer: '20001', retailersBrands: ['1'] }, page },
  PageOptionBrands: { page },

  LessonDetails: { id: '2001', bundle: 'Course', clientLanguage: 'en' },
  CourseProgressChanged: {
    ...{
      uuid: 'sample-uuid',
      bundle: 'Course',
      isLockModuleOrder: false,
      units: [],
      modules: [{ uuid: 'module', bundle: 'ArticulateFile' }],
    },
    ...listener,
  },
  Lessons: { page: { limit: 6 }, sorting: titles, facets: { BFF_FACET: ['excludeAll', 'inProgress'] } },
  HomePageLessons: { page: { limit: 5 }, sorting: { by: 'PromoteHome', dir: 'DESC' }, facets: { BFF_FACET: ['inProgress'] } },
  HomePageLessonsMeta: { facets: { BFF_FACET: ['completed'] } },
  LrsConfig: { clientLanguage: 'en' },
  MicrolearningDetails: { id: '8001' },
  MicrolearningProgress: { uuid: 'sample-uuid' },
  Surveys: { page, sorting: newest },

  Event: { id: '6001' },
  PageEvents: { page, sorting: { by: 'Date', dir: 'ASC' }, filters: { dateMin: '2024-01-01', dateMax: null } },
  FacetsEvents: { facets: { BFF_FACET: ['recorded'] } },
  subscribeEvent: { id: '6001', subscribe: true },

  Article: { id: '3001', bundle: 'Article' },
  ArticleUnit: { id: '4001', bundle: 'Video' },
  ProductDetails: { id: '1001' },
  ProductUnit: { id: '1001' },
  ResourceDetails: { id: '5001' },
  ResourceUnit: { id: '5001' },
  RsmDetails: { id: '9001' },
  ClientelingAssetsDetials: { id: '7001' },
  // One id may stand for a list of one.
  BrandLanding: { id: '1', brandId: '1', brandIds: '1' },
  BrandDetails: { id: '1' },
  ProductsLanding: { brandId: 'sample-uuid' },
  TechnicalInfo: { language: 'en' },

  PageSearch: { filters: { search: 'serum' }, facets: { bundle: ['product'] }, page, sorting: { by: 'SearchApiRelevance', dir: 'DESC' } },
  FacetsSearch: { filters: { search: 'serum' } },
  PageBlogs: { ...target, page, sorting: newest },
  FacetsBlogs: target,
  CategoryVideos: { facets: { videoCategory: ['1'] } },
  VideoCategories: { landingView: 'Carousels' },
  PageResources: { filters: { retail_operations: true }, page, sorting: titles },
  FacetsResources: { facets: { brand: ['1'] } },
  PageRsm: { filters: { retail_operations: true }, page, sorting: titles },
  PageLessons: { facets: { brand: ['1'] }, page, sorting: newest },
  PageProducts: { facets: { productCategory: ['1'] }, filters: { brand: ['1'] }, page, sorting: { by: 'PromoteBLP', dir: 'DESC' } },
  PageBookmarks: { facets: { bundle: ['product'] }, page, sorting: newest },
  FacetsBookmarks: { page },
  PageOfflinBookmarks: { page },
  UserBookmarks: { page },
  PageBadges: { page },
  PageClientelingAssets: { facets: { clientelingCategory: ['1'] }, page },
  ZaqList: { filters: {}, page },
  LeadershipList: { filters: {}, page },
  FacetsLeadershipList: { filters: {} },

  HomePage: {
    ...{ fetchBrands: true, fetchLessonsInProgress: true, fetchBlog: true, fetchProducts: true, fetchVideos: true, fetchBrand: true },
    ...{ brandId: '1', sorting: { by: 'PromoteHome', dir: 'DESC' } },
  },
  HomePageSocialMedia: { fetchSocialMedia: true, brandId: '1', socialMediaLimit: 7 },
  SocialPost: { postId: 1, brandId: '1' },
  HeroImages: { filters: { brand: '1' }, page },
  Taxonomies: { type: 'Consumer' },
  TaxonomiesCollection: { type: 'Collection' },
  MoreData: { language: 'en', withLeadership: true },
  PageBrands: { page: { offset: 0, limit: 15 } },
  CustomLanding: { pageType: 'LessonLanding' },
  Autocomplete: { search: 'ser' },

  PageComments: { ...comment, page: { offset: 0, limit: 5 } },
  CommentsCount: comment,
  ArticleCommentsCount: { id: '3001', bundle: 'Article' },
  LessonCommentsCount: { id: '2001', bundle: 'Course' },
  ProductCommentsCount: { id: '1001' },
  ResourceCommentsCount: { id: '5001' },
  PostCommentsCount: { id: '1' },
  CreateComment: { ...comment, comment: 'So helpful!' },
  EditComment: { commentId: 1, comment: 'Very helpful!' },
  DeleteComment: { commentId: 1 },
  FlagStatus: like,
  UpdateFlag: { ...like, flagged: true },

  SocialFeedPosts: { filters: { location: [], brand: ['1'], tagIds: [], userIds: [] }, page: { offset: 0, limit: 20 }, sorting: newest },
  Post: { id: '1' },
  CreatePost: { post: { post: 'Hello' } },
  UpdatePost: { id: '1', post: { post: 'Hello again' } },
  DeletePost: { id: '1' },
  FollowingsCount: user,
  FollowiersCount: user,
  Followers: { ...user, page },
  Following: { ...user, page },
  DeleteFollower: user,
  UserById: { id: '1' },
  LeaderboardSection: { location: 'Global' },
  Leaderboard: { location: 'Market', page },

  Notifications: { ...place, page },
  UnreadNotificationsCount: place,
  ReadNotifications: { ids: ['1'] },
  DeleteNotificationById: { ids: ['1'] },
  CommentNotification: listener,
  PostNotification: listener,
  OnFollowerNotification: listener,
  OnEventNotification: { userParams: { ...listener.userParams, targeting: { ...targeting, retailer: 20001, city: 10001, door: 30001 } } },
  LessonCreated: listener,
  OnBadgesReceived: listener,
  OnCertificateReceived: listener,
  OnRankAchieved: listener,
  OnGiftAchieved: listener,
};

/** The least that a type takes */
function makeValue(type: GraphQLInputType): unknown {
  // Unwrapped first, because the checks below look at the type itself and would not recognise it
  // inside its wrapper.
  if (isNonNullType(type)) return makeValue(type.ofType);
  // An empty list is valid even where the items may not be null, so the item type need not be
  // looked at.
  if (isListType(type)) return [];
  if (isEnumType(type)) return type.getValues()[0]!.name;
  if (isInputObjectType(type)) {
    // Required means not nullable and without a default. Leaving out the rest also ends the
    // recursion, since a valid schema has no input type that requires itself. With `id: ID!` and
    // `note: String` the result is `{ id: '1' }`.
    const required = Object.values(type.getFields()).filter(isRequiredInputField);
    return Object.fromEntries(required.map((field) => [field.name, makeValue(field.type)]));
  }
  // Only scalars are left here. ID, String and custom scalars fall through to the text `1`.
  return { Int: 1, Float: 1, Boolean: true }[type.name] ?? '1';
}

/**
 * Fills only the variables that an operation cannot go without: `$id: ID!, $limit: Int` gives `{
 * id: '1' }`. `typeFromAST` turns the written type into the schema's own, which `makeValue` needs;
 * for a name that the schema lacks it gives undefined, and `makeValue` then throws while the file
 * loads.
 */
const makeVariables = ({ variableDefinitions = [] }: OperationDefinitionNode) =>
  Object.fromEntries(
    variableDefinitions
      .filter(({ type, defaultValue }) => type.kind === Kind.NON_NULL_TYPE && !defaultValue)
      .map(({ variable, type }) => [variable.name.value, makeValue(typeFromAST(schema, type as never) as GraphQLInputType)]),
  );

/**
 * The slash at the end matters: without it, resolving a file name against this URL would replace
 * `operations` instead of going into it.
 */
const folder = new URL('../platform/api/operations/', import.meta.url);
const files = readdirSync(folder, { recursive: true, encoding: 'utf8' }).filter((name) => name.endsWith('.graphql'));
/**
 * The files are joined before parsing because an operation may use a fragment from another file.
 * Each separated document then holds one operation with just the fragments it needs. They are
 * keyed by operation name, so names must be unique across the files.
 */
const documents = Object.values(separateOperations(parse(files.map((name) => readFileSync(new URL(name, folder), 'utf8')).join('\n'))));
const operations = documents.map((document) => {
  // The name must exist, since it is the key into the table of variables and labels each refusal.
  const definition = document.definitions.find(({ kind }) => kind === Kind.OPERATION_DEFINITION) as OperationDefinitionNode;
  const operationName = definition.name!.value;
  // What stands beside the name is for the app's cache alone.
  const query = print(visit(document, { OperationDefinition: (operation) => ({ ...operation, directives: [] }) }));
  // A row replaces the generated values and is not merged with them, so it must hold every
  // variable that its operation requires.
  const request = { operationName, query, variables: variables[operationName] ?? makeVariables(definition) };
  return { kind: definition.operation, request };
});
type Operation = (typeof operations)[number]['request'];

let backend: Backend;
/**
 * Empty until Login has been answered; `send` reads it afresh for each request.
 */
let authorization = '';
// The backend's url is known only after this hook, so `backend` may be read inside tests but not
// while the file loads.
before(async () => void (backend = await startBackend()));
after(() => backend.close());

// Compares names only and sends nothing. Collecting the unanswered fields and comparing them with
// an empty list makes a failure show which ones they are.
test('somebody answers every question, wish and subscription that the schema has', () => {
  const roots = [schema.getQueryType()!, schema.getMutationType()!, schema.getSubscriptionType()!];
  // A resolver map may lack some of the three groups; spreading undefined adds nothing.
  const known = resolvers.flatMap(({ Query, Mutation, Subscription }) => Object.keys({ ...Query, ...Mutation, ...Subscription }));
  const fields = roots.flatMap((root) => Object.keys(root.getFields()));
  assert.deepEqual(
    fields.filter((name) => !known.includes(name)),
    [],
  );
});

test('the sample backend understands every query and mutation of the app', async () => {
  // The sort is stable, so apart from Login and Logout the operations keep the order of their
  // documents.
  const asked = operations.flatMap(({ kind, request }) => (kind === 'subscription' ? [] : [request])).sort((a, b) => turn(a) - turn(b));
  // Without this, a folder with no operations would pass the test with nothing sent.
  assert.ok(asked.length > 0);
  const refused: string[] = [];
  // One request at a time: sent together, the others would leave before Login has supplied the
  // token.
  for (const operation of asked) {
    const { data, errors } = await send(operation);
    // Joins the type and the token into one header value, in the form `Bearer abc`.
    if (operation.operationName === 'Login') authorization = `${data?.login?.token_type} ${data?.login?.access_token}`;
    refused.push(...refusals(operation, errors));
  }
  assert.deepEqual(refused, []);
});

test('the sample backend understands every subscription of the app', async () => {
  const client = createClient({ url: `${backend.url.replace('http', 'ws')}/graphql`, webSocketImpl: WebSocket });
  const subscriptions = operations.flatMap(({ kind, request }) => (kind === 'subscription' ? [request] : []));
  assert.ok(subscriptions.length > 0);
  const refused: string[] = [];
  for (const operation of subscriptions) {
    // Nothing is awaited here. An accepted subscription stays open and may never send a message,
    // so silence counts as success.
    client.subscribe(operation, {
      next: ({ errors }) => refused.push(...refusals(operation, errors)),
      // GraphQL errors arrive as an array and go through the same filter as above. Anything else,
      // such as a socket that closes, is a refusal in itself.
      error: (cause) =>
        refused.push(...(Array.isArray(cause) ? refusals(operation, cause) : [`${operation.operationName}: ${String(cause)}`])),
      complete: () => undefined,
    });
  }
  // The socket keeps the order, so what is refused has been refused by the time of this answer.
  const { value } = await client.iterate({ query: '{ __typename }' }).next();
  // Closed before the assertions, so that a failing one does not leave the socket open.
  await client.dispose();
  assert.deepEqual(refused, []);
  // Shows that the last query was really answered, so the empty list of refusals does not merely
  // come from a connection that said nothing.
  assert.deepEqual(value, { data: { __typename: 'Query' } });
});

/** An error without a path is about the request itself, not about finding its answer. */
const refusals = ({ operationName }: Operation, errors: readonly GraphQLFormattedError[] = []) =>
  errors.filter(({ path }) => !path).map(({ message }) => `${operationName}: ${message}`);

/**
 * Used as a difference in sorting: Login against any ordinary operation gives -1 - 0, which puts
 * it first, and Logout gives 1, which puts it last, when the token is no longer needed.
 */
const turn = ({ operationName }: Operation) => (operationName === 'Login' ? -1 : operationName === 'Logout' ? 1 : 0);

/**
 * The HTTP status is not looked at, because refusals are read from `errors` in the body. A body
 * that is not JSON makes this reject, which fails the test.
 */
async function send(operation: Operation) {
  const response = await fetch(`${backend.url}/graphql`, {
    method: 'POST',
    headers: { 'content-type': 'application/json', authorization },
    body: JSON.stringify(operation),
  });
  return (await response.json()) as { data?: { login?: Record<string, string> }; errors?: GraphQLFormattedError[] };
}
