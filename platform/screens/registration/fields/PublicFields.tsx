import { View } from 'react-native';
import type { ErrorAnchorListener } from '@/platform/components/form-fields/ErrorAnchor';
import { FormikInputField } from '@/platform/components/form-fields/FormikInputField';
import { FormikPasswordField } from '@/platform/components/form-fields/FormikPasswordField';
import { platformConfigStore } from '@/platform/config/store';
import { useTranslations } from '@/platform/translations/useTranslations';

const { inputField } = platformConfigStore.platformStyles.registration;

/** For people whom no identity provider knows */
export function PublicFields({ onRef }: { onRef: ErrorAnchorListener }) {
  const { f } = useTranslations();
  const common = { onRef, testID: 'registration' };
  const secret = { secureTextEntry: true, autoComplete: 'new-password', textContentType: 'newPassword' } as const;
  return (
    <>
      <View style={inputField}>
        <FormikPasswordField {...common} {...secret} name="password" label={f('forms.user.fields.password.label')} />
      </View>
      <FormikInputField
        {...common}
        {...secret}
        name="repeatPassword"
        label={f('forms.user.fields.repeatPassword.label')}
        styleWrapper={inputField}
      />
      <FormikInputField
        {...common}
        name="firstName"
        label={f('forms.user.field.firstName.label')}
        keyboardType="default"
        autoComplete="given-name"
        autoCorrect={false}
        styleWrapper={inputField}
      />
      <FormikInputField
        {...common}
        name="lastName"
        label={f('forms.user.field.lastName.label')}
        keyboardType="default"
        autoComplete="family-name"
        autoCorrect={false}
        styleWrapper={inputField}
      />
    </>
  );
}
