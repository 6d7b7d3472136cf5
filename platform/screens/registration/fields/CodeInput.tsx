import { useState } from 'react';
import { useFormContext } from 'react-hook-form';
import type { ErrorAnchorListener } from '@/platform/components/form-fields/ErrorAnchor';
import { FormikInputField } from '@/platform/components/form-fields/FormikInputField';
import { useFormField } from '@/platform/components/form-fields/useFormField';
import { platformConfigStore } from '@/platform/config/store';
import { type CodeCheck, isCodeLong } from '@/platform/profile/registrationCode';
import type { RegistrationValues } from '@/platform/screens/registration/firstPage';
import { useTranslations } from '@/platform/translations/useTranslations';

const { isMultibrand } = platformConfigStore.applicationType;
const { inputField } = platformConfigStore.platformStyles.registration;

/** A registration code, which decides the role and in some builds the brands. What it decided goes with it. */
export function CodeInput({ checkCode, onRef }: { checkCode: CodeCheck; onRef: ErrorAnchorListener }) {
  const { f } = useTranslations();
  const { getValues, setValue } = useFormContext<RegistrationValues>();
  const { onChoice } = useFormField<string>('code');
  const [coversSeveralBrands, setCoversSeveralBrands] = useState(false);

  const decide = (field: 'role' | 'brand', value?: string | null) => {
    const isDecided = getValues(`${field}Disabled`);
    if (!value && !isDecided) return;
    setValue(`${field}Disabled`, Boolean(value));
    setValue(field, value ?? '', { shouldDirty: true, shouldValidate: true });
  };

  const follow = async (code: string) => {
    // What is wrong with a code shows while it is typed.
    onChoice(code);
    setCoversSeveralBrands(false);
    const answer = isCodeLong(code) ? await checkCode(code) : undefined;
    if (getValues('code') !== code) return;
    const { role, brands } = answer?.verdict === 'valid' ? answer : { role: null, brands: [] };
    decide('role', role);
    if (isMultibrand) decide('brand', brands.join('|'));
    else setCoversSeveralBrands(brands.length > 1);
  };

  return (
    <FormikInputField
      name="code"
      label={f('forms.user.field.code.label')}
      info={f(coversSeveralBrands ? 'forms.user.field.code.warning' : 'pages.registration.code.helperText')}
      keyboardType="number-pad"
      onChangeText={(code) => void follow(code)}
      onRef={onRef}
      styleWrapper={inputField}
      testID="registration"
    />
  );
}
