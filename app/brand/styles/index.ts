import type { PlatformStyles } from '@/platform/config/types/styles';
import { account } from './account';
import { catalogue } from './catalogue';
import { community } from './community';
import { content } from './content';
import { frames } from './frames';
import { home } from './home';
import { kit } from './kit';
import { learning } from './learning';

/**
 * How this build changes the look of the platform's components. A property that is present without a value counts: it takes
 * the component's own value away.
 */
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
