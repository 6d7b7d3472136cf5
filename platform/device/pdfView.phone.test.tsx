/*
 * Tests the phone's `PdfView` without the native library. The mock keeps the props of the latest
 * render in `mockPdf`, and the tests call its handlers as the library would. `width` is a reactive
 * variable, so that a test can turn the phone while the document stays mounted.
 */
import { makeVar } from '@apollo/client';
import { useReactiveVar } from '@apollo/client/react';
import { act } from 'react';
import { renderOnPhone } from '@/testing/phoneScreen';
import { PdfView } from './pdfView';

let mockPdf: {
  source: { cache: boolean };
  onError: (error: Error) => void;
  onLoadComplete: (pages: number, path: string, size: object) => void;
  onPageChanged: (page: number, pages: number) => void;
  onScaleChanged: (scale: number) => void;
  onStartShouldSetResponder: (event: { nativeEvent: { touches: unknown[] } }) => boolean;
};
jest.mock('react-native-pdf', () => ({
  __esModule: true,
  // Each render replaces the props, so handlers must be read from `mockPdf` at the time of the
  // call, not stored beforehand.
  default: (props: typeof mockPdf) => {
    mockPdf = props;
    return null;
  },
}));

const [onLoad, onEnd, ignore] = [jest.fn(), jest.fn(), () => undefined];
const width = makeVar(300);
const Document = () => (
  <PdfView
    url="guide.pdf"
    width={useReactiveVar(width)}
    loader={<></>}
    onLoad={onLoad}
    onEnd={onEnd}
    onError={ignore}
    renderPageFailure={() => <></>}
    onLinkPress={ignore}
  />
);
const load = () => act(async () => mockPdf.onLoadComplete(3, 'guide.pdf', { width: 600, height: 800 }));

test('a document that Android loads anew has been opened once, and ends with its last page', async () => {
  await renderOnPhone(<Document />);
  // The second load has the same `url` as the document shown, and so must not reach `onLoad`
  // again.
  for (let time = 0; time < 2; time++) {
    await load();
    mockPdf.onPageChanged(1, 3);
  }
  mockPdf.onPageChanged(2, 3);
  expect([onLoad.mock.calls, onEnd.mock.calls.length]).toEqual([[[3]], 0]);
  mockPdf.onPageChanged(3, 3);
  expect(onEnd).toHaveBeenCalledTimes(1);
});

test('a document leaves scrolling to the page around, but for zooming and for moving what is zoomed, also once the phone is turned', async () => {
  await renderOnPhone(<Document />);
  await load();
  const isClaimed = (fingers: number) => mockPdf.onStartShouldSetResponder({ nativeEvent: { touches: Array(fingers).fill({}) } });
  expect([isClaimed(1), isClaimed(2)]).toEqual([false, true]);
  mockPdf.onScaleChanged(2);
  expect(isClaimed(1)).toBe(true);
  mockPdf.onScaleChanged(1);
  expect(isClaimed(1)).toBe(false);
  await act(async () => void width(600));
  mockPdf.onScaleChanged(2);
  // The scale is told against the opening width of 300: 2 × 300 / 600 = 1, which is not zoomed.
  // The 3 below gives 1.5, which is.
  expect(isClaimed(1)).toBe(false);
  mockPdf.onScaleChanged(3);
  expect(isClaimed(1)).toBe(true);
});

test('what came in place of a document is not taken for it again', async () => {
  const reopen = async () => {
    await renderOnPhone(<Document />);
    return mockPdf.source.cache;
  };
  // The mark set by `onError` lives in the module, not in the component, and so outlasts each new
  // render.
  expect(await reopen()).toBe(true);
  mockPdf.onError(new Error('File not in PDF format or corrupted'));
  expect(await reopen()).toBe(false);
  // Only a successful load lifts the mark, and the next opening may use the stored file again.
  await load();
  expect(await reopen()).toBe(true);
});
