import { z } from 'zod';
import { EMAIL_REGEX } from '@/platform/constants/patterns';
import type { MessageKey } from '@/platform/translations/messages';
import type { Translations } from '@/platform/translations/useTranslations';
import { passwordValidator } from '@/platform/utils/passwordValidator';
import { isPhoneValid, type PhonePrefix } from './phone';
import { type CodeCheck, isCodeLong } from './registrationCode';

const MAX_NAME = 80;
const MAX_DESCRIPTION = 800;

const isFilled = (value: unknown) => value !== undefined && value !== null && value !== '';

/**
 * The rules of the fields in which users describe themselves, to be handed to `formResolver`. A rule that depends on
 * another field is a function of the form's values. Several rules of a field stand in the order in which they are shown.
 */
export function getUserValidation(f: Translations['f']) {
  const common = f('forms.user.fields.common.errors');
  const required = z.unknown().refine(isFilled, common);
  const name = (tooLong: MessageKey) =>
    z
      .string()
      .max(MAX_NAME, f(tooLong))
      .nullish()
      .refine((text) => isFilled(text?.trim()), common);

  return {
    mail: z.string().regex(EMAIL_REGEX, f('pages.registration.field.errors.email')).nullish().refine(isFilled, common),
    firstName: name('forms.user.fields.firstName.errors.maxSymbols'),
    lastName: name('forms.user.fields.lastName.errors.maxSymbols'),
    /** The field's list of rules tells what is missing, so the message itself is blank. */
    newPassword: z
      .string()
      .nullish()
      .refine((password) => !passwordValidator(f, password).hasError, ' '),
    repeatPassword:
      (repeated = 'password', missing: MessageKey = 'forms.user.fields.common.errors') =>
      (values: Record<string, unknown>) =>
        z
          .string()
          .refine((value) => value === values[repeated], f('pages.registration.field.repeatPassword.errors.notMatch'))
          .nullish()
          .refine(isFilled, f(missing)),
    description: z.string().max(MAX_DESCRIPTION).nullish(),
    role: required,
    brand: required,
    country: required,
    city: required,
    retailer: required,
    door: required,
    termsAndPrivacy: z.literal(true),
    eDemoId: z.string().nullish(),

    phoneNumber:
      (getPrefix: PhonePrefix) =>
      ({ phoneCode }: Record<string, unknown>) =>
        z
          .string()
          .nullish()
          .refine((phone) => isPhoneValid(phone, getPrefix(phoneCode as string)), f('forms.user.fields.phone.errors.phone')),

    code: (checkCode: CodeCheck, isRequired: boolean) =>
      z
        .string()
        .nullish()
        .superRefine(async (code, context) => {
          if (typeof code !== 'string') {
            if (isRequired) context.addIssue(common);
            return;
          }
          if (!isCodeLong(code)) {
            context.addIssue(f('forms.user.field.code.label.errors'));
            return;
          }
          const { verdict } = await checkCode(code);
          if (verdict === 'invalid') context.addIssue(f('forms.user.field.code.error'));
          // Nobody can say yet whether the code is good.
          if (verdict === 'unanswered') context.addIssue(f('common.errorSuggestion.tryAgain'));
        }),
  };
}
