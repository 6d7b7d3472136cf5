import { type BottomTabNavigationOptions, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useNavigationState } from '@react-navigation/native';
import type { ComponentProps, ReactElement } from 'react';
import { useUserAnalytics } from '@/platform/analytics/useUserAnalytics';
import { useReturnToLogin } from '@/platform/auth/hooks/useReturnToLogin';
import { Loading } from '@/platform/components/elementary/Loading';
import { tabs } from '@/platform/constants/routes';
import { useDashboardDeepLinking } from '@/platform/links/useDashboardDeepLinking';
import { useNotificationSource } from '@/platform/notifications/useNotificationSource';
import { MicrolearningPopup } from '@/platform/components/microlearning/MicrolearningPopup';
import { Dashboard } from '@/platform/shell/tab-bar/Dashboard';
import { withAuth } from '@/platform/shell/wrappers/withAuth';
import { withProgressSync } from '@/platform/shell/wrappers/withProgressSync';
import { withSafeArea } from '@/platform/shell/wrappers/withSafeArea';
import { BrandsNavigator } from './BrandsNavigator';
import { ConsumersNavigator } from './ConsumersNavigator';
import { coverable } from './coverable';
import { HomeNavigator } from './HomeNavigator';
import { MoreNavigator } from './MoreNavigator';
import { SearchNavigator } from './SearchNavigator';
import { SellingTipsNavigator } from './SellingTipsNavigator';

const Tab = createBottomTabNavigator();

const icons = {
  regular: {
    [tabs.HOME]: 'Home',
    [tabs.BRANDS_TAB]: 'Brands',
    [tabs.CONSUMERS_TAB]: 'Consumers',
    [tabs.SELLING_TIPS_TAB]: 'SellingTips',
    [tabs.MORE_TAB]: 'More',
  },
  active: {
    [tabs.HOME]: 'HomeActive',
    [tabs.BRANDS_TAB]: 'BrandsActive',
    [tabs.CONSUMERS_TAB]: 'ConsumersActive',
    [tabs.SELLING_TIPS_TAB]: 'SellingTipsActive',
    [tabs.MORE_TAB]: 'MoreActive',
  },
};

const withTestID = (tabBarTestID: string): BottomTabNavigationOptions => ({ tabBarTestID }) as BottomTabNavigationOptions;

/** Forgets a tab's screens as soon as another tab is in front; a screen above all tabs changes nothing. */
function ForgottenOnBlur({ name, children }: { name: string; children: ReactElement }) {
  const isCurrent = useNavigationState(({ routes, index }) => routes[index]?.name === name);
  return isCurrent ? children : null;
}

/** Going back leads through the tabs as they were opened, as from search results to the list that was searched, and ends at home. */
const leaveFromHome: ComponentProps<typeof Tab.Navigator>['UNSTABLE_router'] = (tabRouter) => ({
  getStateForAction: (state, action, options) =>
    action.type === 'GO_BACK' && state.routes[state.index]?.name === tabs.HOME ? null : tabRouter.getStateForAction(state, action, options),
});

function DashboardRoot() {
  const { isInitiated } = useUserAnalytics();
  useNotificationSource();
  const isArrived = useDashboardDeepLinking();
  useReturnToLogin();
  if (!isInitiated) return <Loading color="light-content" testID="analytic-loading" />;

  const forgotten = ({ route, children }: { route: { name: string }; children: ReactElement }) => (
    <ForgottenOnBlur name={route.name}>{children}</ForgottenOnBlur>
  );
  return (
    <>
      <Tab.Navigator
        backBehavior="history"
        UNSTABLE_router={leaveFromHome}
        screenOptions={{ headerShown: false }}
        screenLayout={coverable}
        tabBar={(props) => <Dashboard {...props} icons={icons} />}
      >
        <Tab.Screen name={tabs.HOME} component={HomeNavigator} options={withTestID('home-tab')} />
        <Tab.Screen name={tabs.SEARCH_RESULTS} component={SearchNavigator} options={withTestID('search-tab')} layout={forgotten} />
        <Tab.Screen name={tabs.BRANDS_TAB} component={BrandsNavigator} options={withTestID('brands-tab')} layout={forgotten} />
        <Tab.Screen name={tabs.CONSUMERS_TAB} component={ConsumersNavigator} options={withTestID('consumers-tab')} layout={forgotten} />
        <Tab.Screen
          name={tabs.SELLING_TIPS_TAB}
          component={SellingTipsNavigator}
          options={withTestID('selling-tips-tab')}
          layout={forgotten}
        />
        <Tab.Screen name={tabs.MORE_TAB} component={MoreNavigator} options={withTestID('more-tab')} />
      </Tab.Navigator>
      {isArrived && <MicrolearningPopup />}
    </>
  );
}

/** Where signed-in people live */
export const DashboardScreen = withAuth(withProgressSync(withSafeArea(DashboardRoot)));
