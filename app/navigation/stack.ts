import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import type { AllRoutes } from '@/platform/constants/routeParams';

export const createAppStack = () => createStackNavigator<AllRoutes>();

/** A stack that shared groups of screens are put into */
export type AppStack = ReturnType<typeof createAppStack>;

/** In browsers a screen would otherwise grow with its content, and its own scroll view would have nothing to scroll. */
export const cardStyle = { flex: 1 } satisfies StackNavigationOptions['cardStyle'];

export const tabStackOptions: StackNavigationOptions = { headerShown: false, cardStyle };
