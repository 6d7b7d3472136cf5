import { PageType } from '@/platform/api/generated/schema';
import { consumersRoutes } from '@/platform/constants/routes';
import { coverable } from './coverable';
import { listing, ZaqCommonDetailsNavigator } from './groups';
import { createAppStack, tabStackOptions } from './stack';

const Stack = createAppStack();

export function ConsumersNavigator() {
  return (
    <Stack.Navigator initialRouteName={consumersRoutes.CONSUMER_LIST} screenOptions={tabStackOptions} screenLayout={coverable}>
      <Stack.Screen name={consumersRoutes.CONSUMER_LIST} {...listing(PageType.Consumer)} />
      {ZaqCommonDetailsNavigator(Stack)}
    </Stack.Navigator>
  );
}
