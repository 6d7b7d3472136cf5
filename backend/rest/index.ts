/*
 * Joins the routes of the REST modules into the one list that the server searches, ahead of its
 * control routes.
 */
import { contentRoutes } from '../content/routes.ts';
import type { Route } from '../routes.ts';
import { identityRoutes } from './identityProvider.ts';
import { eventPartnerRoutes } from './partners.ts';
import { photoRoutes } from './photos.ts';
import { recordStoreRoutes } from './recordStore.ts';
import { settingRoutes } from './settings.ts';
import { tokenRoutes } from './tokens.ts';
import { translationRoutes } from './translations.ts';
import { videoRoutes } from './videoService.ts';

/**
 * The order counts where two paths fit the same request: `findRoute` takes the first.
 */
export const restRoutes: Route[] = [
  ...settingRoutes,
  ...tokenRoutes,
  ...translationRoutes,
  ...photoRoutes,
  ...identityRoutes,
  ...eventPartnerRoutes,
  ...recordStoreRoutes,
  ...videoRoutes,
  ...contentRoutes,
];
