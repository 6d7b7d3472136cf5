/*
 * Signs the user out after a confirmation. A press on the row opens the dialog, whose text depends
 * on whether unsent work could be lost; confirming runs the logout with the dialog in its loading
 * state, and cancelling closes it.
 */
import { useState } from 'react';
import { useLogout } from '@/platform/auth/hooks/useLogout';
import { ConfirmDialog } from '@/platform/components/dialogs/ConfirmDialog';
import { MenuLink } from '@/platform/components/elementary/MenuLink';
import { platformConfigStore } from '@/platform/config/store';
import { isWorkAtRisk } from '@/platform/storage/unsentWork';
import { useTranslations } from '@/platform/translations/useTranslations';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';

const { title } = platformConfigStore.platformConstants['menu-link']['sign-out-link'];
const labelStyle = platformConfigStore.platformStyles['menu-link']?.signOut;

export function SignOutLink() {
  const { f } = useTranslations();
  const [isAsking, setAsking] = useState(false);
  const [isLosing, setLosing] = useState(false);
  const logOut = useLogout();
  const [isLeaving, setLeaving] = useState(false);
  // The risk is looked up at the moment of the press, so the dialog's subtitle reflects the work
  // as it stands then and doesn't change while the dialog is open.
  const ask = () => {
    setLosing(isWorkAtRisk());
    setAsking(true);
  };
  // Leaving is set before the logout starts, which shows the loading state and makes onCancel do
  // nothing until the logout has finished.
  const confirm = async () => {
    setLeaving(true);
    await logOut();
    setLeaving(false);
    setAsking(false);
  };
  return (
    <>
      <MenuLink label={f(title)} labelStyle={labelStyle} onLinkPress={ask} testID="sign-out" />
      <ConfirmDialog
        visible={isAsking}
        title={f('popup.signOut.title')}
        subTitle={f(isLosing ? 'popup.signOut.unsent' : 'popup.signOut.subtitle')}
        confirmLabel={f('actions.signOut')}
        onConfirm={() => void confirm()}
        cancelLabel={f('actions.cancel')}
        onCancel={() => isLeaving || setAsking(false)}
        loading={isLeaving}
        style={IS_TABLET_SCREEN && { width: 380 }}
        testID="sign-out"
      />
    </>
  );
}
