import { ConfirmDialog } from '@/platform/components/dialogs/ConfirmDialog';
import { useTranslations } from '@/platform/translations/useTranslations';

type Props = { visible: boolean; onConfirm: () => void; onClose: () => void; testID: string };

/** Leads to the form that asks where the gift of an event goes. */
export function GiftDialog({ visible, onConfirm, onClose, testID }: Props) {
  const { f } = useTranslations();
  return (
    <ConfirmDialog
      visible={visible}
      title={f('pages.event.gift.popup.title')}
      subTitle={f('pages.event.gift.popup.text')}
      confirmLabel={f('pages.event.gift.popup.button')}
      onConfirm={onConfirm}
      cancelType="right-top"
      onCancel={onClose}
      testID={`${testID}-gift-go-to-form`}
    />
  );
}
