import { act, renderHook } from '@testing-library/react';
import { logout } from '@/platform/auth/session';
import { uploadPhoto } from '@/platform/auth/uploadPhoto';
import { showAlert } from '@/platform/device/alert';
import { createTestClient } from '@/testing/client';
import { useUploadPhoto } from './useUploadPhoto';

jest.mock('@/platform/device/connectivity', () => require('@/testing/connectivity'));
jest.mock('@/platform/device/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/auth/uploadPhoto', () => ({ uploadPhoto: jest.fn() }));

test('whoever chose a photo hears that it failed, but not where only its page did not load again, and nobody who signs in meanwhile', async () => {
  for (const level of ['warn', 'error'] as const) jest.spyOn(console, level).mockImplementation(() => undefined);
  const { wrapper } = await createTestClient({});
  const { result } = renderHook(() => useUploadPhoto(() => Promise.reject(new Error('No answer'))), { wrapper });
  const upload = () => act(() => result.current.updatePhoto({ path: 'blob:picture' }));
  await upload();
  expect(showAlert).not.toHaveBeenCalled();
  jest.mocked(uploadPhoto).mockRejectedValueOnce(new Error('Too large'));
  await upload();
  expect(showAlert).toHaveBeenCalledTimes(1);
  jest.mocked(uploadPhoto).mockImplementationOnce(async () => {
    await logout();
    throw new Error('The session ended meanwhile');
  });
  await upload();
  expect(showAlert).toHaveBeenCalledTimes(1);
});
