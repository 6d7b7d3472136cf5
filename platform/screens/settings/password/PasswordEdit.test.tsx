import '@/testing/brand';
import { ApolloLink } from '@apollo/client';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { defer } from 'rxjs';
import { logout } from '@/platform/auth/session';
import { testScreen } from '@/testing/screen';
import { PasswordEdit } from './PasswordEdit';

test('a new password that may have arrived already is not set for whoever signs in next', async () => {
  for (const level of ['warn', 'error'] as const) jest.spyOn(console, level).mockImplementation();
  const sent: (string | undefined)[] = [];
  const backend = new ApolloLink(({ operationName }) =>
    defer(async () => {
      sent.push(operationName);
      // The second try first finds out what became of the first.
      if (operationName === 'Login') await logout();
      throw new Error('No answer');
    }),
  );
  const { TestScreen } = testScreen(backend);
  render(
    <TestScreen>
      <PasswordEdit onCancelEditMode={() => undefined} testID="form" />
    </TestScreen>,
  );
  const values = { oldPassword: 'Sample-pass1', newPassword: 'Lovely-day7', repeatPassword: 'Lovely-day7' };
  const type = (name: string, value: string) => fireEvent.change(screen.getByTestId(`form-${name}-input`), { target: { value } });
  await act(async () => Object.entries(values).forEach(([name, value]) => type(name, value)));
  const save = () => act(async () => void fireEvent.click(screen.getByTestId('form-save')));
  await save();
  await save();
  expect(sent).toEqual(['UpdateUserPassword', 'Login']);
});
