import { mkdtempSync, readdirSync, readFileSync, realpathSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';

// The package's native half on this machine's own files. Addresses reach it encoded, as they do on a phone.
jest.mock('../../node_modules/expo-file-system/build/ExpoFileSystem', () => {
  const fs = require('node:fs') as typeof import('node:fs');
  const { fileURLToPath, pathToFileURL } = require('node:url') as typeof import('node:url');
  class Entry {
    uri: string;
    constructor(uri: string) {
      this.uri = uri;
    }
    get path() {
      return fileURLToPath(this.uri);
    }
    get exists() {
      return fs.existsSync(this.path);
    }
    validatePath() {}
    delete() {
      fs.rmSync(this.path, { recursive: true });
    }
  }
  class FileSystemFile extends Entry {
    text = async () => fs.readFileSync(this.path, 'utf8');
    write = async (text: string, { append }: { append?: boolean }) => fs.writeFileSync(this.path, text, { flag: append ? 'a' : 'w' });
    open = () => ({ readBytes: async () => fs.readFileSync(this.path), close: () => undefined });
    get size() {
      return fs.statSync(this.path).size;
    }
  }
  class FileSystemDownloadTask {
    resume = async (_: string, { path, uri }: FileSystemFile, offset: string) => {
      if (mockServer.refusesParts) throw new Error('Unable to download a file: HTTP 403');
      fs.writeFileSync(path, mockServer.file.slice(Number(offset)), { flag: 'a' });
      return uri;
    };
    addListener = () => ({ remove: () => undefined });
  }
  let tell = (_: object) => undefined as void;
  const downloadFileAsync = async (_: string, { path, uri }: FileSystemFile, _options: object, uuid: string) => {
    if (mockServer.failure) throw new Error(mockServer.failure);
    mockServer.wholeFiles += 1;
    fs.writeFileSync(path, mockServer.file);
    if (mockServer.hidesLength) tell({ uuid, data: { bytesWritten: mockServer.file.length, totalBytes: -1 } });
    return uri;
  };
  class FileSystemDirectory extends Entry {
    create = () => fs.mkdirSync(this.path, { recursive: true });
    listAsRecords() {
      return fs
        .readdirSync(this.path, { withFileTypes: true })
        .map((entry) => ({ isDirectory: entry.isDirectory(), uri: pathToFileURL(`${this.path}/${entry.name}`).href }));
    }
  }
  const info = (uri: string) => {
    const found = fs.statSync(fileURLToPath(uri), { throwIfNoEntry: false });
    return { exists: Boolean(found), isDirectory: found?.isDirectory() };
  };
  const { documentDirectory, cacheDirectory } = mockFolders();
  const classes = { FileSystemFile, FileSystemDirectory, FileSystemDownloadTask };
  const addListener = (_: string, hear: typeof tell) => {
    tell = hear;
    return { remove: () => undefined };
  };
  return { __esModule: true, default: { ...classes, info, documentDirectory, cacheDirectory, downloadFileAsync, addListener } };
});

const mockServer = { file: '%PDF-1.7 of a guide', refusesParts: false, wholeFiles: 0, failure: '', hidesLength: false };

function mockFolders() {
  const { pathToFileURL } = require('node:url') as typeof import('node:url');
  const base = realpathSync(mkdtempSync(`${tmpdir()}/files of `));
  return { documentDirectory: pathToFileURL(`${base}/documents`).href, cacheDirectory: pathToFileURL(`${base}/cache`).href };
}

test('a file is kept under the very name that it was given', async () => {
  const { appendToTextFile, deleteFile, documentsFolder, fileExists, listFolder, readTextFile, writeTextFile } =
    require('./files') as typeof import('./files');
  const names = ['50% off?.txt', 'guide #1.txt', 'été 100%25.txt'];
  for (const name of names) {
    await writeTextFile(`${documentsFolder}/guides/${name}`, 'old');
    await writeTextFile(`${documentsFolder}/guides/${name}`, name);
    await appendToTextFile(`${documentsFolder}/guides/${name}`, '!');
    expect(readFileSync(`${documentsFolder}/guides/${name}`, 'utf8')).toBe(`${name}!`);
    expect(await readTextFile(`${documentsFolder}/guides/${name}`)).toBe(`${name}!`);
  }
  expect(readdirSync(`${documentsFolder}/guides`).sort()).toEqual([...names].sort());
  expect((await listFolder(`${documentsFolder}/guides`)).sort()).toEqual([...names].sort());

  await deleteFile(`${documentsFolder}/guides/${names[0]}`);
  expect(await fileExists(`${documentsFolder}/guides/${names[0]}`)).toBe(false);
  expect(await fileExists(`${documentsFolder}/guides/${names[1]}`)).toBe(true);
  await deleteFile(`${documentsFolder}/guides`);
  expect(readdirSync(documentsFolder)).toEqual([]);
  rmSync(`${documentsFolder}/..`, { recursive: true });
});

test.each([
  ['goes on', '%PDF-1.7', false, 0],
  ['begins anew where a network lets only whole files through', '%PDF-1.7', true, 1],
  ['begins anew where a page had come in its place', '<html>', false, 1],
  ['begins anew where the rest is empty', mockServer.file, false, 1],
])('a download that broke off %s', async (_, part, refusesParts, wholeFiles) => {
  const { cachesFolder, readTextFile, writeTextFile } = require('./files') as typeof import('./files');
  const { downloadFile } = require('./downloads') as typeof import('./downloads');
  Object.assign(mockServer, { refusesParts, wholeFiles: 0 });
  const path = `${cachesFolder}/guide.pdf`;
  await writeTextFile(path, part);
  await downloadFile('https://files.test/guide.pdf', path, { signal: new AbortController().signal, version: '"1"' });
  expect([await readTextFile(path), mockServer.wholeFiles]).toEqual([mockServer.file, wholeFiles]);
  rmSync(`${cachesFolder}/..`, { recursive: true });
});

test.each([
  ['network', 'a firewall answers', 'java.security.cert.CertPathValidatorException: Trust anchor for certification path not found.'],
  ['refused', 'a server sends it in a circle', 'java.net.ProtocolException: Too many follow-up requests: 21'],
  ['network', 'an answer ends between two parts', 'java.io.EOFException'],
  ['network', 'a rest ends between two parts', 'Unable to download a file: Download failed'],
  ['network', 'a rest ends behind a part', 'Unable to download a file: \\n not found: limit=0 content=…'],
  ['network', 'less comes than the server has', ''],
])('a download ends as %s where %s', async (reason, _, failure) => {
  const { cachesFolder, writeTextFile } = require('./files') as typeof import('./files');
  const { downloadFile } = require('./downloads') as typeof import('./downloads');
  Object.assign(mockServer, { failure, hidesLength: true });
  jest.spyOn(global, 'fetch').mockResolvedValue(new Response(null, { headers: { 'content-length': '99' } }));
  const path = `${cachesFolder}/guide.pdf`;
  await writeTextFile(path, '%PDF-1.7');
  const download = downloadFile('https://files.test/guide.pdf', path, { signal: new AbortController().signal });
  await expect(download).rejects.toMatchObject({ reason });
  rmSync(`${cachesFolder}/..`, { recursive: true });
});

test('a server that never says how it calls a file holds up no download', async () => {
  const { getFileVersion } = require('./downloads') as typeof import('./downloads');
  jest.useFakeTimers();
  jest
    .spyOn(global, 'fetch')
    .mockImplementation(
      (_, init) => new Promise((_resolve, reject) => init!.signal!.addEventListener('abort', () => reject(new Error('Canceled')))),
    );
  const version = getFileVersion('https://files.test/guide.pdf', new AbortController().signal);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(await Promise.race([version, 'none yet'])).toBeUndefined();
  jest.useRealTimers();
});

test.each([
  ['is its own', '"1"', {}],
  ['is its own also where a store has words of its own for how it came there', '"1"', { 'content-encoding': 'aws-chunked' }],
  ['is none, so that no part is gone on with, where the server packs it all the same', '', { 'content-encoding': 'gzip' }],
  ['is unknown where a page comes in place of an answer', undefined, { 'content-encoding': 'gzip', 'content-type': 'text/html' }],
])('the name of a file’s version %s', async (_, version, headers) => {
  const { getFileVersion } = require('./downloads') as typeof import('./downloads');
  jest.spyOn(global, 'fetch').mockResolvedValue(new Response(null, { headers: { etag: '"1"', ...headers } }));
  expect(await getFileVersion('https://files.test/guide.pdf', new AbortController().signal)).toBe(version);
});
