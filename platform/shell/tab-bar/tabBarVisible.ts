import { makeVar } from '@apollo/client';
import { useReactiveVar } from '@apollo/client/react';

/** Whether the tab bar shows; screens that want the whole height hide it */
export const tabBarVisibleVar = makeVar(true);

export const useTabBarVisible = (): boolean => useReactiveVar(tabBarVisibleVar);
