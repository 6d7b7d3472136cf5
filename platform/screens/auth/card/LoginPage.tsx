import type { ReactNode } from 'react';
import { AnalyticsContextProvider } from '@/platform/analytics/AnalyticsContext';
import { StaticPage } from '@/platform/components/page/StaticPage';
import { colors } from '@/platform/config/assets';

type Props = { routeName: string; loading: boolean; testID: string; children: ReactNode };

/** Light, because the veil of a loading page takes the header's colour; the phone's status bar lies on black. */
const theme = {
  barStyle: 'light-content',
  headerBackgroundColor: colors.whiteAbsolute,
  headerTextColor: colors.primaryBlack,
} as const;

/** A step of signing in */
export const LoginPage = ({ routeName, loading, testID, children }: Props) => (
  <AnalyticsContextProvider routeName={routeName}>
    <StaticPage
      headerType="without-header"
      headerCustomTheme={theme}
      screenBackgroundColor={colors.whiteAbsolute}
      contentStyle={{ flex: 1 }}
      loading={loading}
      testID={testID}
    >
      {children}
    </StaticPage>
  </AnalyticsContextProvider>
);
