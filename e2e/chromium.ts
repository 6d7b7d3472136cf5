import { execFileSync } from 'node:child_process';
import { existsSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { brotliDecompressSync } from 'node:zlib';

export function findChromium(): string {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  for (const name of ['chromium', 'chromium-browser', 'google-chrome']) {
    try {
      return execFileSync('which', [name], { encoding: 'utf8' }).trim();
    } catch {
      // Not this one.
    }
  }
  throw new Error('No Chromium on PATH: install it, or name it in the environment variable CHROMIUM');
}

/** The one that comes with the project is for these machines only. */
export const hasOldChromium = process.platform === 'linux' && process.arch === 'x64';

/** Gives the oldest Chromium that the app serves. */
export function findOldChromium(): string {
  const program = fileURLToPath(new URL('../node_modules/@sparticuz/chromium/bin/chromium', import.meta.url));
  if (!existsSync(program)) {
    // Other tests may be unpacking it, too.
    const own = `${program}-${process.pid}`;
    writeFileSync(own, brotliDecompressSync(readFileSync(`${program}.br`)), { mode: 0o755 });
    renameSync(own, program);
  }
  return program;
}
