/*
 * Drives PasswordEdit through its inputs and save button, with an Apollo link in the backend's
 * place. Both tests record the names of the operations that arrive, because their order shows how
 * the form treats a failed try: after a refusal the next save sends the update again, after a
 * missing answer it signs in first.
 */
import '@/testing/brand';
import { ApolloLink } from '@apollo/client';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { defer, of } from 'rxjs';
import { logout } from '@/platform/auth/session';
import { testScreen } from '@/testing/screen';
import { PasswordEdit } from './PasswordEdit';

/**
 * The new password differs from the old one and is repeated exactly; otherwise validation would
 * stop the save before a request is made.
 */
const values = { oldPassword: 'Sample-pass1', newPassword: 'Lovely-day7', repeatPassword: 'Lovely-day7' };
const type = (name: string, value: string) => fireEvent.change(screen.getByTestId(`form-${name}-input`), { target: { value } });
/**
 * The async act waits for the work that the click sets off, so the checks after it see the
 * finished result.
 */
const save = () => act(async () => void fireEvent.click(screen.getByTestId('form-save')));

async function fillIn(backend: ApolloLink) {
  for (const level of ['warn', 'error'] as const) jest.spyOn(console, level).mockImplementation();
  const { TestScreen } = testScreen(backend);
  render(<PasswordEdit onCancelEditMode={() => undefined} testID="form" />, { wrapper: TestScreen });
  await act(async () => Object.entries(values).forEach(([name, value]) => type(name, value)));
}

test('whoever may not take a password reads why, though the backend calls that a fault of its own', async () => {
  const sent: (string | undefined)[] = [];
  // The code speaks of a fault in the server while data.message holds the reason, which is the
  // text the form has to show.
  const extensions = { code: 'INTERNAL_SERVER_ERROR', data: { message: 'This password was used before' } };
  await fillIn(
    new ApolloLink(({ operationName }) => {
      sent.push(operationName);
      return of({ data: null, errors: [{ message: 'Failed', extensions }] });
    }),
  );
  await save();
  screen.getByText('This password was used before');
  await save();
  expect(sent).toEqual(['UpdateUserPassword', 'UpdateUserPassword']);
});

test('a new password that may have arrived already is not set for whoever signs in next', async () => {
  const sent: (string | undefined)[] = [];
  const backend = new ApolloLink(({ operationName }) =>
    defer(async () => {
      sent.push(operationName);
      // The second try first finds out what became of the first.
      if (operationName === 'Login') await logout();
      throw new Error('No answer');
    }),
  );
  await fillIn(backend);
  await save();
  await save();
  // No second update follows the login: the logout in between has changed who is signed in, and
  // checkLogin ends the try.
  expect(sent).toEqual(['UpdateUserPassword', 'Login']);
});
