/*
 * Shows a user's personal data in the settings, as a read-only view or as an edit form, with the
 * photo above it where the brand flags allow one. The parent owns the edit mode, the update and
 * the upload; the only state held here is whether the photo dialog is open. Pressing to add a
 * photo opens the dialog, and the chosen picture goes through replacePhoto, which uploads it and
 * may then end the edit mode.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { UserFragmentFragment } from '@/platform/api/operations';
import { NoPhoto } from '@/platform/components/avatars/NoPhoto';
import { Photo } from '@/platform/components/avatars/Photo';
import { AddPhotoDialog } from '@/platform/components/dialogs/AddPhotoDialog';
import { platformConfigStore } from '@/platform/config/store';
import { useBaseDirtyContext } from '@/platform/screens/settings/frame/BaseDirtyContext';
import type { UpdateUser } from '@/platform/screens/settings/frame/useSaveForm';
import { rootTestID } from '@/platform/screens/settings/settingsTabs';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
import { screenSized } from '@/platform/utils/responsive/screenSized';
import { PersonalEdit } from './PersonalEdit';
import { PersonalView } from './PersonalView';

/**
 * Read once, when the module loads, so a later change of the application type does not reach the
 * photo condition below.
 */
const { isMultibrand, isZaqBrand } = platformConfigStore.applicationType;
const { showPhotoTitle, noPhotoTextColor } = platformConfigStore.platformConstants.settings['personal-tab'];
const noPhotoFont = platformConfigStore.platformFonts.settings['personal-tab'].noPhoto;
const { noPhoto } = platformConfigStore.platformStyles.settings['personal-tab'];

/**
 * Spread into Photo on phones only. On tablets none of the three props is passed, and Photo falls
 * back on its own behaviour.
 */
const onPhone = { showTitle: showPhotoTitle, showButton: false, showIcon: true };

type Props = {
  user: UserFragmentFragment;
  editMode: boolean;
  onCancelEditMode: () => void;
  updateUser: UpdateUser;
  uploadPhoto: (photo: { path: string }) => Promise<void>;
  testID: string;
};

export function PersonalTab({ user, editMode, onCancelEditMode, updateUser, uploadPhoto, testID }: Props) {
  const [isChoosing, setChoosing] = useState(false);
  const { areInputsDirty } = useBaseDirtyContext();
  const size = screenSized({ small: 102.94, default: 120 });

  // The dialog closes before the upload starts, so it does not stay open while the upload runs.
  // Edit mode ends after the await, so a rejected upload leaves it as it was. The dialog may give
  // one photo or a list: wrapping and flattening turns both a and [a, b] into a list whose first
  // entry is a.
  const replacePhoto = async (photo: { path: string }) => {
    setChoosing(false);
    await uploadPhoto(photo);
    // A changed form stays: its changes are not saved yet.
    if (!areInputsDirty) onCancelEditMode();
  };
  return (
    <View>
      {(isMultibrand || isZaqBrand) && (
        <View style={styles.photo}>
          <Photo
            photo={user.photo}
            size={size}
            {...(!IS_TABLET_SCREEN && onPhone)}
            onAddPress={() => setChoosing(true)}
            style={styles.picture}
            testID={testID}
          >
            <NoPhoto
              size={size}
              firstName={user.firstName}
              lastName={user.lastName}
              textType={noPhotoFont}
              textColor={noPhotoTextColor}
              style={noPhoto}
              testID={testID}
            />
          </Photo>
        </View>
      )}
      {editMode ? (
        <PersonalEdit user={user} updateUser={updateUser} onCancelEditMode={onCancelEditMode} testID={testID} />
      ) : (
        <PersonalView user={user} testID={testID} />
      )}
      <AddPhotoDialog
        visible={isChoosing}
        onClose={() => setChoosing(false)}
        onSelectPhoto={(photo) => void replacePhoto([photo].flat()[0]!)}
        testID={`${rootTestID}-add-photo-dialog`}
      />
    </View>
  );
}

const styles = StyleSheet.create({ photo: { marginBottom: 24 }, picture: { marginTop: 16 } });
