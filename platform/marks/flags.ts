import { type ApolloClient, gql, type TypedDocumentNode } from '@apollo/client';
import { debounce } from 'es-toolkit/function';
import type { FlagType } from '@/platform/api/generated/schema';
import { type FlagStatusQuery, UpdateFlagDocument } from '@/platform/api/operations';
import { isTokenRefused } from '@/platform/api/links/errorLink';
import { isRefusal } from '@/platform/auth/isRefusal';
import { addReadyListener } from '@/platform/device/connectivity';
import { getLogin } from '@/platform/storage/owner';
import { afterInteractions } from '@/platform/utils/afterInteractions';
import { expectMarks, type FlagStatus } from './marks';

/** More flags than this are asked for in several requests. */
const LIMIT = 50;

type Gathered = { client: ApolloClient; type: FlagType; uuids: Set<string> };
let gathered: Gathered[] = [];

/** Asks for a flag. What controls ask for at one time becomes one request, and so does what a list draws bit by bit after its first cards. */
export function requestFlag(client: ApolloClient, type: FlagType, uuid: string): void {
  const open = gathered.find((group) => group.client === client && group.type === type && group.uuids.size < LIMIT);
  if (open) open.uuids.add(uuid);
  else gathered.push({ client, type, uuids: new Set([uuid]) });
  loadSoon();
}

/** Milliseconds without a new control after which a list counts as drawn */
const REST = 300;
const loadSoon = debounce(
  () =>
    afterInteractions(() => {
      const groups = gathered;
      gathered = [];
      for (const group of groups) void load(group);
    }),
  REST,
  { edges: ['leading', 'trailing'] },
);

type Answers = Partial<Record<string, FlagStatusQuery['flagStatus']>>;

async function load({ client, type, uuids }: Gathered): Promise<void> {
  const takeIn = expectMarks(type);
  const login = getLogin();
  const asked = [...uuids];
  const query = gql`
    query FlagStatus($type: FlagType!, ${asked.map((_, index) => `$uuid${index}: String!`).join(', ')}) {
      ${asked.map((_, index) => `flag${index}: flagStatus(uuid: $uuid${index}, type: $type) { count flagged uuid }`).join('\n')}
    }
  ` as TypedDocumentNode<Answers>;
  const variables = { type, ...Object.fromEntries(asked.map((uuid, index) => [`uuid${index}`, uuid])) };
  const answer = client.query({ query, variables, fetchPolicy: 'no-cache', errorPolicy: 'all' });
  const data = await answer.then((result) => result.data as Answers | undefined).catch(() => undefined);
  takeIn(asked.map((uuid, index) => [uuid, data?.[`flag${index}`] ?? undefined]));
  if (data) return;
  // Home stays open all day, and its hearts with it.
  const stopListening = addReadyListener(() => {
    stopListening();
    if (login === getLogin()) for (const uuid of asked) requestFlag(client, type, uuid);
  });
}

/** The backend has answered, and changed nothing. */
export class FlagRefused extends Error {}

/** Only the backend's own word counts as done. */
export async function updateFlag(client: ApolloClient, type: FlagType, uuid: string, flagged: boolean): Promise<FlagStatus> {
  const variables = { uuid, type, flagged };
  const { data, error } = await client.mutate({ mutation: UpdateFlagDocument, variables, fetchPolicy: 'no-cache', errorPolicy: 'all' });
  // It is as it was asked for, also where the answer can't say so.
  if (data?.updateFlag) return { ...data.updateFlag, flagged: data.updateFlag.flagged ?? flagged };
  // Where it did not take the token, it has not looked at the flag.
  const isRefused = !error || (isRefusal(error) && !isTokenRefused(error));
  throw isRefused ? new FlagRefused(error?.message) : error;
}
