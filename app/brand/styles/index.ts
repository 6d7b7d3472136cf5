import type { PlatformStyles } from '@/platform/config/types/styles';
import { account } from './account';
import { catalogue } from './catalogue';
import { community } from './community';
import { content } from './content';
import { frames } from './frames';
import { home } from './home';
import { kit } from './kit';
import { learning } from './learning';

/** How this build changes the look of the platform's components. A property without a value leaves the component's own. */
export const platformStyles: PlatformStyles = {
  ...kit,
  ...frames,
  ...content,
  ...account,
  ...learning,
  ...home,
  ...catalogue,
  ...community,
};
