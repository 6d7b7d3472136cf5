import { PageType } from '@/platform/api/generated/schema';
import { sellingTipsRoutes } from '@/platform/constants/routes';
import { coverable } from './coverable';
import { listing, ZaqCommonDetailsNavigator } from './groups';
import { createAppStack, tabStackOptions } from './stack';

const Stack = createAppStack();

export function SellingTipsNavigator() {
  return (
    <Stack.Navigator initialRouteName={sellingTipsRoutes.SELLING_TIPS_LIST} screenOptions={tabStackOptions} screenLayout={coverable}>
      <Stack.Screen name={sellingTipsRoutes.SELLING_TIPS_LIST} {...listing(PageType.SellingTips)} />
      {ZaqCommonDetailsNavigator(Stack)}
    </Stack.Navigator>
  );
}
