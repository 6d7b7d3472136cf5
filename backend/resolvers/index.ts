import { accounts } from './account.ts';
import { achievements } from './achievements.ts';
import { addresses } from './addresses.ts';
import { brands } from './brands.ts';
import { community } from './community.ts';
import { events } from './events.ts';
import { home } from './home.ts';
import { learning } from './learning.ts';
import { notifications } from './notifications.ts';
import { posts } from './posts.ts';
import { products } from './products.ts';
import { resources } from './resources.ts';
import { search } from './search.ts';
import type { Resolvers } from './types.ts';

/** One module per subject; createSchema merges them. */
export const resolvers: Resolvers[] = [
  accounts,
  achievements,
  addresses,
  brands,
  community,
  events,
  home,
  learning,
  notifications,
  posts,
  products,
  resources,
  search,
];
