/*
 * Describes a REST route and finds the one that fits a request. `findRoute` tries the routes in
 * order, and `matchPath` compares the paths part by part and collects the named values. Without a
 * match the result is undefined, and the caller decides what to answer.
 */
import type { State } from './state.ts';

export type RouteCall = {
  request: Request;
  url: URL;
  /** The values of the path's named groups: `/translations/:language` gives `params.language`. */
  params: Record<string, string>;
  state: State;
};

export type Route = {
  method: 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';
  path: string;
  handle: (call: RouteCall) => Response | Promise<Response>;
};

export const json = (body: unknown, status = 200, headers: Record<string, string> = {}) =>
  new Response(JSON.stringify(body), { status, headers: { 'content-type': 'application/json', ...headers } });

export function findRoute(routes: Route[], method: string, pathname: string) {
  for (const route of routes) {
    // Whoever asks for the head of an answer gets that of the whole one.
    if (route.method !== method && !(method === 'HEAD' && route.method === 'GET')) continue;
    const params = matchPath(route.path, pathname);
    // A path without named groups gives an empty object, which still counts as a match.
    if (params) return { route, params };
  }
  return undefined;
}

function matchPath(pattern: string, pathname: string) {
  const wanted = pattern.split('/');
  const given = pathname.split('/');
  // A slash at the end adds an empty part, so `/translations/en/` doesn't fit
  // `/translations/:language`.
  if (wanted.length !== given.length) return undefined;
  const params: Record<string, string> = {};
  for (const [index, part] of wanted.entries()) {
    const value = given[index]!;
    // Decoded after splitting, so `a%2Fb` stays one value, `a/b`. Broken encoding would throw
    // here; the server refuses such paths earlier.
    if (part.startsWith(':')) params[part.slice(1)] = decodeURIComponent(value);
    else if (part !== value) return undefined;
  }
  return params;
}
