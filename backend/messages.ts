import { createPubSub } from 'graphql-yoga';
import type { Subscription } from '../platform/api/generated/schema.ts';

type Field = Exclude<keyof Subscription, '__typename'>;

/** Live messages go to one person: the topic is the subscription's field, with the user's id. */
export type Messages = { [Name in Field]: [userId: string, message: NonNullable<Subscription[Name]>] };

export const createMessages = () => createPubSub<Messages>();
