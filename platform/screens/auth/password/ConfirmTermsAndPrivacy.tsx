import { type NavigationProp, useIsFocused, useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { FormProvider, useForm, useWatch } from 'react-hook-form';
import { StyleSheet } from 'react-native';
import { ConfirmModal } from '@/platform/components/dialogs/ConfirmModal';
import { Button } from '@/platform/components/elementary/Button';
import { Text } from '@/platform/components/elementary/Text';
import { FormikCheckbox } from '@/platform/components/form-fields/FormikCheckbox';
import type { AllRoutes } from '@/platform/constants/routeParams';
import { routes } from '@/platform/constants/routes';
import { TechnicalInfoScreens } from '@/platform/constants/screens';
import { useTranslations } from '@/platform/translations/useTranslations';

/** Nobody gets past it without accepting. It makes way while the terms are read. */
export function ConfirmTermsAndPrivacy({ onConfirm, testID }: { onConfirm: () => void; testID: string }) {
  const { t, f } = useTranslations();
  const isFocused = useIsFocused();
  const form = useForm({ defaultValues: { termsAndPrivacy: false } });
  const isAccepted = useWatch({ control: form.control, name: 'termsAndPrivacy' });
  return (
    <ConfirmModal visible={isFocused} style={styles.dialog} testID={testID}>
      <FormProvider {...form}>
        <FormikCheckbox
          name="termsAndPrivacy"
          label={t('pages.registration.termsAndPrivacy', {
            'terms-link': (words: ReactNode) => (
              <InfoLink screen={TechnicalInfoScreens.TERMS} testID="terms-link">
                {words}
              </InfoLink>
            ),
            'privacy-link': (words: ReactNode) => (
              <InfoLink screen={TechnicalInfoScreens.POLICY} testID="policy-link">
                {words}
              </InfoLink>
            ),
          })}
          testID={testID}
        />
      </FormProvider>
      <Button
        label={f('pages.login.password.termsAndConditions.submit')}
        disabled={!isAccepted}
        onPress={onConfirm}
        style={styles.button}
        testID={`${testID}-submit`}
      />
    </ConfirmModal>
  );
}

function InfoLink({ screen, testID, children }: { screen: TechnicalInfoScreens; testID: string; children: ReactNode }) {
  const navigation = useNavigation<NavigationProp<AllRoutes>>();
  return (
    <Text type="body-small" color="accent1" onPress={() => navigation.navigate(routes.TECHNICAL_INFO, { screen })} testID={testID}>
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({ dialog: { bottom: 165 }, button: { marginTop: 48, alignSelf: 'center' } });
