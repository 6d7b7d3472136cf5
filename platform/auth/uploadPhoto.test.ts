/*
 * Runs photo uploads against a fake `fetch` and a mocked renewal, while the session storage and
 * `logout` are the real ones. Each test starts from one signed-in session and a successful answer,
 * then changes the answer, the renewal or the session before it uploads. What counts is which
 * requests went out, with which token, and how the upload failed.
 */
import type { ApolloClient } from '@apollo/client';
import { sessionStorage } from '@/platform/storage/sessionStorage';
import { getServingTokens, renewToken } from './renewal';
import { logout } from './session';
import { uploadPhoto } from './uploadPhoto';

jest.mock('@/platform/device/connectivity', () => require('@/testing/connectivity'));
// Neither mock touches the session, so a token changes only where a test writes a new one to
// `sessionStorage`.
jest.mock('./renewal', () => ({ getServingTokens: jest.fn(async () => undefined), renewToken: jest.fn(async () => undefined) }));
jest.mock('@/platform/device/jpegUpload', () => ({
  appendJpeg: async (form: FormData, field: string, path: string, name: string) => form.append(field, new Blob([path]), name),
}));

const client = {} as ApolloClient;
const upload = jest.fn();
let status: number;
let body: string;

// `clearAllMocks` forgets calls but keeps implementations, so `fetch` gets its default answer
// again here.
beforeEach(() => {
  jest.clearAllMocks();
  sessionStorage.setItem('login', 'of Mia');
  sessionStorage.setItem('tokens', { token_type: 'Bearer', access_token: 'secret', refresh_token: '', expires_in: 1, expires_at: '' });
  status = 200;
  body = '{"id":"1"}';
  // The answer is built at the call, so a test can still set `status` and `body`, and a second
  // request gets a body not yet read.
  global.fetch = upload.mockImplementation(async () => new Response(body, { status }));
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
});

test('a picture is sent with its kind, and counts although no new token follows', async () => {
  jest.mocked(renewToken).mockRejectedValueOnce(new Error('No network connection'));
  await uploadPhoto(client, { path: 'blob:picture' }, 'hero');
  const form = upload.mock.calls[0][1].body as FormData;
  expect([(form.get('image') as File).name, form.get('type')]).toEqual(['hero.jpg', 'hero']);
});

test('a picture whose token has ended is sent again with a new one', async () => {
  // The new token is prepared only once the first request is out, so no earlier renewal can use it
  // up. The second request falls back to the default 200.
  upload.mockImplementationOnce(async () => {
    jest.mocked(renewToken).mockImplementationOnce(async () => {
      sessionStorage.setItem('tokens', { token_type: 'Bearer', access_token: 'new', refresh_token: '', expires_in: 1, expires_at: '' });
      return undefined;
    });
    return new Response('', { status: 401 });
  });
  await uploadPhoto(client, { path: 'blob:picture' });
  expect(upload.mock.calls.map(([, { headers }]) => headers.Authorization)).toEqual(['Bearer secret', 'Bearer new']);
});

test('a refused picture is a failure that tells no secret', async () => {
  status = 413;
  body = 'Too large';
  await expect(uploadPhoto(client, { path: 'blob:picture' })).rejects.toThrow('{"status":413,"body":"Too large"}');
  expect(JSON.stringify(jest.mocked(console.error).mock.calls)).not.toContain('secret');
  expect(renewToken).toHaveBeenLastCalledWith(client, true);
});

test.each(['<html>Welcome to our network</html>', '{}', 'null'])('the answer %s is no success', async (answer) => {
  body = answer;
  await expect(uploadPhoto(client, { path: 'blob:picture' })).rejects.toThrow('"status":200');
});

test('a picture that waits for a token goes to nobody else', async () => {
  // `logout` removes the login id, then another token appears: a check for a missing token alone
  // would let the picture through.
  jest.mocked(getServingTokens).mockImplementationOnce(async () => {
    await logout();
    sessionStorage.setItem('tokens', { token_type: 'Bearer', access_token: 'of June', refresh_token: '', expires_in: 1, expires_at: '' });
    return undefined;
  });
  await expect(uploadPhoto(client, { path: 'blob:picture' })).rejects.toThrow('The session ended meanwhile');
  expect(upload).not.toHaveBeenCalled();
});

test('an upload that nobody answers ends', async () => {
  jest.useFakeTimers();
  // This request settles only through its abort signal.
  upload.mockImplementation(
    (_, init?: RequestInit) =>
      new Promise((_resolve, reject) => init?.signal?.addEventListener('abort', () => reject(new Error('aborted')))),
  );
  // The expectation is attached before the clock moves, so the rejection is never unhandled.
  const uploading = expect(uploadPhoto(client, { path: 'blob:picture' })).rejects.toThrow('connection was lost');
  await jest.advanceTimersByTimeAsync(120_000);
  await uploading;
  jest.useRealTimers();
});
