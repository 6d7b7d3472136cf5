import { format } from 'date-fns/format';
import { appendToTextFile, documentsFolder } from './files';

let pending = '';
let isWriting = false;

/** Adds a line to the log file of the day, in order and without holding up the caller. */
export function writeToLogFile(line: string): void {
  pending += `${line}\n`;
  if (!isWriting) void writePending();
}

async function writePending(): Promise<void> {
  isWriting = true;
  try {
    while (pending) {
      const lines = pending;
      pending = '';
      await appendToTextFile(`${documentsFolder}/logs_${format(new Date(), 'yyyy-MM-dd')}.log`, lines);
    }
  } catch {
    // The device is full, and a log has nobody to tell.
  } finally {
    isWriting = false;
  }
}
