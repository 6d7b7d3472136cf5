import type { ComponentType } from 'react';
import { CustomLandingWrapper } from '@/platform/components/custom-landing/CustomLandingWrapper';

/** Lets the backend put a landing page of its own in a screen's place. */
export const withCustomLanding = <Props extends object>(Screen: ComponentType<Props>) =>
  function ScreenOrLanding(props: Props) {
    return (
      <CustomLandingWrapper>
        <Screen {...props} />
      </CustomLandingWrapper>
    );
  };
