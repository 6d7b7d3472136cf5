import { downloadFile, getDownloadAddress } from '@/platform/device/downloads';
import {
  appendToTextFile,
  deleteFile,
  documentsFolder,
  fileExists,
  listFolder,
  readTextFile,
  writeTextFile,
} from '@/platform/device/files';
import { setOnline } from '@/testing/connectivity';

jest.mock('@/platform/device/connectivity', () => require('@/testing/connectivity'));

test('files are written, grow, are listed by their folder and go with it', async () => {
  const folder = `${documentsFolder}/offline`;
  await appendToTextFile(`${folder}/a.txt`, 'one');
  await appendToTextFile(`${folder}/a.txt`, ' two');
  await writeTextFile(`${folder}/deep/b.txt`, 'b');
  await writeTextFile(`${folder}-other.txt`, 'stays');
  expect(await readTextFile(`${folder}/a.txt`)).toBe('one two');
  expect((await listFolder(folder)).sort()).toEqual(['a.txt', 'deep']);

  await deleteFile(folder);
  expect(await fileExists(folder)).toBe(false);
  expect(await listFolder(documentsFolder)).toEqual(['offline-other.txt']);
  await expect(readTextFile(`${folder}/a.txt`)).rejects.toThrow('no file');
});

test('a browser that stores no blobs keeps downloads all the same', async () => {
  const put = IDBObjectStore.prototype.put;
  const putting = jest.spyOn(IDBObjectStore.prototype, 'put').mockImplementation(function (this: IDBObjectStore, value, key) {
    if (value instanceof Blob) throw new DOMException('Error preparing Blob/File data to be stored in object store', 'UnknownError');
    return put.call(this, value, key);
  });
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response('\0film', { headers: { 'content-type': 'video/mp4' } }));
  // jsdom lacks it.
  Blob.prototype.arrayBuffer = async () => new TextEncoder().encode('film').buffer;
  URL.createObjectURL = (file) => `${(file as Blob).type} of ${(file as Blob).size} bytes`;
  await downloadFile('https://films.test/1.mp4', '/private/film.mp4', { signal: new AbortController().signal });
  expect(await getDownloadAddress('/private/film.mp4')).toBe('video/mp4 of 4 bytes');
  putting.mockRestore();
});

test('a browser that refuses its database keeps downloads until the page closes', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(indexedDB, 'open').mockImplementation(() => {
    throw new Error('Not in a private window');
  });
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response('\0film'));
  URL.createObjectURL = () => 'blob:film';
  jest.resetModules();
  const { downloadFile, getDownloadAddress } = require('./downloads') as typeof import('./downloads');
  await downloadFile('https://films.test/1.mp4', '/film.mp4', { signal: new AbortController().signal });
  expect(await getDownloadAddress('/film.mp4')).toBe('blob:film');
});

test.each([
  ['refused', 'answers whoever does not read it', () => Promise.resolve(new Response())],
  ['network', 'answers nobody', () => Promise.reject(new TypeError('Failed to fetch'))],
])('a download is %s where the host %s', async (reason, _, knock) => {
  jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation((_url, init) => (init?.mode === 'no-cors' ? knock() : Promise.reject(new TypeError('Failed to fetch'))));
  const download = downloadFile('https://files.test/1.pdf', '/1.pdf', { signal: new AbortController().signal });
  await expect(download).rejects.toMatchObject({ reason });
});

test.each([
  ['refused', '1.pdf', '<!doctype html><title>Your file is being checked</title>'],
  ['refused', '1.jpg', '<html><svg/>Blocked'],
  ['refused', '1.mp4', '\0\0\0\0\0\0'],
  ['refused', '1.jpg.webp', '<!doctype html>'],
  ['kept', '1.pdf', 'From a printer\n%PDF-1.7\n'],
  ['kept', '1.png', '<?xml version="1.0"?><svg/>'],
  ['kept', '1.jpg', 'RIFF\x10\0\0\0WEBPVP8 '],
  ['kept', 'pdf-guides', '<!doctype html>'],
])('it is %s what comes for %s: %s', async (end, name, text) => {
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => new Response(text));
  const download = downloadFile(`https://files.test/${name}`, `/${name}`, { signal: new AbortController().signal });
  if (end === 'kept') await download;
  else await expect(download).rejects.toMatchObject({ reason: end });
});

const film = '\0film'.repeat(100);

test.each<[end: string, host: string, status: number | 'dead' | 'late' | 'silent', headers: Record<string, string>]>([
  ['network', 'has more', 200, { 'content-length': '1000' }],
  ['network', 'is out of reach by now, like all others', 'dead', {}],
  ['network', 'answers only at the second question, and has more', 'late', { 'content-length': '1000' }],
  ['kept', 'alone is silent', 'silent', {}],
  ['network', 'is out of a proxy’s reach by now', 502, {}],
  ['kept', 'packs it', 200, { 'content-length': '1000', 'content-encoding': 'gzip' }],
  ['kept', 'packs it without a word', 200, { 'content-length': '523' }],
  ['kept', 'tells its length twice', 200, { 'content-length': '500, 500' }],
  ['network', 'has more, and says so twice', 200, { 'content-length': '1000, 1000' }],
  ['kept', 'sends a page', 200, { 'content-length': '1000', 'content-type': 'text/html' }],
  ['kept', 'refuses to tell', 405, { 'content-length': '1000' }],
])('a film that came without its length ends as %s where the host %s', async (end, _, status, headers) => {
  let questions = 0;
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (_url, init) => {
    if (init?.method !== 'HEAD') return new Response(film);
    if (typeof status === 'number') return new Response(null, { status, headers });
    if (status === 'late' && ++questions % 2 === 0) return new Response(null, { headers });
    throw new TypeError('Failed to fetch');
  });
  setOnline(status !== 'dead');
  const download = downloadFile('https://films.test/1.mp4', '/1.mp4', { signal: new AbortController().signal });
  if (end === 'kept') await download;
  else await expect(download).rejects.toMatchObject({ reason: end });
});

test.each([
  ['a page', '<!doctype html>'],
  ['half of it', film.slice(250)],
])('a film is asked for anew where the browser has kept %s in its place', async (_, kept) => {
  const asked = jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(
      async (_url, init) => new Response(init?.cache === 'no-cache' ? kept : film, { headers: { 'content-length': `${film.length}` } }),
    );
  asked.mockClear();
  await downloadFile('https://films.test/1.mp4', '/1.mp4', { signal: new AbortController().signal });
  expect(asked.mock.calls.map(([, init]) => init?.cache)).toEqual(['no-cache', 'reload']);
});
