/*
 * Follows one page through a failed drawing, a retry and a drawing that succeeds. The observer
 * reports whatever it watches as visible, so the outcome hangs on `getPage` alone.
 */
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import type { PDFDocumentProxy } from 'pdfjs-dist';
import { PdfPage } from './pdfPage.web';

test('a page that can’t be drawn says so, can be tried again, and counts as read only once it is there', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  // jsdom lacks it.
  AbortSignal.prototype.throwIfAborted = jest.fn();
  // All is in view.
  globalThis.IntersectionObserver = jest.fn((report: (changes: object[]) => void) => ({
    observe: () => report([{ isIntersecting: true }]),
    disconnect: jest.fn(),
  })) as never;
  // Without annotations no link has to be placed, so the viewport needs no
  // `convertToViewportPoint`.
  const page = {
    getViewport: () => ({ width: 300, height: 400 }),
    render: () => ({ promise: Promise.resolve(), cancel: jest.fn() }),
    getTextContent: async () => ({ items: [{ str: 'Welcome' }] }),
    getAnnotations: async () => [],
  };
  // The first call rejects and later ones resolve, so only the retry can draw.
  const getPage = jest.fn().mockRejectedValueOnce(new Error('Torn')).mockResolvedValue(page);
  const onEnd = jest.fn();
  render(
    <PdfPage
      document={{ getPage } as unknown as PDFDocumentProxy}
      number={1}
      width={300}
      ratio={1.5}
      onEnd={onEnd}
      renderFailure={(retry) => <button onClick={retry}>Again</button>}
      onLinkPress={jest.fn()}
    />,
  );
  const again = await screen.findByText('Again');
  // `onEnd` is called by an element that is rendered only after a successful drawing.
  expect([screen.queryByRole('img'), onEnd.mock.calls.length]).toEqual([null, 0]);
  await userEvent.click(again);
  await screen.findByRole('img', { name: 'Welcome' });
  expect([screen.queryByText('Again'), onEnd.mock.calls.length]).toEqual([null, 1]);
});
