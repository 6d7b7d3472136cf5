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
  /** Dialog that changes the signed-in user's photo */
  photoDialog?: { isOpen: boolean; setOpen: (isOpen: boolean) => void; updatePhoto: ReturnType<typeof useUploadPhoto>['updatePhoto'] };
  /** Opens a badge or certificate of one's own. */
  handleBadgePress?: (item: Achievement) => void;
};

export const rootTestID = 'my-profile';

export const UserProfileContext = createContext<UserProfile>({ isCurrentUser: false });

export const useUserProfileContext = (): UserProfile => use(UserProfileContext);
