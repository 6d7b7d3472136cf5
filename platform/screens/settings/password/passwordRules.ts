/*
 * Builds the validation of the password form: the old password must be given, the new one must
 * pass three checks, and the repeated one is checked against newPassword.
 */
import { z } from 'zod';
import { getUserValidation } from '@/platform/profile/userValidation';
import type { Translations } from '@/platform/translations/useTranslations';
import { passwordValidator } from '@/platform/utils/passwordValidator';

/** What a change of the password must keep */
export function passwordRules(f: Translations['f']) {
  const { country: required, repeatPassword } = getUserValidation(f);
  return {
    oldPassword: required,
    // A function of the form's values, because the new password has to be compared with the old
    // one. z.unknown lets even undefined through to the checks, which run in order and report just
    // the first problem. The single space marks the field as wrong without adding readable text.
    newPassword: ({ oldPassword }: Record<string, unknown>) =>
      z.unknown().superRefine((password, context) => {
        if (!password) context.addIssue(f('forms.user.fields.common.errors'));
        else if (passwordValidator(f, String(password)).hasError) context.addIssue(' ');
        else if (password === oldPassword) context.addIssue(f('forms.user.fields.password.errors.match'));
      }),
    repeatPassword: repeatPassword('newPassword', 'forms.user.fields.repeatPassword.errors'),
  };
}
