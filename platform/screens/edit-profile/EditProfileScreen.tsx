import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useFocusedAE_ScreenViewed } from '@/platform/analytics/screenViews';
import { useAE_ProfileInteraction } from '@/platform/analytics/userEvents';
import { AddPhotoDialog } from '@/platform/components/dialogs/AddPhotoDialog';
import { commonStyles } from '@/platform/components/elementary/commonStyles';
import { withError } from '@/platform/components/errors/ErrorBoundary';
import { Form } from '@/platform/components/form/containers';
import { HeaderFloating } from '@/platform/components/headers/HeaderFloating';
import { HeaderProfile } from '@/platform/components/headers/HeaderProfile';
import { LoadingOverlay } from '@/platform/components/heroes/LoadingOverlay';
import { platformConfigStore } from '@/platform/config/store';
import type { PickedMedia } from '@/platform/media/photos';
import { ProfilePhoto } from '@/platform/screens/profile/header/ProfilePhoto';
import { useTranslations } from '@/platform/translations/useTranslations';
import { useState } from 'react';
import { BioForm } from './BioForm';
import { pickerParams, type PictureKind, useUpdateProfile } from './useUpdateProfile';

const { isHeaderEditable } = platformConfigStore.platformConstants['edit-profile'];
const testID = 'edit-profile';

/** The bar takes what the picture leaves. */
const PICTURE_HEIGHT = 248;

/** Where people change their bio and their pictures. Nothing is sent before they save. */
function EditProfile() {
  const { f } = useTranslations();
  const { sendAE_ProfileInteraction } = useAE_ProfileInteraction();
  const { currentUser, pictures, pick, saveChanges, isSaving, hasFailed } = useUpdateProfile();
  const [kind, setKind] = useState<PictureKind>('avatar');
  const [isDialogOpen, setDialogOpen] = useState(false);
  const { top } = useSafeAreaInsets();
  useFocusedAE_ScreenViewed();

  const change = (next: PictureKind) => () => {
    void sendAE_ProfileInteraction({ profile_action: next === 'hero' ? 'hero_action' : 'photo_action' });
    setKind(next);
    setDialogOpen(true);
  };
  return (
    <>
      <Form.ScrollView
        loading={!currentUser}
        statusBarParams={{ type: 'white-gradient' }}
        renderFloatingHeader={() => <HeaderFloating title={f('navigation.items.editProfile')} testID={`${testID}-floating`} />}
        testID={`${testID}-screen`}
      >
        <View style={{ minHeight: PICTURE_HEIGHT + commonStyles.headerSize.height + top }}>
          <HeaderProfile
            title={f('navigation.items.editProfile')}
            currentHeroImageSizes={currentUser?.heroImage?.style}
            updatedHeroImagePath={pictures.hero?.path}
            editable={isHeaderEditable}
            onChange={change('hero')}
            testID={testID}
          />
        </View>
        <View style={styles.content}>
          <ProfilePhoto
            firstName={currentUser?.firstName}
            lastName={currentUser?.lastName}
            photo={{ ...currentUser?.photo, newPhoto: pictures.avatar?.path }}
            onUpdatePhoto={change('avatar')}
            testID={testID}
          />
          <BioForm bio={currentUser?.description} onSave={saveChanges} hasFailed={hasFailed} testID={testID} />
        </View>
      </Form.ScrollView>
      {isSaving && <LoadingOverlay testID={testID} />}
      <AddPhotoDialog
        visible={isDialogOpen}
        onClose={() => setDialogOpen(false)}
        onCancel={() => setDialogOpen(false)}
        onSelectPhoto={(photo) => pick(kind, photo as PickedMedia)}
        takePhotoParams={pickerParams[kind]}
        selectPhotoFromLibraryParams={pickerParams[kind]}
        testID={`${testID}-add-photo-dialog`}
      />
    </>
  );
}

export const EditProfileScreen = withError(EditProfile);

const styles = StyleSheet.create({
  // The photo lies half on the picture.
  content: { alignItems: 'center', marginTop: -56 },
});
