import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import type { AllRoutes } from '@/platform/constants/routeParams';

export const createAppStack = () => createStackNavigator<AllRoutes>();

/** A stack that shared groups of screens are put into */
export type AppStack = ReturnType<typeof createAppStack>;

/** In browsers a screen would otherwise grow with its content, and its own scroll view would have nothing to scroll. */
export const cardStyle = { flex: 1 } satisfies StackNavigationOptions['cardStyle'];

/** The screens bring their own headers. Browsers draw the empty place of the navigator's over them unless it has no height. */
export const noHeader: StackNavigationOptions = { headerShown: false, headerStyle: { height: 0 } };

export const tabStackOptions: StackNavigationOptions = { ...noHeader, cardStyle };
