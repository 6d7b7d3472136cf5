import { startBackend } from './server.ts';

const port = Number(process.env.PORT ?? 4000);
const backend = await startBackend({ port, appFolder: process.env.APP_FOLDER });
console.log(`Sample backend on ${backend.url}`);
