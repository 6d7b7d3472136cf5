import { z } from 'zod';
import { EMAIL_REGEX, EMPLOYEE_ID_REGEX } from '@/platform/constants/patterns';

/** Messages are keys. A value that passes is a mail address or an employee id. */
export const loginSchema = {
  // Made when there is something to check: the validation library takes its time to load.
  mail: () =>
    z
      .string('forms.user.fields.email.errors.empty')
      .refine((value) => EMAIL_REGEX.test(value.toLowerCase()) || EMPLOYEE_ID_REGEX.test(value), 'forms.user.fields.email.errors.invalid'),
};
