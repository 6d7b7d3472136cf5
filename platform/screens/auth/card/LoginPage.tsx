import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticsContextProvider } from '@/platform/analytics/AnalyticsContext';
import { LoadingOverlay } from '@/platform/components/heroes/LoadingOverlay';
import { FocusedStatusBar } from '@/platform/components/page/FocusedStatusBar';
import { colors } from '@/platform/config/assets';

type Props = { routeName: string; loading: boolean; testID: string; children: ReactNode };

/** A step of signing in. `StaticPage` would bring all headers along, for which the first visit would wait. */
export const LoginPage = ({ routeName, loading, testID, children }: Props) => (
  <AnalyticsContextProvider routeName={routeName}>
    <View style={styles.page}>
      {/* The phone's status bar lies on black. */}
      <FocusedStatusBar barStyle="light-content" />
      {children}
      {loading && <LoadingOverlay backgroundColor={colors.whiteAbsolute} testID={testID} />}
    </View>
  </AnalyticsContextProvider>
);

const styles = StyleSheet.create({ page: { flex: 1, width: '100%', backgroundColor: colors.whiteAbsolute } });
