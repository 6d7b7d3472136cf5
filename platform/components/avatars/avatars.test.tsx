/*
 * Checks the initials, and when an author's photo acts as a link to a profile. Navigation and
 * connection state are mocked; the second test changes mockReachable between renders to go from
 * unknown to online.
 */
import '@/testing/brand';
import { StackActions } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { sessionStorage } from '@/platform/storage/sessionStorage';
import { NoPhoto } from './NoPhoto';
import { SocialUserPhoto } from './SocialUserPhoto';

const mockDispatch = jest.fn();
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual<object>('@react-navigation/native'),
  useNavigation: () => ({ dispatch: mockDispatch }),
}));
// Jest lifts this call above the imports, but mockReachable is read only when the hook runs, after
// its declaration. The mock prefix lets the factory refer to it.
jest.mock('@/platform/utils/InternetContext', () => ({ useInternetContext: () => ({ isInternetReachable: mockReachable }) }));
let mockReachable: boolean | null = null;

test.each([
  ['ana', 'silva', 'AS'],
  ['Élodie', '', 'É'],
  ['𠮷田', undefined, '𠮷'],
  [null, null, ''],
])('the initials of %s %s are "%s"', (firstName, lastName, initials) => {
  render(<NoPhoto size={42} firstName={firstName} lastName={lastName} testID="me" />);
  expect(screen.getByTestId('me-title').textContent).toBe(initials);
});

test('users who are online open their own profile, and not those of others where the build forbids it', () => {
  act(() => sessionStorage.setItem('userData', { id: '7' }));
  // A function, since React may skip a rerender that gets the very same elements.
  const people = () => (
    <>
      <SocialUserPhoto userId="7" userFirstName="Ana" userLastName="Silva" />
      <SocialUserPhoto userId="8" userFirstName="Ben" />
      <SocialUserPhoto userFirstName="Ana" clickable={false} />
    </>
  );
  const press = () => fireEvent.click(screen.getByRole('link', { name: 'Ana Silva' }));
  const { rerender } = render(people());
  press();
  expect(mockDispatch).not.toHaveBeenCalled();

  mockReachable = true;
  rerender(people());
  press();
  expect(mockDispatch).toHaveBeenCalledWith({ ...StackActions.push('Profile'), params: undefined });
  // Only the first is a link: user 8 is someone else, and the third has clickable off.
  expect(screen.getAllByRole('link')).toHaveLength(1);
});
