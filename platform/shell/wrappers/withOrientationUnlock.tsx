import type { ComponentType } from 'react';
import { useOrientationUnlock } from '@/platform/utils/responsive/useOrientationUnlock';

/** For screens that people watch with the phone on its side */
export const withOrientationUnlock = <Props extends object>(Screen: ComponentType<Props>) =>
  function TurningScreen(props: Props) {
    useOrientationUnlock();
    return <Screen {...props} />;
  };
