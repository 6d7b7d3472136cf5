/*
 * Tests the photo picking functions against a mocked picker. The first test follows the note that
 * takePhoto leaves and findLostPhoto uses up; the second looks at the options that reach the
 * picker.
 */
import { openCamera, openLibrary, openLost } from '@/platform/device/imagePicker';
import { sessionStorage } from '@/platform/storage/sessionStorage';
import { findLostPhoto, selectPhotoFromLibrary, takePhoto } from './photos';

jest.mock('@/platform/device/imagePicker', () => ({ openCamera: jest.fn(), openLibrary: jest.fn(), openLost: jest.fn() }));

/**
 * Only the owner matters to these tests; the other fields fill up the stored shape.
 */
const signIn = (owner: string) =>
  sessionStorage.setItem('tokens', { owner, token_type: '', access_token: 'a', refresh_token: '', expires_in: 1, expires_at: '' });

test('a photo taken while the system ended the app goes to its owner alone, once, and where it was meant for', async () => {
  const photo = { path: 'file:///a.jpg', mime: 'image/jpeg', size: 1, width: 1, height: 1 };
  jest.mocked(openLost).mockResolvedValue(photo);
  // A promise that never settles stands for the ended app: takePhoto stays at its await, so its
  // finally block can't forget the note.
  jest.mocked(openCamera).mockReturnValue(new Promise(() => undefined));
  signIn('mia@example.com');
  void takePhoto({ width: 1920, height: 1080 });

  // Without options the wanted size is 320 by 320, which doesn't match the noted 1920 by 1080. A
  // mismatch leaves the note in place for the later calls.
  expect(await findLostPhoto()).toBeUndefined();
  signIn('june@example.com');
  expect(await findLostPhoto({ width: 1920, height: 1080 })).toBeUndefined();
  signIn('mia@example.com');
  expect(await findLostPhoto({ width: 1920, height: 1080 })).toEqual(photo);
  // The mocked picker would still give the photo; the answer is empty because the call before
  // removed the note.
  expect(await findLostPhoto({ width: 1920, height: 1080 })).toBeUndefined();
});

test('photos are cropped, videos are not', async () => {
  const video = { path: 'file:///a.mp4', mime: 'video/mp4', size: 1, width: 1, height: 1 };
  jest.mocked(openLibrary).mockResolvedValue([video]);
  expect(await selectPhotoFromLibrary({ mediaType: 'video' })).toEqual({ ...video, isVideo: true });
  expect(await selectPhotoFromLibrary({ multiple: true, width: 640 })).toEqual([{ ...video, isVideo: true }]);
  // Cropping follows the media type asked for, not the file that comes back: the second call asks
  // for photos by default. Its width of 640 replaces the default, while the height of 320 stays.
  expect(jest.mocked(openLibrary).mock.calls).toMatchObject([[{ cropping: false }], [{ cropping: true, width: 640, height: 320 }]]);
});
