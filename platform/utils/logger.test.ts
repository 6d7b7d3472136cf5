import { waitFor } from '@testing-library/react';
import { documentsFolder, listFolder, readTextFile } from '@/platform/device/files';
import { persistentStore } from '@/platform/device/persistentStore';
import { getSetting } from '@/platform/device/settings';
import { IS_FILE_LOGS_ENABLED_KEY, setUpLogger } from './logger';

jest.mock('@/platform/device/settings', () => ({ getSetting: jest.fn() }));

const levels = ['error', 'warn', 'info', 'debug'] as const;
const original = { ...console };
const output: string[] = [];

beforeEach(() => {
  output.length = 0;
  for (const level of levels) console[level] = (text: unknown) => void output.push(`${level} ${text}`);
});
afterEach(() => Object.assign(console, original));

const start = async (environment: string | undefined, fileSwitch: string) => {
  jest.mocked(getSetting).mockReturnValue(environment);
  await persistentStore.setItem(IS_FILE_LOGS_ENABLED_KEY, fileSwitch);
  await setUpLogger();
  for (const level of levels) console[level](`a ${level}`, new Error('broken'));
};

test.each(['production', undefined])('in the environment %s errors and warnings stay unseen', async (environment) => {
  await start(environment, 'true');
  expect(output).toEqual(['info a info', 'debug a debug']);
});

test('a developer sees everything in the console, and in a file when it is switched on', async () => {
  await start('qa', 'false');
  expect(output).toEqual(['error \x1b[91ma error\x1b[0m', 'warn \x1b[93ma warn\x1b[0m', 'info \x1b[94ma info\x1b[0m', 'debug a debug']);
  expect(await listFolder(documentsFolder)).toEqual([]);

  await start('qa', 'true');
  await waitFor(async () => {
    const [name] = await listFolder(documentsFolder);
    expect(name).toMatch(/^logs_\d{4}-\d\d-\d\d\.log$/);
    expect(await readTextFile(`${documentsFolder}/${name}`)).toMatch(
      /WARN FILE LOGGING IS ENABLED\n.*"SystemVersion".*\n.*ERROR a error Error: broken[^]*WARN a warn[^]*INFO a info[^]*DEBUG a debug/,
    );
  });
});
