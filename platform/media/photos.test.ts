import { openLibrary } from '@/platform/device/imagePicker';
import { selectPhotoFromLibrary } from './photos';

jest.mock('@/platform/device/imagePicker', () => ({ openLibrary: jest.fn() }));

test('photos are cropped, videos are not', async () => {
  const video = { path: 'file:///a.mp4', mime: 'video/mp4', size: 1, width: 1, height: 1 };
  jest.mocked(openLibrary).mockResolvedValue([video]);
  expect(await selectPhotoFromLibrary({ mediaType: 'video' })).toEqual({ ...video, isVideo: true });
  expect(await selectPhotoFromLibrary({ multiple: true, width: 640 })).toEqual([{ ...video, isVideo: true }]);
  expect(jest.mocked(openLibrary).mock.calls).toMatchObject([[{ cropping: false }], [{ cropping: true, width: 640, height: 320 }]]);
});
