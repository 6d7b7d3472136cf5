/*
 * Gathers the signed-in user, the photo upload and the state of the photo dialog into one value
 * and hands it on through UserProfileContext. The same refetch goes to the upload, to the reload
 * on return and to the parts that read the context. Children are rendered while the user is still
 * loading, so they have to cope with missing fields.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { type ReactNode, useState } from 'react';
import { useFocusedAE_ScreenViewed } from '@/platform/analytics/screenViews';
import type { Achievement, AllRoutes } from '@/platform/constants/routeParams';
import { routes } from '@/platform/constants/routes';
import { useCurrentUser } from '@/platform/profile/currentUser';
import { useUploadPhoto } from '@/platform/profile/useUploadPhoto';
import { useReloadOnReturn } from '@/platform/utils/screenFocus';
import { rootTestID, UserProfileContext } from './UserProfileContext';

/** The profile of the signed-in user, brought up to date each time that the page comes to the front */
export function CurrentUserProfileContextProvider({ children }: { children: ReactNode }) {
  const navigation = useNavigation<NavigationProp<AllRoutes>>();
  const { currentUser, loading, refetch } = useCurrentUser();
  const { updatePhoto, loading: photoLoading } = useUploadPhoto(refetch);
  const [visibleAddPhotoDialog, setVisibleAddPhotoDialog] = useState(false);
  useFocusedAE_ScreenViewed();
  useReloadOnReturn(refetch, true);

  const handleBadgePress = (item: Achievement) => navigation.navigate(routes.ACHIEVEMENT_DETAILS, { item });
  // The user is spread first so that the fields set here win over any of the same name. An
  // undefined user adds nothing.
  const profile = {
    ...currentUser,
    ...{ isCurrentUser: true, rootTestID, loading, refetch, handleBadgePress },
    ...{ photoLoading, updatePhoto, visibleAddPhotoDialog, setVisibleAddPhotoDialog },
    visibleAddPhotoDialogHandler: () => setVisibleAddPhotoDialog(false),
  };
  return <UserProfileContext value={profile}>{children}</UserProfileContext>;
}
