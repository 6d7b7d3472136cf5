import { useApolloClient } from '@apollo/client/react';
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Text } from '@/platform/components/elementary/Text';
import { platformConfigStore } from '@/platform/config/store';
import type { AllRoutes } from '@/platform/constants/routeParams';
import type { routes } from '@/platform/constants/routes';
import { useTranslations } from '@/platform/translations/useTranslations';
import { loadInitialData, type RegistrationData } from './loadInitialData';
import { RegistrationForm } from './RegistrationForm';
import { AccountPage } from '@/platform/components/page/AccountPage';

const { titlePublic } = platformConfigStore.platformConstants.registration.header;
const titleFont = platformConfigStore.platformFonts.registration.headerTitle;
const { title: titleStyle } = platformConfigStore.platformStyles.registration.header;

/** The first page of a registration: who somebody is */
export function RegistrationScreen() {
  const { params } = useRoute<RouteProp<AllRoutes, typeof routes.REGISTRATION>>();
  const client = useApolloClient();
  const { f } = useTranslations();
  const [data, setData] = useState<RegistrationData>();
  return (
    <AccountPage withBackButton onInit={async () => setData(await loadInitialData(client, params.isSso))} testID="registration">
      <Text
        type={titleFont}
        color="primaryBlack"
        accessibilityRole="header"
        style={[styles.title, titleStyle]}
        testID="registration-header"
      >
        {f(params.isSso ? 'pages.registration.title.userSSO' : titlePublic)}
      </Text>
      {data && <RegistrationForm data={data} params={params} />}
    </AccountPage>
  );
}

const styles = StyleSheet.create({ title: { textAlign: 'center' } });
