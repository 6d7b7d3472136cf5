import { createHash } from 'node:crypto';
import { existsSync, readFileSync, statSync } from 'node:fs';
import { extname, join, normalize } from 'node:path';
import { fileURLToPath } from 'node:url';
import { sampleVideoAccount } from './videoAccount.ts';

const sampleFiles = fileURLToPath(new URL('./files', import.meta.url));

const types: Record<string, string> = {
  '.css': 'text/css',
  '.csv': 'text/csv; charset=utf-8',
  '.gif': 'image/gif',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.mp4': 'video/mp4',
  '.pdf': 'application/pdf',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.webm': 'video/webm',
  '.woff2': 'font/woff2',
};

/** Sample pictures, documents and videos; then, where a built app is served too, the app itself. */
export function serveFile(request: Request, url: URL, appFolder?: string): Response {
  const path = normalize(decodeURIComponent(url.pathname));
  for (const folder of [sampleFiles, appFolder]) {
    const file = folder && join(folder, path);
    // The app's own page goes out with its settings.
    const isAppPage = folder === appFolder && extname(path) === '.html';
    if (file && !isAppPage && statSync(file, { throwIfNoEntry: false })?.isFile()) return sendFile(request, file);
  }
  const wantsPage = request.headers.get('accept')?.includes('text/html');
  return appFolder && wantsPage ? sendApp(appFolder, url) : new Response('Not found', { status: 404 });
}

function sendFile(request: Request, file: string) {
  const isPacked = /\bbr\b/.test(request.headers.get('accept-encoding') ?? '') && existsSync(`${file}.br`);
  const content = readFileSync(isPacked ? `${file}.br` : file);
  const etag = `"${createHash('md5').update(content).digest('hex')}"`;
  const headers = {
    etag,
    ...(isPacked && { 'content-encoding': 'br' }),
    'content-type': types[extname(file).toLowerCase()] ?? 'application/octet-stream',
    'accept-ranges': 'bytes',
    // The names of the app's scripts and fonts change with their content; browsers keep them.
    ...(/[.-][\da-f]{32}\.\w+$/.test(file) && { 'cache-control': 'public, max-age=31536000, immutable' }),
  };
  const range = /^bytes=(\d+)-(\d*)$/.exec(request.headers.get('range') ?? '');
  // The rest of what is another file by now is of no use.
  if (!range || (request.headers.get('if-range') ?? etag) !== etag) return new Response(content, { headers });
  const first = Number(range[1]);
  const last = range[2] ? Math.min(Number(range[2]), content.length - 1) : content.length - 1;
  if (first > last) return new Response(null, { status: 416, headers: { 'content-range': `bytes */${content.length}` } });
  return new Response(content.subarray(first, last + 1), {
    status: 206,
    headers: { ...headers, 'content-range': `bytes ${first}-${last}/${content.length}` },
  });
}

/** What an app needs to know to live from this backend */
export const settingsFor = (origin: string) => ({
  ENVIRONMENT: 'dev',
  API_BFF_URL: origin,
  WS_BFF_URL: `${origin.replace('http', 'ws')}/graphql`,
  API_URL: origin,
  WEB_URL: origin,
  FR_URL: origin,
  REACHABILITY_URL: `${origin}/generate_204`,
  VERSIONS_URL: `${origin}/sites/default/files/mobile-versions.json`,
  BRIGHTCOVE_ACCOUNT_ID: sampleVideoAccount.accountId,
  BRIGHTCOVE_POLICY_KEY: sampleVideoAccount.policyKey,
  BRIGHTCOVE_CLIENT_ID: sampleVideoAccount.clientId,
  BRIGHTCOVE_SECRET_KEY: sampleVideoAccount.secretKey,
  BRIGHTCOVE_OAUTH_URL: `${origin}/video/access_token`,
  BRIGHTCOVE_API_URL: `${origin}/video`,
  BRIGHTCOVE_PLAYBACK_URL: `${origin}/video/playback`,
});

/** The app takes its settings from the page, so that one build serves every port. */
function sendApp(appFolder: string, url: URL) {
  const settings = settingsFor(url.origin);
  const page = readFileSync(join(appFolder, 'index.html'), 'utf8').replace(
    '<head>',
    `<head><script>window.appSettings = ${JSON.stringify(settings).replaceAll('<', '\\u003c')};</script>`,
  );
  return new Response(page, { headers: { 'content-type': 'text/html; charset=utf-8' } });
}
