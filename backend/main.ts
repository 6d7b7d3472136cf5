/*
 * Starts the backend as the environment variables say and reports its url, also to the parent
 * thread when run as a worker.
 */
import { parentPort } from 'node:worker_threads';
import { startBackend } from './server.ts';

const { PORT = 4000, APP_FOLDER: appFolder, PUBLIC_ADDRESS: address } = process.env;
const { url } = await startBackend({ port: Number(PORT), appFolder, address });
console.log(`Sample backend on ${url}`);
parentPort?.postMessage(url);
