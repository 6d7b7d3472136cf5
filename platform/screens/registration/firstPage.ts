import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { platformConfigStore } from '@/platform/config/store';
import type { AllRoutes, SelectDoorParams } from '@/platform/constants/routeParams';
import { getPhonePrefix, joinPhone } from '@/platform/profile/phone';
import { createCodeCheck } from '@/platform/profile/registrationCode';
import { getUserValidation } from '@/platform/profile/userValidation';
import { useBrandSettings } from '@/platform/settings/supportLinks';
import { useTranslations } from '@/platform/translations/useTranslations';
import { formResolver } from '@/platform/utils/formResolver';
import type { RegistrationData } from './loadInitialData';

export type RegistrationValues = {
  eDemoId?: string;
  code?: string;
  password?: string;
  repeatPassword?: string;
  firstName?: string;
  lastName?: string;
  role?: string;
  /** Whether the registration code has decided the role */
  roleDisabled: boolean;
  /** Ids of the brands, joined in one text */
  brand: string;
  brandDisabled: boolean;
  phoneCode?: string;
  phoneNumber?: string;
  notifications: boolean;
  termsAndPrivacy: boolean;
};

type Countries = RegistrationData['countries'];

/** The rules of the first page, and the question about a code that they share with its field */
export function useFirstPageValidation(isSso: boolean, countries: Countries) {
  const { f } = useTranslations();
  const client = useApolloClient();
  const { requireRegistrationCode } = useBrandSettings();
  const [checkCode] = useState(() => createCodeCheck(client));
  const rules = getUserValidation(f);
  const { isMonobrand } = platformConfigStore.applicationType;
  const resolver = formResolver<RegistrationValues>({
    brand: rules.brand,
    termsAndPrivacy: rules.termsAndPrivacy,
    phoneNumber: rules.phoneNumber(getPhonePrefix(countries)),
    code: rules.code(checkCode, isMonobrand && requireRegistrationCode),
    role: rules.role,
    eDemoId: rules.eDemoId,
    ...(!isSso && {
      firstName: rules.firstName,
      lastName: rules.lastName,
      password: rules.newPassword,
      repeatPassword: rules.repeatPassword(),
    }),
  });
  return { resolver, checkCode };
}

export const toSecondPage = (
  values: RegistrationValues,
  { isHandledByEmployeeId, email, sub, employeeID, firstName, lastName }: AllRoutes['Registration'],
  countries: Countries,
): SelectDoorParams => ({
  isHandledByEmployeeId,
  mail: email || null,
  eDemoId: values.eDemoId ? Number(values.eDemoId) : null,
  sub: sub ?? email ?? '',
  employeeID: employeeID || null,
  code: values.code || undefined,
  firstName: firstName || values.firstName?.trim(),
  lastName: lastName || values.lastName?.trim(),
  brand: values.brand.split('|').map(Number),
  role: values.role,
  pass: values.password ?? '',
  phone: joinPhone(getPhonePrefix(countries)(values.phoneCode), values.phoneNumber),
  notification: values.notifications,
});
