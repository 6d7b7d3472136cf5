import type { PlatformConstants } from '@/platform/config/types/constants';
import { account } from './account';
import { analytics } from './analytics';
import { cards } from './cards';
import { community } from './community';
import { content } from './content';
import { frame } from './frame';
import { home } from './home';
import { listings } from './listings';

/** How the platform's components behave in this build */
export const platformConstants = {
  ...frame,
  ...cards,
  ...listings,
  ...home,
  ...content,
  ...account,
  ...community,
  ...analytics,
} satisfies PlatformConstants;
