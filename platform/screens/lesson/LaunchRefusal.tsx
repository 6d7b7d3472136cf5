/*
 * Asks the user to refresh the lesson after a launch was refused; the caller owns the visible flag
 * and the refetch.
 */
import { ConfirmDialog } from '@/platform/components/dialogs/ConfirmDialog';
import { useTranslations } from '@/platform/translations/useTranslations';
import { rootTestID } from './LessonContext';

type Props = { isRefused: boolean; closeRefusal: () => void; onRefresh: () => Promise<unknown> };

/** Says that a module can't open now, and fetches what it lacks. */
export function LaunchRefusal({ isRefused, closeRefusal, onRefresh }: Props) {
  const { f } = useTranslations();
  // Closes first, so the dialog doesn't stay up while the request runs. A failed refetch is logged
  // here and goes no further.
  const refresh = () => {
    closeRefusal();
    onRefresh().catch((error: unknown) => console.warn('The lesson stays as it was', error));
  };
  return (
    <ConfirmDialog
      visible={isRefused}
      title={f('common.errorMessage.withoutStatusCode')}
      confirmLabel={f('pages.error.button.refresh')}
      onConfirm={refresh}
      cancelType="right-top"
      onCancel={closeRefusal}
      testID={`${rootTestID}-refusal`}
    />
  );
}
