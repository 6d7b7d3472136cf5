import { createContent, type Content } from './content/index.ts';
import { createMessages } from './messages.ts';

/** Everything that the sample backend knows. One backend holds one state, so that journeys run side by side. */
export type State = {
  /** Times in the state are relative to this moment, so that the sample content never ages. */
  startedAt: Date;
  /** Where the backend answers, once it listens; pictures and modules carry it. */
  address: string;
  messages: ReturnType<typeof createMessages>;
  content: Content;
};

export function createState(): State {
  const startedAt = new Date();
  return { startedAt, address: '', messages: createMessages(), content: createContent(startedAt) };
}
