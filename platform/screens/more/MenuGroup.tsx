/*
 * Provides the menu's separator line and a group that puts its rows above one, unless told not to.
 */
import type { ReactNode } from 'react';
import { Separator } from '@/platform/components/elementary/Separator';
import { platformConfigStore } from '@/platform/config/store';

/**
 * Read at import, so the configuration must be in the store by then.
 */
const { moreSeparator } = platformConfigStore.platformStyles.more;

export const MoreSeparator = () => <Separator style={moreSeparator} />;

/** Rows that belong together */
export const MenuGroup = ({ children, withSeparator = true }: { children: ReactNode; withSeparator?: boolean }) => (
  <>
    {children}
    {withSeparator && <MoreSeparator />}
  </>
);
