import type { ComponentType } from 'react';
import { useAE_SocialFeedTimeSpend } from '@/platform/analytics/useAE_SocialFeedTimeSpend';

export function withSocialFeedAnalyticsContext<Props extends object>(Component: ComponentType<Props>) {
  return function SocialFeedWithAnalytics(props: Props) {
    useAE_SocialFeedTimeSpend();
    return <Component {...props} />;
  };
}
