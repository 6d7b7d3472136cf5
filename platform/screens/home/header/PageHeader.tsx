/*
 * Offers a header frame that keeps its children below the top safe area, and a pair of buttons to
 * put inside. They are separate, so a build can use the frame with other children.
 */
import type { ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { HeaderHome } from '@/platform/components/headers/HeaderHome';
import { NotificationBell } from '@/platform/components/notifications/NotificationBell';
import { ProfileButton } from '@/platform/components/page/headers/ProfileButton';
import { rootTestID } from '@/platform/screens/home/testIds';

/** For builds that put the header of their home screen together themselves */
export const PageHeader = ({ children }: { children?: ReactNode }) => (
  <HeaderHome style={{ paddingTop: useSafeAreaInsets().top }} testID={rootTestID}>
    {children}
  </HeaderHome>
);

/**
 * A fragment adds no view, so the header around lays out both buttons as its own children.
 */
export const HeaderButtons = () => (
  <>
    <ProfileButton testID={rootTestID} />
    <NotificationBell testID={rootTestID} />
  </>
);
