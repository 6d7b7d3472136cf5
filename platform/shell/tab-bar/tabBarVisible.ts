import { makeVar } from '@apollo/client';
import { useReactiveVar } from '@apollo/client/react';

/** For screens that want the whole height */
export const tabBarVisibleVar = makeVar(true);

export const useTabBarVisible = (): boolean => useReactiveVar(tabBarVisibleVar);
