import type { ReactNode } from 'react';
import { useUserProfileContext } from './UserProfileContext';

/** For what the backend tells of the signed-in user only: it stays off the profiles of others. */
export const OwnProfile = ({ children }: { children: ReactNode }) => useUserProfileContext().isCurrentUser && children;
