import { createContent, type Content } from './content/index.ts';
import { welcomeLearner } from './content/progress.ts';
import { createMessages } from './messages.ts';
import { accountOf } from './people/accounts.ts';
import { createPeople, type People } from './people/index.ts';
import { createSettings, type Settings } from './settings.ts';
import { tellEarlierNews } from './people/earlierNews.ts';

/** Everything that the sample backend knows. One backend holds one state, so that journeys run side by side. */
export type State = {
  /** Times in the state are relative to this moment, so that the sample content never ages. */
  startedAt: Date;
  /** Where the backend answers, once it listens; pictures and modules carry it. */
  address: string;
  messages: ReturnType<typeof createMessages>;
  settings: Settings;
  content: Content;
  people: People;
};

export function createState(): State {
  const startedAt = new Date();
  const content = createContent(startedAt);
  const people = createPeople(startedAt, content);
  const state: State = { startedAt, address: '', messages: createMessages(), settings: createSettings(), content, people };
  tellEarlierNews(state);
  // June has never been here.
  welcomeLearner(content, accountOf(people.accounts, 'june@example.com')!.user.id);
  return state;
}
