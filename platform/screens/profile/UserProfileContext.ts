import { createContext, use } from 'react';
import type { UserFragmentFragment } from '@/platform/api/operations';
import type { Achievement } from '@/platform/constants/routeParams';

/** The person that a profile page shows. Colleagues have no e-mail, workplace or certificates here. */
type ProfileUser = Partial<Omit<UserFragmentFragment, '__typename'>>;

export type UserProfile = ProfileUser & {
  /** Of the city; one's own is in `location`. */
  country?: { name?: string | null } | null;
  isCurrentUser: boolean;
  /** Opens a badge or certificate of one's own. */
  handleBadgePress?: (item: Achievement) => void;
};

export const rootTestID = 'my-profile';

export const UserProfileContext = createContext<UserProfile>({ isCurrentUser: false });

export const useUserProfileContext = (): UserProfile => use(UserProfileContext);
