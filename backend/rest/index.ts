import { contentRoutes } from '../content/routes.ts';
import type { Route } from '../routes.ts';

export const restRoutes: Route[] = [
  { method: 'GET', path: '/generate_204', handle: () => new Response(null, { status: 204 }) },
  ...contentRoutes,
];
