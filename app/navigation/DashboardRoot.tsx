import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { tabs } from '@/platform/constants/routes';
import { BrandsNavigator } from './BrandsNavigator';
import { ConsumersNavigator } from './ConsumersNavigator';
import { HomeNavigator } from './HomeNavigator';
import { MoreNavigator } from './MoreNavigator';
import { SearchNavigator } from './SearchNavigator';
import { SellingTipsNavigator } from './SellingTipsNavigator';

const Tab = createBottomTabNavigator();

export function DashboardRoot() {
  return (
    <Tab.Navigator screenOptions={{ headerShown: false }}>
      <Tab.Screen name={tabs.HOME} component={HomeNavigator} />
      <Tab.Screen name={tabs.SEARCH_RESULTS} component={SearchNavigator} options={{ popToTopOnBlur: true }} />
      <Tab.Screen name={tabs.BRANDS_TAB} component={BrandsNavigator} />
      <Tab.Screen name={tabs.CONSUMERS_TAB} component={ConsumersNavigator} />
      <Tab.Screen name={tabs.SELLING_TIPS_TAB} component={SellingTipsNavigator} />
      <Tab.Screen name={tabs.MORE_TAB} component={MoreNavigator} />
    </Tab.Navigator>
  );
}
