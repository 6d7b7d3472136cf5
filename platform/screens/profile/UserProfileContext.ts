import { createContext, use } from 'react';
import type { UserFragmentFragment } from '@/platform/api/operations';
import type { Achievement } from '@/platform/constants/routeParams';
import type { useUploadPhoto } from '@/platform/profile/useUploadPhoto';

/** The person that a profile page shows. Colleagues have no e-mail, workplace or certificates here. */
type ProfileUser = Partial<Omit<UserFragmentFragment, '__typename'>>;

export type UserProfile = ProfileUser & {
  /** Country of the user's city; one's own is in `location` */
  country?: { name?: string | null } | null;
  isCurrentUser: boolean;
  /** What the test ids of the page's parts begin with */
  rootTestID?: string;
  loading?: boolean;
  refetch?: () => Promise<unknown>;

  // Only on one's own profile

  /** Opens a badge or certificate. */
  handleBadgePress?: (item: Achievement) => void;
  updatePhoto?: ReturnType<typeof useUploadPhoto>['updatePhoto'];
  photoLoading?: boolean;
  visibleAddPhotoDialog?: boolean;
  setVisibleAddPhotoDialog?: (isVisible: boolean) => void;
  /** Closes the dialog. */
  visibleAddPhotoDialogHandler?: () => void;
};

export const rootTestID = 'my-profile';

export const UserProfileContext = createContext<UserProfile>({ isCurrentUser: false });

export const useUserProfileContext = (): UserProfile => use(UserProfileContext);
