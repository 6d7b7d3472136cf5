import type { ComponentProps } from 'react';
import { RefreshControl } from 'react-native';
import { colors } from '@/platform/config/assets';

/** Hears the pull. The strip above the page shows the spinner, so the control's own stays out of sight. */
export const PageRefreshControl = (props: ComponentProps<typeof RefreshControl>) => (
  <RefreshControl tintColor={colors.transparent} colors={[colors.transparent]} progressBackgroundColor={colors.transparent} {...props} />
);
