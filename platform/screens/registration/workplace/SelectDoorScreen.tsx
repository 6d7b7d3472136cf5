import { useApolloClient } from '@apollo/client/react';
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import type { AllRoutes } from '@/platform/constants/routeParams';
import type { routes } from '@/platform/constants/routes';
import { AccountPage } from '@/platform/components/page/AccountPage';
import { type CodeWorkplace, loadCodeWorkplace } from './loadCodeWorkplace';
import { SelectDoorForm } from './SelectDoorForm';

/** The second page of a registration: where somebody works */
export function SelectDoorScreen() {
  const { params } = useRoute<RouteProp<AllRoutes, typeof routes.SELECT_DOOR>>();
  const client = useApolloClient();
  const [workplace, setWorkplace] = useState<CodeWorkplace>();
  return (
    <AccountPage withBackButton onInit={async () => setWorkplace(await loadCodeWorkplace(client, params.code))} testID="select-door">
      {workplace && <SelectDoorForm workplace={workplace} brands={params.brand} />}
    </AccountPage>
  );
}
