import '@/testing/brand';
import { act, fireEvent, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { FormProvider, useForm } from 'react-hook-form';
import { z } from 'zod';
import { DropdownContextProvider } from '@/platform/components/dropdown/DropdownContext';
import { formResolver } from '@/platform/utils/formResolver';
import { FormikCheckbox } from './FormikCheckbox';
import { FormikDropdownField } from './FormikDropdownField';
import { FormikInputField } from './FormikInputField';
import { FormikPasswordField } from './FormikPasswordField';
import { SendOnEnter } from './SendOnEnter';
import { useErrorAnchors } from './useErrorAnchors';

const mockScroll = jest.fn();
jest.mock('@/platform/components/page/ScrollIntoView', () => ({ useScrollIntoView: () => mockScroll }));

const resolver = formResolver({
  email: z.email('No e-mail'),
  password: z.string('No password'),
  country: z.string('No country'),
  terms: z.literal(true, 'No consent'),
});
const onValid = jest.fn();

function Form() {
  const form = useForm({ resolver, mode: 'all', defaultValues: { email: '', password: '', country: '', terms: false } });
  const onRef = useErrorAnchors(form);
  return (
    <FormProvider {...form}>
      <FormikInputField name="email" label="E-mail" onRef={onRef} testID="form" />
      <FormikPasswordField name="password" onRef={onRef} testID="form" />
      <DropdownContextProvider data={{ items: [{ id: '7', name: 'Portugal' }] }}>
        <FormikDropdownField name="country" field="country" selectionType="single" onRef={onRef} testID="form" />
      </DropdownContextProvider>
      <FormikCheckbox name="terms" label="Terms" testID="form" />
      <button onClick={() => void form.handleSubmit((values) => onValid(values))()}>Send</button>
    </FormProvider>
  );
}

const press = async (text: string) => act(async () => void fireEvent.click(screen.getByText(text)));
const type = async (name: string, value: string) =>
  act(async () => void fireEvent.change(screen.getByTestId(`form-${name}-input`), { target: { value } }));
const leave = async (name: string) => {
  const input = screen.getByTestId(`form-${name}-input`);
  await act(async () => input.focus());
  await act(async () => input.blur());
};
const errors = () => screen.queryAllByText(/^No /).map(({ textContent }) => textContent);

test('errors show where the user has been, and everywhere once the form is sent', async () => {
  render(<Form />);
  await leave('email');
  await leave('password');
  expect(errors()).toEqual(['No e-mail']);

  await act(async () => void fireEvent.click(screen.getByTestId('form-field-country')));
  await press('Cancel');
  expect(errors()).toEqual(['No e-mail', 'No country']);

  await press('Send');
  expect(errors()).toEqual(['No e-mail', 'No password', 'No country']);
  expect(mockScroll.mock.lastCall[0].contains(screen.getByTestId('form-email-input'))).toBe(true);
  expect(document.activeElement).toBe(screen.getByTestId('form-email-input'));

  await type('email', 'ana@example.com');
  await press('Send');
  expect(mockScroll.mock.lastCall[0].contains(screen.getByTestId('form-password-input'))).toBe(true);

  await type('password', 'Radiant1!');
  await act(async () => void fireEvent.click(screen.getByTestId('form-field-country')));
  await press('Portugal');
  await press('Confirm');
  await act(async () => void fireEvent.click(screen.getByRole('checkbox', { name: 'Terms' })));
  expect(errors()).toEqual([]);
  await press('Send');
  expect(onValid).toHaveBeenCalledWith({ email: 'ana@example.com', password: 'Radiant1!', country: '7', terms: true });
});

test('a repeated password is judged anew when the first one is corrected', async () => {
  const repeated = formResolver<{ password: string; repeatPassword: string }>({
    repeatPassword: ({ password }) => z.literal(password as string, 'No match'),
  });
  function PasswordForm() {
    const form = useForm({ resolver: repeated, mode: 'onChange', defaultValues: { password: '', repeatPassword: '' } });
    return (
      <FormProvider {...form}>
        <FormikPasswordField name="password" testID="form" />
        <FormikInputField name="repeatPassword" testID="form" />
      </FormProvider>
    );
  }
  render(<PasswordForm />);
  await type('password', 'Radiant1?');
  await type('repeatPassword', 'Radiant1!');
  await leave('repeatPassword');
  expect(errors()).toEqual(['No match']);
  await type('password', 'Radiant1!');
  expect(errors()).toEqual([]);
});

test('Enter sends a form from its lines and boxes, and the words beside a box tick it', async () => {
  const onSend = jest.fn();
  const user = userEvent.setup();
  function SentForm() {
    const form = useForm({ defaultValues: { email: '', terms: false } });
    return (
      <FormProvider {...form}>
        <SendOnEnter onSend={() => onSend(form.getValues())}>
          <FormikInputField name="email" secureTextEntry testID="form" />
          <FormikCheckbox name="terms" label="Terms" testID="form" />
        </SendOnEnter>
      </FormProvider>
    );
  }
  render(<SentForm />);
  await user.type(screen.getByTestId('form-email-input'), 'ana{Enter}');
  await user.tab();
  await user.keyboard('{Enter}');
  expect(onSend.mock.calls).toEqual([[{ email: 'ana', terms: false }]]);
  await user.click(screen.getByText('Terms'));
  await user.tab();
  await user.keyboard('{Enter}');
  expect(onSend).toHaveBeenLastCalledWith({ email: 'ana', terms: true });
});

test('the rules of a password show until all are kept', async () => {
  render(<Form />);
  const marks = () => screen.queryAllByTestId(/^form-password-(success|error)-/).map(({ dataset }) => dataset.testid!.split('-')[2]);
  await type('password', 'abc');
  expect(marks()).toEqual(['error', 'error', 'success', 'error', 'error']);
  await type('password', 'abcD_123');
  expect(marks()).toEqual(['success', 'success', 'success', 'success', 'error']);
  await type('password', 'abcD!123');
  expect(marks()).toEqual([]);
});
