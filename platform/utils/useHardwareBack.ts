import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';
import { addBackKeyListener } from '@/platform/device/backKey';

/** Puts an action in place of the phone's own step back, while the caller's screen is in front. */
export const useHardwareBack = (disabled: boolean | undefined, handler?: () => void): void => {
  const navigation = use(NavigationContext);
  const press = useEffectEvent(() => {
    if (!handler || navigation?.isFocused() === false) return false;
    handler();
    return true;
  });
  useEffect(() => (disabled ? undefined : addBackKeyListener(() => press())), [disabled]);
};
