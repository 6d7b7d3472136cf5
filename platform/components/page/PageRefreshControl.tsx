import type { ComponentProps } from 'react';
import { colors } from '@/platform/config/assets';
import { RefreshControl } from '@/platform/device/refreshControl';

/** Hears the pull. The strip above the page shows the spinner, so the control's own stays out of sight. */
export const PageRefreshControl = (props: ComponentProps<typeof RefreshControl>) => (
  <RefreshControl tintColor={colors.transparent} colors={[colors.transparent]} progressBackgroundColor={colors.transparent} {...props} />
);
