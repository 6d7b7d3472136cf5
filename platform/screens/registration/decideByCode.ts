import type { UseFormReturn } from 'react-hook-form';
import { platformConfigStore } from '@/platform/config/store';
import type { CodeAnswer } from '@/platform/profile/registrationCode';
import type { RegistrationValues } from './firstPage';

/** Fills in the role that a registration code decides, and in some builds the brands. What another code decided goes with that one. */
export function decideByCode({ getValues, setValue }: UseFormReturn<RegistrationValues>, answer?: CodeAnswer): void {
  const decide = (field: 'role' | 'brand', value?: string | null) => {
    if (!value && !getValues(`${field}Disabled`)) return;
    setValue(`${field}Disabled`, Boolean(value));
    setValue(field, value ?? '', { shouldDirty: true, shouldValidate: true });
  };
  const { role, brands } = answer?.verdict === 'valid' ? answer : { role: null, brands: [] };
  decide('role', role);
  if (platformConfigStore.applicationType.isMultibrand) decide('brand', brands.join('|'));
}
