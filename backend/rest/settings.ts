/*
 * Serves the settings that the app reads over REST: the build it needs, the brand and the feature
 * toggles. They are taken from the state with each request, so a changed setting shows in the next
 * answer.
 */
import { BrandUUID } from '../../platform/constants/brands.ts';
import { json, type Route } from '../routes.ts';

const brandUuids: string[] = Object.values(BrandUUID);

export const settingRoutes: Route[] = [
  { method: 'GET', path: '/generate_204', handle: () => new Response(null, { status: 204 }) },
  {
    method: 'GET',
    path: '/sites/default/files/mobile-versions.json',
    handle: ({ state }) => {
      const required = { version: state.settings.outdatedBuild, url: 'https://store.example/zaq' };
      return json({ 'com.zaq.academy': { android: required, ios: required } });
    },
  },
  {
    method: 'GET',
    path: '/brand-theme-settings/:uuid',
    // All known brands share one set of settings; the uuid only decides between an answer and a
    // 404.
    handle: ({ params, state }) =>
      brandUuids.includes(params.uuid!) ? json(state.settings.brand) : json({ message: 'There is no such brand' }, 404),
  },
  { method: 'GET', path: '/feature-toggles', handle: ({ state }) => json(state.settings.featureToggles) },
];
