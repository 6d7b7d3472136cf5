import { EMAIL_REGEX, EMPLOYEE_ID_REGEX } from '@/platform/constants/patterns';

/**
 * A value that passes is a mail address or an employee id. Messages are keys. The rules are the form library's own, as the login form
 * doesn't wait for the validator of the others.
 */
export const loginRules = {
  required: 'forms.user.fields.email.errors.empty',
  validate: (value: string) =>
    EMAIL_REGEX.test(value.toLowerCase()) || EMPLOYEE_ID_REGEX.test(value) || 'forms.user.fields.email.errors.invalid',
};
