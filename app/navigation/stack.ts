import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import type { AllRoutes } from '@/platform/constants/routeParams';

export const createAppStack = () => createStackNavigator<AllRoutes>();

/** A stack that shared groups of screens are put into */
export type AppStack = ReturnType<typeof createAppStack>;

export const tabStackOptions: StackNavigationOptions = { headerShown: false };
