import { chunk } from 'es-toolkit/array';
import { withError } from '@/platform/components/errors/ErrorBoundary';
import { Form } from '@/platform/components/form/containers';
import { HeaderFloating } from '@/platform/components/headers/HeaderFloating';
import { useCurrentUser } from '@/platform/profile/currentUser';
import { useReloadOnReturn } from '@/platform/utils/screenFocus';
import { BadgeRow, gridLook } from './BadgeRow';
import { NUM_COLUMNS } from './badgeRows';
import { BadgesHeader, rootTestID } from './BadgesHeader';

/** All certificates of the user, earned or not */
function MyCertificates() {
  const { currentUser, loading, refetch } = useCurrentUser();
  // The notification about a new one leads here.
  useReloadOnReturn(refetch, true);
  return (
    <Form.FlatList
      items={chunk(currentUser?.certificates ?? [], NUM_COLUMNS)}
      keyExtractor={(row) => row.map(({ id }) => id).join()}
      renderItem={({ item: row }) => <BadgeRow row={row} look={gridLook} getTestID={({ id }) => `${rootTestID}-certificate-row-${id}`} />}
      loading={loading && !currentUser}
      renderHeader={() => <BadgesHeader titleKey="pages.certificatesLanding.title" />}
      renderFloatingHeader={() => <HeaderFloating testID={`${rootTestID}-header`} />}
      statusBarParams={{ type: 'white-gradient' }}
      testID={`${rootTestID}-screen`}
    />
  );
}

export const MyCertificatesScreen = withError(MyCertificates);
