import { useApolloClient } from '@apollo/client/react';
import { StackActions, useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { uploadPhoto } from '@/platform/auth/uploadPhoto';
import { cleanImagePickerAll, type PickedMedia, type PickerOptions } from '@/platform/media/photos';
import { useCurrentUser } from '@/platform/profile/currentUser';
import { isProfileUpdatingVar, useIsProfileUpdating } from '@/platform/profile/profileUpdating';
import { useUser } from '@/platform/profile/useUser';
import { checkLogin, getLogin } from '@/platform/storage/owner';
import { afterInteractions } from '@/platform/utils/afterInteractions';

export type PictureKind = 'avatar' | 'hero';
export type ProfileValues = { description?: string | null };

export const pickerParams: Record<PictureKind, PickerOptions> = {
  avatar: { width: 320, height: 320, cropperCircleOverlay: true },
  hero: { width: 1920, height: 1080, cropperCircleOverlay: false, freeStyleCropEnabled: false },
};

/** Holds the edits of a profile until all of them are saved. */
export function useUpdateProfile() {
  const client = useApolloClient();
  const navigation = useNavigation();
  const { refetch } = useCurrentUser();
  const { currentUser, updateUser } = useUser();
  const isSaving = useIsProfileUpdating();
  const [pictures, setPictures] = useState<Partial<Record<PictureKind, PickedMedia>>>({});
  const [hasFailed, setFailed] = useState(false);
  // A second attempt goes on where the first one ended.
  const uploaded = useRef(new Set<string>());

  const upload = async (kind: PictureKind, login: string) => {
    const picture = pictures[kind];
    if (!picture || uploaded.current.has(picture.path)) return;
    checkLogin(login);
    await uploadPhoto(client, picture, kind);
    uploaded.current.add(picture.path);
  };

  const saveChanges = async ({ description }: ProfileValues) => {
    const login = getLogin();
    isProfileUpdatingVar(true);
    setFailed(false);
    try {
      const bio = description?.trim() ?? currentUser?.description;
      if (bio !== currentUser?.description && (await updateUser({ description: bio }))) throw new Error('The bio is not saved');
      await upload('avatar', login);
      await upload('hero', login);
      if (uploaded.current.size > 0) await refetch().catch((error: unknown) => console.warn('The profile is not up to date', error));
      // Whoever is elsewhere meanwhile, as in another tab, keeps the page that they are on.
      navigation.dispatch({ ...StackActions.pop(), target: navigation.getState()?.key });
      afterInteractions(() => void cleanImagePickerAll());
    } catch (error) {
      console.warn('The profile is not saved', error);
      setFailed(true);
    } finally {
      isProfileUpdatingVar(false);
    }
  };

  return {
    currentUser,
    pictures,
    pick: (kind: PictureKind, picture: PickedMedia) => setPictures({ ...pictures, [kind]: picture }),
    saveChanges,
    isSaving,
    hasFailed,
  };
}
