import { useReactiveVar } from '@apollo/client/react';
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useRenewToken } from '@/platform/auth/hooks/useRenewToken';
import { interruptionVar } from '@/platform/auth/interruption';
import { refusalListeners } from '@/platform/auth/renewal';
import { LoadingOverlay } from '@/platform/components/heroes/LoadingOverlay';
import { colors } from '@/platform/config/assets';
import { restartIfDue } from '@/platform/device/restart';
import { useInitialDeepLinking } from '@/platform/links/useInitialDeepLinking';
import { DismissKeyboardHOC } from '@/platform/shell/wrappers/DismissKeyboardHOC';
import { useInternetContext } from '@/platform/utils/InternetContext';
import { EmailForm } from './EmailForm';
import { useBioLogin } from './useBioLogin';
import { useConditionRun } from './useConditionRun';

function Screen() {
  const { renewLoading, renewFailed, renewRequest } = useRenewToken();
  const { bioRequest, loading, error } = useBioLogin();
  const isLinkHandled = useInitialDeepLinking();
  const { isInternetReachable } = useInternetContext();
  const isReady = useIsFocused() && isLinkHandled;
  useConditionRun(isReady, renewRequest);
  useConditionRun(isReady && renewFailed && isInternetReachable === true, bioRequest);
  useEffect(() => void restartIfDue(), []);
  const isInterrupted = useReactiveVar(interruptionVar) !== undefined;
  useEffect(() => refusalListeners.add(() => void interruptionVar({})), []);

  if (!renewLoading) return <EmailForm reason={error || (isInterrupted ? 'pages.login.sessionEnded' : '')} isBioLoading={loading} />;
  return (
    <View style={styles.restoring}>
      <LoadingOverlay testID="login-loading" />
    </View>
  );
}

export const LoginScreen = DismissKeyboardHOC(Screen);

const styles = StyleSheet.create({ restoring: { flex: 1, backgroundColor: colors.whiteAbsolute } });
