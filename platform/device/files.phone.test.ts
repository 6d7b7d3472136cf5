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
  }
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
  return { __esModule: true, default: { FileSystemFile, FileSystemDirectory, info, documentDirectory, cacheDirectory } };
});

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
