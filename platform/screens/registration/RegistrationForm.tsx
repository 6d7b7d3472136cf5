import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { FormProvider, useForm } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { ButtonAE } from '@/platform/components/elementary/Button';
import { Input } from '@/platform/components/elementary/Input';
import { Text } from '@/platform/components/elementary/Text';
import { FormikCheckbox } from '@/platform/components/form-fields/FormikCheckbox';
import { FormikInputField } from '@/platform/components/form-fields/FormikInputField';
import { PhoneFields } from '@/platform/components/form-fields/PhoneFields';
import { SendOnEnter } from '@/platform/components/form-fields/SendOnEnter';
import { TermsField } from '@/platform/components/form-fields/TermsField';
import { useErrorAnchors } from '@/platform/components/form-fields/useErrorAnchors';
import { useErrorLanguage } from '@/platform/components/form-fields/useErrorLanguage';
import { platformConfigStore } from '@/platform/config/store';
import type { AllRoutes } from '@/platform/constants/routeParams';
import { routes } from '@/platform/constants/routes';
import { getPhoneCodeOptions } from '@/platform/profile/phone';
import { isCodeLong } from '@/platform/profile/registrationCode';
import { useTranslations } from '@/platform/translations/useTranslations';
import { decideByCode } from './decideByCode';
import { Brand } from './fields/Brand';
import { CodeInput } from './fields/CodeInput';
import { PublicFields } from './fields/PublicFields';
import { Role } from './fields/Role';
import { type RegistrationValues, toSecondPage, useFirstPageValidation } from './firstPage';
import type { RegistrationData } from './loadInitialData';

const { eDemoId, showPhone } = platformConfigStore.platformConstants.registration;
const { isMultibrand, isZaqBrand } = platformConfigStore.applicationType;
const { registration: look } = platformConfigStore.platformStyles;
const readOnly = { opacity: 0.5, ...look.header.disabledInput };

type Props = { data: RegistrationData; params: AllRoutes['Registration'] };

export function RegistrationForm({ data: { brand, brands, roles, countries }, params }: Props) {
  const { isSso, email, isHandledByEmployeeId } = params;
  const navigation = useNavigation<NavigationProp<AllRoutes>>();
  const { f } = useTranslations();
  const { resolver, checkCode } = useFirstPageValidation(isSso, countries);
  const form = useForm<RegistrationValues>({
    defaultValues: { brand, roleDisabled: false, brandDisabled: false, notifications: false, termsAndPrivacy: false },
    mode: 'all',
    resolver,
    // The page scrolls to the first wrong field by itself.
    shouldFocusError: false,
  });
  const onRef = useErrorAnchors(form);
  useErrorLanguage(form);
  const { isDirty: dirty, isValid } = form.formState;
  const submit = async () => {
    console.debug('handle submit', { dirty, isValid });
    // Until the code is answered, the role that it decides is missing.
    const code = form.getValues('code') ?? '';
    const answer = isCodeLong(code) ? await checkCode(code, true) : undefined;
    if (answer && form.getValues('code') === code) decideByCode(form, answer);
    await form.handleSubmit((values) => {
      // Somebody may have gone back meanwhile.
      if (navigation.isFocused()) navigation.navigate(routes.SELECT_DOOR, toSecondPage(values, params, countries));
    })();
  };
  const phoneLabel = `${f('forms.user.field.phone.label')} ${f('pages.settings.form.optional')}`;

  return (
    <FormProvider {...form}>
      <SendOnEnter onSend={() => void submit()}>
        {!isHandledByEmployeeId && (
          <Input
            label={f('pages.login.email.field.email')}
            value={email ?? ''}
            editable={false}
            rootStyle={look.header.rootInputStyle}
            style={readOnly}
            inputBorderStyle={readOnly}
            inputLabelStyle={readOnly}
            testID="registration-email"
          />
        )}
        {eDemoId !== 'hidden' && (
          <FormikInputField
            name="eDemoId"
            label={[f('forms.user.field.eDemoId.label'), eDemoId === 'optional' && f('pages.settings.form.optional')]
              .filter(Boolean)
              .join(' ')}
            keyboardType="number-pad"
            onRef={onRef}
            styleWrapper={look.inputField}
            testID="registration"
          />
        )}
        <CodeInput checkCode={checkCode} onRef={onRef} />
        {!isSso && <PublicFields onRef={onRef} />}
        <Role items={roles} onRef={onRef} />
        {(isMultibrand || isZaqBrand) && <Brand items={brands} onRef={onRef} />}
        {showPhone && (
          <View style={[styles.phone, look.phoneField]}>
            <PhoneFields
              codes={getPhoneCodeOptions(countries)}
              label={phoneLabel}
              messageStyle={look.phoneField}
              onRef={onRef}
              testID="registration"
            />
            <Text type="body-small" color="primary3" style={styles.hint}>
              {phoneLabel}
            </Text>
          </View>
        )}
        {!isHandledByEmployeeId && (
          <FormikCheckbox
            name="notifications"
            label={f('pages.registration.notifications')}
            style={look.checkboxes.formikCheckbox}
            textStyle={look.checkboxes.formikCheckboxText}
            testID="registration"
          />
        )}
        <Text type="body-small" color="primary3" numberOfLines={1} style={styles.hint} testID="registration-phone-helper">
          {f('pages.registration.phone.helperText')}
        </Text>
        <TermsField onRef={onRef} testID="registration" />
      </SendOnEnter>
      <ButtonAE
        analyticsID="submit-sso"
        label={f('pages.registration.submit')}
        onPress={() => void submit()}
        style={[styles.submit, look['submit-button']]}
        testID="registration-submit"
      />
    </FormProvider>
  );
}

const styles = StyleSheet.create({
  phone: { marginTop: 16 },
  hint: { marginTop: 8 },
  submit: { marginVertical: 32, alignSelf: 'center' },
});
