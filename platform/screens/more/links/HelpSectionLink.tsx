/*
 * Offers a help row together with the dialog it opens. Whether the dialog is visible, and the
 * handlers that open and close it, come from the More context, so this component keeps no state.
 */
import { MenuLink } from '@/platform/components/elementary/MenuLink';
import { HelpDialog } from '@/platform/components/language/HelpDialog';
import { useMoreContext } from '@/platform/screens/more/MoreContext';
import { useTranslations } from '@/platform/translations/useTranslations';

export function HelpSectionLink() {
  const { supportLinks } = useMoreContext();
  const { f } = useTranslations();
  // The destructuring below relies on this check, as supportLinks may be absent.
  if (!supportLinks || supportLinks.hideHelpButton) return null;
  const { supportEmails, isHelpDialogVisible, onPressHelp, onCloseHelpDialog } = supportLinks;
  return (
    <>
      <MenuLink label={f('navigation.items.help')} onLinkPress={onPressHelp} testID="help" />
      <HelpDialog visible={isHelpDialogVisible} onClose={onCloseHelpDialog} supportAreas={supportEmails} testID="help" />
    </>
  );
}
