import { act } from 'react';
import { renderOnPhone } from '@/testing/phoneScreen';
import { PdfView } from './pdfView';

let mockPdf: { onLoadComplete: (pages: number, path: string, size: object) => void; onPageChanged: (page: number, pages: number) => void };
jest.mock('react-native-pdf', () => ({
  __esModule: true,
  default: (props: typeof mockPdf) => {
    mockPdf = props;
    return null;
  },
}));

test('a document that Android loads anew has been opened once, and ends with its last page', async () => {
  const [onLoad, onEnd] = [jest.fn(), jest.fn()];
  const ignore = () => undefined;
  await renderOnPhone(
    <PdfView url="guide.pdf" width={300} loader={<></>} onLoad={onLoad} onEnd={onEnd} onError={ignore} onLinkPress={ignore} />,
  );
  for (let time = 0; time < 2; time++) {
    await act(async () => mockPdf.onLoadComplete(3, 'guide.pdf', { width: 600, height: 800 }));
    mockPdf.onPageChanged(1, 3);
  }
  mockPdf.onPageChanged(2, 3);
  expect([onLoad.mock.calls, onEnd.mock.calls.length]).toEqual([[[3]], 0]);
  mockPdf.onPageChanged(3, 3);
  expect(onEnd).toHaveBeenCalledTimes(1);
});
