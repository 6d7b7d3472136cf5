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

/**
 * The app's English texts. A translation that lacks a key shows the text from here.
 * A key may have variants for a brand, for builds of one brand (`.mono`) and for phones (`.mobile`), which the look-up prefers.
 */
export const defaultTranslations = {
  ...accountMessages,
  ...commonMessages,
  ...communityMessages,
  ...contentMessages,
  ...discoveryMessages,
  ...eventMessages,
  ...homeMessages,
  ...languageMessages,
  ...learningMessages,
  ...roleMessages,
};

export type MessageKey = keyof typeof defaultTranslations;
