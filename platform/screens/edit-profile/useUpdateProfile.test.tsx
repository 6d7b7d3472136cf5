import '@/testing/brand';
import { ApolloLink } from '@apollo/client';
import { act, renderHook } from '@testing-library/react';
import { of, throwError } from 'rxjs';
import { logout } from '@/platform/auth/session';
import { uploadPhoto } from '@/platform/auth/uploadPhoto';
import { cleanImagePickerAll } from '@/platform/media/photos';
import { testScreen } from '@/testing/screen';
import { useUpdateProfile } from './useUpdateProfile';

jest.mock('@/platform/auth/uploadPhoto', () => ({ uploadPhoto: jest.fn() }));
jest.mock('@/platform/media/photos', () => ({ cleanImagePickerAll: jest.fn() }));
jest.mock('@/platform/utils/afterInteractions', () => ({ afterInteractions: (work: () => void) => work() }));

const picture = (path: string) => ({ path }) as never;

test('edits stay until all of them are saved, and what has arrived is not sent again', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(console, 'error').mockImplementation();
  let isBioRefused = true;
  const backend = new ApolloLink(({ operationName }) =>
    operationName === 'UpdateCurrentUser' && isBioRefused
      ? throwError(() => new Error('No answer'))
      : of({ data: { currentUser: { __typename: 'User', id: '1' }, updateCurrentUser: { __typename: 'User', id: '1' } } }),
  );
  const upload = jest
    .mocked(uploadPhoto)
    .mockImplementation((_, photo) => (photo?.path === 'hero' ? Promise.reject(new Error('Cut off')) : Promise.resolve()));
  const { TestScreen, navigation } = testScreen(backend);
  const { result } = renderHook(() => useUpdateProfile(), { wrapper: TestScreen });
  const save = () => act(() => result.current.saveChanges({ description: ' New bio ' }));
  const uploads = () => upload.mock.calls.map(([, photo]) => photo?.path);
  act(() => result.current.pick('avatar', picture('avatar')));
  act(() => result.current.pick('hero', picture('hero')));

  await save();
  expect([result.current.hasFailed, uploads()]).toEqual([true, []]);
  isBioRefused = false;
  await save();
  expect([result.current.hasFailed, uploads()]).toEqual([true, ['avatar', 'hero']]);
  expect(Object.keys(result.current.pictures)).toEqual(['avatar', 'hero']);
  expect([navigation.getCurrentRoute()?.name, jest.mocked(cleanImagePickerAll).mock.calls]).toEqual(['Shown', []]);

  // Whoever signs in while the first picture is on its way must not get the second.
  act(() => result.current.pick('avatar', picture('newer')));
  upload.mockClear().mockImplementationOnce(() => logout());
  await save();
  expect(uploads()).toEqual(['newer']);

  upload.mockClear().mockResolvedValue();
  await save();
  expect(uploads()).toEqual(['hero']);
  expect(navigation.getCurrentRoute()?.name).toBe('Below');
  expect(cleanImagePickerAll).toHaveBeenCalledTimes(1);
});

test.each([true, false])(
  'what is saved while another page is in front closes its own page alone, where that was left: %s',
  async (isLeft) => {
    const { TestScreen, navigation } = testScreen(
      new ApolloLink(() => of({ data: { updateCurrentUser: { __typename: 'User', id: '1' } } })),
    );
    const { result } = renderHook(() => useUpdateProfile(), { wrapper: TestScreen });
    act(() => result.current.pick('avatar', picture('avatar')));
    jest.mocked(uploadPhoto).mockImplementationOnce(async () => {
      if (isLeft) navigation.goBack();
      navigation.navigate('Above');
    });
    await act(() => result.current.saveChanges({}));
    expect(navigation.getRootState()?.routes.map(({ name }) => name)).toEqual(['Below', 'Above']);
  },
);
