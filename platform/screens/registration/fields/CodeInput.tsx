import { useState } from 'react';
import { useFormContext } from 'react-hook-form';
import type { ErrorAnchorListener } from '@/platform/components/form-fields/ErrorAnchor';
import { FormikInputField } from '@/platform/components/form-fields/FormikInputField';
import { useFormField } from '@/platform/components/form-fields/useFormField';
import { platformConfigStore } from '@/platform/config/store';
import { type CodeCheck, isCodeLong } from '@/platform/profile/registrationCode';
import { decideByCode } from '@/platform/screens/registration/decideByCode';
import type { RegistrationValues } from '@/platform/screens/registration/firstPage';
import { useTranslations } from '@/platform/translations/useTranslations';

const { isMultibrand } = platformConfigStore.applicationType;
const { inputField } = platformConfigStore.platformStyles.registration;

/** A registration code, which decides other fields */
export function CodeInput({ checkCode, onRef }: { checkCode: CodeCheck; onRef: ErrorAnchorListener }) {
  const { f } = useTranslations();
  const form = useFormContext<RegistrationValues>();
  const { onChoice } = useFormField<string>('code');
  const [coversSeveralBrands, setCoversSeveralBrands] = useState(false);

  const follow = async (code: string) => {
    // What is wrong with a code shows while it is typed.
    onChoice(code);
    setCoversSeveralBrands(false);
    const answer = isCodeLong(code) ? await checkCode(code) : undefined;
    if (form.getValues('code') !== code) return;
    decideByCode(form, answer);
    setCoversSeveralBrands(!isMultibrand && answer?.verdict === 'valid' && answer.brands.length > 1);
  };

  return (
    <FormikInputField
      name="code"
      label={f('forms.user.field.code.label')}
      info={f(coversSeveralBrands ? 'forms.user.field.code.warning' : 'pages.registration.code.helperText')}
      keyboardType="number-pad"
      // Whoever copies it from a message may take a space along.
      onChangeText={(code) => void follow(code.trim())}
      onRef={onRef}
      styleWrapper={inputField}
      testID="registration"
    />
  );
}
