import type { ComponentType } from 'react';
import { Notification } from '@/platform/components/notifications/Notification';

/** Shows short messages over a screen. */
export const withNotifications = <Props extends object>(Screen: ComponentType<Props>) =>
  function ScreenWithNotifications(props: Props) {
    return (
      <>
        <Screen {...props} />
        <Notification />
      </>
    );
  };
