import { DEV_SETTINGS_ENABLED_ENV_LIST } from '@/platform/constants/environment';
import { appInfo } from '@/platform/device/appInfo';
import { writeToLogFile } from '@/platform/device/logFile';
import { persistentStore } from '@/platform/device/persistentStore';
import { getSetting } from '@/platform/device/settings';
import { hideSecrets } from './withoutSecrets';

/** Persistent-store key: "true" copies the diagnostics into a daily file, from the next start on */
export const IS_FILE_LOGS_ENABLED_KEY = 'IS_FILE_LOGS_ENABLED_KEY';

const colours = { error: '\x1b[91m', warn: '\x1b[93m', info: '\x1b[94m', debug: '' };
const levels = ['error', 'warn', 'info', 'debug'] as const;

const paint = (colour: string, [first, ...rest]: unknown[]): unknown[] =>
  colour && typeof first === 'string' ? [`${colour}${first}\x1b[0m`, ...rest] : [first, ...rest];

function toText(value: unknown): string {
  if (typeof value === 'string') return value;
  if (value instanceof Error) return value.stack ?? String(value);
  try {
    return JSON.stringify(value) ?? String(value);
  } catch {
    return String(value);
  }
}

/** Decides where the app's diagnostics go: outside development nobody sees errors and warnings. */
export async function setUpLogger(): Promise<void> {
  if (!DEV_SETTINGS_ENABLED_ENV_LIST.includes(getSetting('ENVIRONMENT') ?? '')) {
    console.error = console.warn = () => undefined;
    return;
  }

  let isFileWanted: boolean;
  try {
    isFileWanted = (await persistentStore.getItem(IS_FILE_LOGS_ENABLED_KEY)) === 'true';
  } catch {
    return;
  }

  for (const level of levels) {
    const write = console[level].bind(console);
    console[level] = (...values: unknown[]) => {
      write(...paint(colours[level], values));
      if (isFileWanted)
        writeToLogFile([new Date().toISOString(), level.toUpperCase(), hideSecrets(values.map(toText).join(' '))].join(' '));
    };
  }
  if (!isFileWanted) return;
  console.warn('FILE LOGGING IS ENABLED');
  console.warn({
    ApplicationName: appInfo.applicationName,
    BundleId: appInfo.bundleId,
    Version: appInfo.version,
    BuildNumber: appInfo.buildNumber,
    SystemName: appInfo.systemName,
    SystemVersion: appInfo.systemVersion,
  });
}
