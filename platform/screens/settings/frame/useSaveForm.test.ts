/*
 * Renders the hook by itself inside the wrapper of testScreen, with mocks for setError and the
 * update, and compares what the update mock receives.
 */
import '@/testing/brand';
import { renderHook } from '@testing-library/react';
import { testScreen } from '@/testing/screen';
import { useSaveForm } from './useSaveForm';

test('what of a profile could not be loaded is not saved as empty', async () => {
  // This profile has no phone, brand, door or eDemoId; of these, the changes below fill in eDemoId
  // alone.
  const user = { __typename: 'User' as const, id: '1', firstName: 'Mia', description: 'Loves roses', notification: true };
  const updateUser = jest.fn().mockResolvedValue(null);
  const { result } = renderHook(() => useSaveForm({ setError: jest.fn() }, user as never, updateUser, jest.fn(), {}), {
    wrapper: testScreen().TestScreen,
  });
  await result.current({ firstName: 'Ann', description: '', notification: false, phone: '', brand: [], door: null, eDemoId: 7 });
  expect(updateUser.mock.calls[0][0]).toEqual({ firstName: 'Ann', description: '', notification: false, eDemoId: 7 });
});
