import { existsSync, readFileSync } from 'node:fs';
import { parseEnv } from 'node:util';
import { settingsFor } from '../backend/files.ts';

const file = '.env.development.local';
/** What whoever runs the app has set. The bundler reads the file's values by itself; here it matters which there are. */
const given = { ...(existsSync(file) && parseEnv(readFileSync(file, 'utf8'))), ...process.env };

/** Whether the app is to run on a backend of its owner's. */
export const ownBackend = given.API_BFF_URL;

/** What the app must be told to live from the sample backend at an address */
export const settingsOfSample = (address) => Object.fromEntries(Object.entries(settingsFor(address)).filter(([name]) => !given[name]));
