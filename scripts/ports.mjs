import { createServer } from 'node:net';

const isFreeAt = (host, port) =>
  new Promise((resolve) => {
    const server = createServer();
    server.once('error', ({ code }) => resolve(code !== 'EADDRINUSE'));
    server.listen(port, host, () => server.close(() => resolve(true)));
  });

/** The port, or the next one that nothing on this machine answers at */
export async function findPort(port) {
  const isFree = (await isFreeAt('127.0.0.1', port)) && (await isFreeAt('::1', port));
  return isFree ? port : findPort(port + 1);
}
