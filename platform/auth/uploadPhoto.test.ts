import type { ApolloClient } from '@apollo/client';
import { sessionStorage } from '@/platform/storage/sessionStorage';
import { renewToken } from './renewal';
import { uploadPhoto } from './uploadPhoto';

jest.mock('./renewal', () => ({ renewToken: jest.fn(async () => undefined) }));
jest.mock('@/platform/device/jpegUpload', () => ({
  appendJpeg: async (form: FormData, field: string, path: string, name: string) => form.append(field, new Blob([path]), name),
}));

const client = {} as ApolloClient;
const upload = jest.fn();
let status: number;

beforeEach(() => {
  jest.clearAllMocks();
  sessionStorage.setItem('tokens', { token_type: 'Bearer', access_token: 'secret', refresh_token: '', expires_in: 1, expires_at: '' });
  status = 200;
  global.fetch = upload.mockImplementation(async () => new Response('Too large', { status }));
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
});

test('a picture is sent with its kind, and counts although no new token follows', async () => {
  jest.mocked(renewToken).mockResolvedValueOnce(undefined).mockRejectedValueOnce(new Error('No network connection'));
  await uploadPhoto(client, { path: 'blob:picture' }, 'hero');
  const form = upload.mock.calls[0][1].body as FormData;
  expect([(form.get('image') as File).name, form.get('type')]).toEqual(['hero.jpg', 'hero']);
});

test('a refused picture is a failure that tells no secret', async () => {
  status = 413;
  await expect(uploadPhoto(client, { path: 'blob:picture' })).rejects.toThrow('{"status":413,"body":"Too large"}');
  expect(JSON.stringify(jest.mocked(console.error).mock.calls)).not.toContain('secret');
  expect(renewToken).toHaveBeenLastCalledWith(client, true);
});
