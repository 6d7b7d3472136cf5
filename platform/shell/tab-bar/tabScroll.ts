import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { type RefObject, useEffect, useEffectEvent } from 'react';
import type { HostInstance } from 'react-native';
import { useScrollIntoView } from '@/platform/components/page/ScrollIntoView';

/** Scrolls when somebody presses the tab of the screen that they see. Whoever comes back to it finds the place where they were. */
function useTabPressed(isOn: boolean, scroll: () => void) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const onPress = useEffectEvent(scroll);
  useEffect(() => {
    if (!isOn) return;
    return navigation.getParent()?.addListener('tabPress' as never, () => {
      if (navigation.isFocused()) onPress();
    });
  }, [isOn, navigation]);
}

/** Brings the view, a marker at the top of a page, back into sight. */
export function useTabNavigation(view: RefObject<HostInstance | null>, flag?: unknown): void {
  const scrollIntoView = useScrollIntoView();
  useTabPressed(Boolean(flag), () => scrollIntoView(view.current));
}

type List = { scrollToOffset: (to: { offset: number; animated?: boolean }) => void };

export const useFlatListTabNavigation = (list: RefObject<List | null>, flag?: unknown): void =>
  useTabPressed(Boolean(flag), () => list.current?.scrollToOffset({ offset: 0, animated: true }));
