import { type NavigationProp, useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { InlineLinkText } from '@/platform/components/elementary/InlineLinkText';
import { platformConfigStore } from '@/platform/config/store';
import type { AllRoutes } from '@/platform/constants/routeParams';
import { routes } from '@/platform/constants/routes';
import { TechnicalInfoScreens } from '@/platform/constants/screens';
import { useTranslations } from '@/platform/translations/useTranslations';
import type { ErrorAnchorListener } from './ErrorAnchor';
import { FormikCheckbox } from './FormikCheckbox';

const { linkType } = platformConfigStore.platformFonts.registration.checkboxes;
const look = platformConfigStore.platformStyles.registration.checkboxes;

/** The consent to the terms: the field `termsAndPrivacy` of the form around it */
export function TermsField({ onRef, testID }: { onRef?: ErrorAnchorListener; testID: string }) {
  const { t } = useTranslations();
  return (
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
      onRef={onRef}
      style={look.formikCheckbox}
      textStyle={look.formikCheckboxText}
      testID={testID}
    />
  );
}

function InfoLink({ screen, testID, children }: { screen: TechnicalInfoScreens; testID: string; children: ReactNode }) {
  const navigation = useNavigation<NavigationProp<AllRoutes>>();
  return (
    <InlineLinkText
      type={linkType}
      color="accent1"
      label={children as string}
      onPress={() => navigation.navigate(routes.TECHNICAL_INFO, { screen })}
      style={look.links}
      testID={testID}
    />
  );
}
