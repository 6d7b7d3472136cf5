import type { ApolloClient } from '@apollo/client';
import { z } from 'zod';
import { EMAIL_REGEX } from '@/platform/constants/patterns';
import type { MessageKey } from '@/platform/translations/messages';
import { isPhoneValid, type PhonePrefix } from './phone';
import { createCodeCheck } from './registrationCode';

type Translate = (key: MessageKey) => string;

const MAX_NAME = 80;
const MAX_DESCRIPTION = 800;
const CODE_LENGTH = { min: 6, max: 8 };

const isFilled = (value: unknown) => value !== undefined && value !== null && value !== '';

/**
 * The rules of the fields in which users describe themselves, to be handed to `formResolver`. A rule that depends on
 * another field is a function of the form's values. Several rules of a field stand in the order in which they are shown.
 */
export function getUserValidation(f: Translate) {
  const common = f('forms.user.fields.common.errors');
  const required = z.unknown().refine(isFilled, common);
  const name = (tooLong: MessageKey) => z.string().max(MAX_NAME, f(tooLong)).nullish().refine(isFilled, common);
  const checkCode = createCodeCheck();

  return {
    mail: z.string().regex(EMAIL_REGEX, f('pages.registration.field.errors.email')).nullish().refine(isFilled, common),
    firstName: name('forms.user.fields.firstName.errors.maxSymbols'),
    lastName: name('forms.user.fields.lastName.errors.maxSymbols'),
    repeatPassword: ({ password }: Record<string, unknown>) =>
      z
        .string()
        .refine((value) => value === password, f('pages.registration.field.repeatPassword.errors.notMatch'))
        .nullish()
        .refine(isFilled, common),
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

    code: (client: ApolloClient, isRequired: boolean) =>
      z
        .string()
        .nullish()
        .superRefine(async (code, context) => {
          if (!code && !isRequired) return;
          if (!code || code.length < CODE_LENGTH.min || code.length > CODE_LENGTH.max) {
            context.addIssue(f('forms.user.field.code.label.errors'));
            return;
          }
          const answer = await checkCode(client, code);
          if (answer === 'invalid') context.addIssue(f('forms.user.field.code.error'));
          // Nobody can say yet whether the code is good.
          if (answer === 'unanswered') context.addIssue(f('common.errorSuggestion.tryAgain'));
        }),
  };
}
