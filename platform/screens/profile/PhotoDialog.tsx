/*
 * Connects the photo dialog to UserProfileContext: visibility and closing come from there, and the
 * chosen photo goes to updatePhoto.
 */
import { AddPhotoDialog } from '@/platform/components/dialogs/AddPhotoDialog';
import type { PickedMedia } from '@/platform/media/photos';
import { rootTestID, useUserProfileContext } from './UserProfileContext';

/** Changes the photo of the signed-in user, once the page opens it. */
export function PhotoDialog() {
  const { visibleAddPhotoDialog, visibleAddPhotoDialogHandler: close, updatePhoto } = useUserProfileContext();
  // The provider for other people sets neither of the two, and nor does the default context, so
  // nothing is rendered there.
  if (!updatePhoto || !close) return null;
  return (
    <AddPhotoDialog
      visible={visibleAddPhotoDialog}
      onClose={close}
      onCancel={close}
      onSelectPhoto={(photo) => void updatePhoto(photo as PickedMedia)}
      testID={`${rootTestID}-add-photo-dialog`}
    />
  );
}
