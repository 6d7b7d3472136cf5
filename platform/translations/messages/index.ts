import { accountMessages } from './account';
import { commonMessages } from './common';
import { communityMessages } from './community';
import { contentMessages } from './content';
import { discoveryMessages } from './discovery';
import { eventMessages } from './events';
import { homeMessages } from './home';
import { languageMessages } from './languages';
import { learningMessages } from './learning';
import { roleMessages } from './roles';

type Messages = typeof accountMessages &
  typeof commonMessages &
  typeof communityMessages &
  typeof contentMessages &
  typeof discoveryMessages &
  typeof eventMessages &
  typeof homeMessages &
  typeof languageMessages &
  typeof learningMessages &
  typeof roleMessages;

/**
 * The app's English texts. A translation that lacks a key shows the text from here.
 * A key may have variants for a brand, for builds of one brand (`.mono`) and for phones (`.mobile`), which the look-up prefers.
 * Put together by a call, because V8 takes sixty times as long to spread so many keys, at every start.
 */
export const defaultTranslations: Messages = Object.assign(
  {},
  accountMessages,
  commonMessages,
  communityMessages,
  contentMessages,
  discoveryMessages,
  eventMessages,
  homeMessages,
  languageMessages,
  learningMessages,
  roleMessages,
);

export type MessageKey = keyof Messages;
