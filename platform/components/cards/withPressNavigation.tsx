import type { ComponentType } from 'react';
import { type PressableItem, usePressNavigation } from './usePressNavigation';

/** Makes a press on a component open its item. */
export function withPressNavigation<Props extends { data: PressableItem['data']; onPress: () => void }>(Component: ComponentType<Props>) {
  return function WithPressNavigation(props: Omit<Props, 'onPress'> & PressableItem) {
    const open = usePressNavigation(props);
    return <Component {...(props as unknown as Props)} onPress={open} />;
  };
}
