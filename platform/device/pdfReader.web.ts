import { restartIfReplaced } from './restart.web';

/** The reader is large, and comes with the first document. */
export async function importReader() {
  try {
    return await import('pdfjs-dist/legacy/build/pdf.mjs');
  } catch (error) {
    await restartIfReplaced();
    throw error;
  }
}

/** Documents are read in a thread of their own. */
export const startThread = (): Worker => new Worker(new URL('./pdfThread', window.location.href));

let preparing: Promise<void> | undefined;

/** Brings the reader and its thread onto the device, for documents that are to open without internet. */
export const prepareReader = (): Promise<void> =>
  (preparing ??= (async () => {
    await import('pdfjs-dist/legacy/build/pdf.mjs');
    const thread = startThread();
    await new Promise((resolve, reject) => {
      // Its first word comes once it has loaded.
      thread.onmessage = resolve;
      thread.onerror = reject;
    }).finally(() => thread.terminate());
  })().catch((error: unknown) => {
    preparing = undefined;
    console.warn('Documents do not open without internet yet', error);
  }));
