/*
 * Serves the messages of one language, straight from its JSON file.
 */
import { createHash } from 'node:crypto';
import { readFileSync } from 'node:fs';
import type { Route, RouteCall } from '../routes.ts';

const languages = ['en', 'es', 'esLa', 'ja', 'ko', 'zhHans'];

function translation({ params }: RouteCall) {
  const { language } = params;
  // Checked before the file name is built, so that only a listed language is ever read from disk.
  if (!language || !languages.includes(language)) return new Response(null, { status: 404 });
  const messages = readFileSync(new URL(`../content/translations/${language}.json`, import.meta.url));
  // Made from the bytes of the file, so the tag stays the same until the messages change.
  const etag = `"${createHash('sha1').update(messages).digest('hex')}"`;
  return new Response(messages, { headers: { 'content-type': 'application/json; charset=utf-8', etag } });
}

export const translationRoutes: Route[] = [{ method: 'GET', path: '/translations/:language', handle: translation }];
