import type { Content } from '../content/index.ts';
import type { createMessages } from '../messages.ts';
import type { People } from './index.ts';

/** People, what they learn from, and the line on which they hear of it. */
export type Society = { content: Content; people: People; messages: ReturnType<typeof createMessages> };
