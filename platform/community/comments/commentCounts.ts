import type { ApolloClient, OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent, useSyncExternalStore } from 'react';
import { Bundle, EntityType, type Maybe } from '@/platform/api/generated/schema';
import {
  ArticleCommentsCountDocument,
  CommentsCountDocument,
  LessonCommentsCountDocument,
  PostCommentsCountDocument,
  ProductCommentsCountDocument,
  ResourceCommentsCountDocument,
} from '@/platform/api/operations';
import type { CommentedEntity } from './commentEvents';
import { commentsEventSource } from './commentsEventSource';

type Item = { id: string; bundle?: Bundle | null } | null | undefined;
type Counted = Maybe<{ commentCount: Maybe<number> }>;

// A count that failed is no zero.
const options = { fetchPolicy: 'no-cache', context: { needsAll: true } } as const;

async function ask<Data extends Record<string, Counted>, Variables extends OperationVariables>(
  client: ApolloClient,
  query: TypedDocumentNode<Data, Variables>,
  variables: Variables,
): Promise<number> {
  const { data } = await client.query<Data>({ query: query as TypedDocumentNode<Data>, variables, ...options });
  return Object.values(data ?? {})[0]?.commentCount ?? 0;
}

// Each gives the way to ask how many comments there are now.

export function useArticleCommentsCount(article: Item): () => Promise<number> {
  const client = useApolloClient();
  return async () => (article ? ask(client, ArticleCommentsCountDocument, { id: article.id, bundle: article.bundle }) : 0);
}

export function useLessonCommentsCount(lesson: Item): () => Promise<number> {
  const client = useApolloClient();
  return async () => (lesson ? ask(client, LessonCommentsCountDocument, { id: lesson.id, bundle: lesson.bundle }) : 0);
}

export function useProductCommentsCount(product: Item): () => Promise<number> {
  const client = useApolloClient();
  return async () => (product ? ask(client, ProductCommentsCountDocument, { id: product.id }) : 0);
}

export function useResourceCommentsCount(resource: Item): () => Promise<number> {
  const client = useApolloClient();
  return async () => (resource && resource.bundle !== Bundle.Rsm ? ask(client, ResourceCommentsCountDocument, { id: resource.id }) : 0);
}

export function usePostCommentsCount(id: string): () => Promise<number> {
  const client = useApolloClient();
  return () => ask(client, PostCommentsCountDocument, { id });
}

/** For a page whose item doesn't say */
export function useEntityCommentsCount(entityId: number, entityType: EntityType): () => Promise<number> {
  const client = useApolloClient();
  return async () => {
    const variables = { entityId, entityType };
    const { data } = await client.query({ query: CommentsCountDocument, variables, ...options });
    return data?.nextPage?.meta?.total ?? 0;
  };
}

/** Tells all who show how many comments there are on something. */
export async function reportCount(entity: CommentedEntity, countComments: () => Promise<number>): Promise<void> {
  const askedAt = performance.now();
  try {
    commentsEventSource.updateCommentsCount(entity, await countComments(), askedAt);
  } catch (error) {
    console.warn('The comments are not counted', error);
  }
}

/** Counts the comments on something once, for all who show their number. */
export function useCommentsCount(entityId: number, entityType: EntityType): void {
  const countComments = useEntityCommentsCount(entityId, entityType);
  const count = useEffectEvent(() => reportCount({ entityId, entityType }, countComments));
  useEffect(() => void count(), []);
}

/** Takes in what an answer of the backend says of its items, wherever they stand in it. */
export function hearCommentCounts(part: unknown, askedAt: number): void {
  if (typeof part !== 'object' || part === null) return;
  const { __typename, id, commentCount } = part as { __typename?: string; id?: string; commentCount?: number | null };
  const entityId = Number(id);
  if (entityId && typeof commentCount === 'number') {
    const entityType = __typename === 'PostDTO' ? EntityType.SocialPost : EntityType.Node;
    commentsEventSource.updateCommentsCount({ entityId, entityType }, commentCount, askedAt);
  }
  for (const value of Object.values(part)) hearCommentCounts(value, askedAt);
}

const subscribe = (onChange: () => void) => commentsEventSource.add({ updateCommentsCount: onChange });

/** How many comments there are by the latest news, or as the item itself says where there are none */
export const useLiveCommentsCount = (entityId: string | number, commentCount?: number | null, entityType: EntityType = EntityType.Node) =>
  useSyncExternalStore(subscribe, () => commentsEventSource.getCount({ entityId: Number(entityId), entityType }) ?? commentCount ?? 0);
