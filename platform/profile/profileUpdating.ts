import { makeVar } from '@apollo/client';
import { useReactiveVar } from '@apollo/client/react';

/** True while the profile editor saves. */
export const isProfileUpdatingVar = makeVar(false);

export const useIsProfileUpdating = (): boolean => useReactiveVar(isProfileUpdatingVar);
