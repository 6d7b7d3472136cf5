/*
 * Shows the sending of offline progress and decides when to leave. The sync hook starts the work
 * and reports its state; once everything is sent it calls finishLater, which waits a moment before
 * it leaves. Continue leaves at once and keeps the queue, while skip asks for confirmation,
 * empties the queue and then leaves. All three ways end in the same finish function, which makes
 * sure that only one of them takes effect.
 */
import { type NavigationProp, type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { ConfirmDialog } from '@/platform/components/dialogs/ConfirmDialog';
import { Button } from '@/platform/components/elementary/Button';
import { Icon } from '@/platform/components/elementary/Icon';
import { Spinner } from '@/platform/components/elementary/Spinner';
import { Text } from '@/platform/components/elementary/Text';
import type { DrawingProps } from '@/platform/config/drawings/drawing';
import { platformConfigStore } from '@/platform/config/store';
import type { AllRoutes } from '@/platform/constants/routeParams';
import { routes } from '@/platform/constants/routes';
import { LoginForm } from '@/platform/screens/auth/card/LoginForm';
import { useSyncOfflineProgress } from '@/platform/tracker/useSyncOfflineProgress';
import { useTranslations } from '@/platform/translations/useTranslations';
import { useStateSwitcher } from '@/platform/utils/useStateSwitcher';

const showTitleLogo = platformConfigStore.platformConstants['progress-sync']?.showTitleLogo;
const look = platformConfigStore.platformStyles['progress-sync'];

/** Long enough to see that everything went well */
const FAREWELL = 2000;

/** Leaves the screen, at once or after a while, but only once. */
function useFinish() {
  const navigation = useNavigation<NavigationProp<AllRoutes>>();
  const { params } = useRoute<RouteProp<AllRoutes, typeof routes.PROGRESS_SYNC>>();
  // Held in a ref so that the timer survives renders and setting it causes none.
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Without this cleanup a timer could still navigate after the screen is gone.
  useEffect(() => () => clearTimeout(timer.current), []);

  const finish = () => {
    // An exit by button makes the waiting one needless, so it is dropped first.
    clearTimeout(timer.current);
    // A second press on a page that is closing would close the one below.
    if (!navigation.isFocused()) return;
    // An overlay returns to the page below it. Otherwise, or with nothing to go back to, the whole
    // stack is replaced, so the back action can't lead here again, and the deeplink travels on to
    // the dashboard.
    if (params?.overlay && navigation.canGoBack()) navigation.goBack();
    else navigation.reset({ index: 0, routes: [{ name: routes.DASHBOARD, params: { deeplink: params?.deeplink } }] });
  };
  const finishLater = () => {
    // A second call starts the wait afresh: calls at 0 and at 500 give one exit, at 2500.
    clearTimeout(timer.current);
    timer.current = setTimeout(finish, FAREWELL);
  };
  return { finish, finishLater };
}

/** Shows how what was learned offline is sent. Whoever goes on leaves that to the background. */
export function ProgressSyncScreen() {
  const { f } = useTranslations();
  const { finish, finishLater } = useFinish();
  const { loading, errorItems, hasErrors, tryAgain, skipSync } = useSyncOfflineProgress(finishLater);
  const [isSkipping, openSkip, closeSkip] = useStateSwitcher(false);
  // Either sign of failure brings the error icon and the retry button. The message below looks at
  // errorItems alone, so with only hasErrors set it still speaks of syncing.
  const hasFailed = !loading && (errorItems.length > 0 || hasErrors);

  // Waits until the queue is emptied before leaving. If that fails, the error is only logged, so
  // the user isn't held on this screen.
  const skip = async () => {
    closeSkip();
    await skipSync().catch((error: unknown) => console.warn('The queue is not emptied', error));
    finish();
  };
  return (
    <LoginForm
      showTitleLogo={showTitleLogo}
      secondaryLogoStyles={look.secondaryLogoStyles as DrawingProps}
      containerStyle={look.loginFormHeight}
      testID="progress-sync"
    >
      <View style={[styles.content, look.root]}>
        {hasFailed ? <Icon.SVG name="ProgressSyncError" style={{ width: 52, height: 46 }} testID="progress-sync-error" /> : <SyncLoading />}
        <Text type="body-small" accessibilityLiveRegion="polite" style={[styles.text, look.message]} testID="progress-sync-message">
          {f(loading || errorItems.length === 0 ? 'pages.offline.sync.progress' : 'pages.offline.sync.error')}
        </Text>
        {hasFailed && (
          <Button label={f('pages.offline.sync.tryAgain')} onPress={tryAgain} style={styles.button} testID="progress-sync-try-again" />
        )}
        <Button label={f('actions.continue')} type="secondary" onPress={finish} style={styles.button} testID="progress-sync-continue" />
        <View style={styles.space} />
        <Text type="label-disclaimer" style={styles.text} testID="progress-sync-warning">
          {f('pages.offline.sync.skipWarning')}
        </Text>
        <Button
          label={f('pages.offline.sync.skip')}
          size="small"
          type="secondary"
          onPress={openSkip}
          style={[styles.skip, look.skip]}
          testID="progress-sync-skip"
        />
      </View>
      <ConfirmDialog
        visible={isSkipping}
        title={f('pages.offline.sync.dialog.title')}
        subTitle={f('pages.offline.sync.dialog.description')}
        confirmLabel={f('actions.skip')}
        onConfirm={() => void skip()}
        cancelLabel={f('actions.cancel')}
        onCancel={closeSkip}
        testID="progress-sync-dialog"
      />
    </LoginForm>
  );
}

/**
 * Defined below its use, which works because the screen renders only after the whole module has
 * run. The same goes for the styles.
 */
const SyncLoading = () => (
  <Spinner duration={2000} testID="progress-sync">
    <Icon.SVG name="ProgressSyncLoader" style={look['sync-loading'].root} />
  </Spinner>
);

/**
 * The growing space pushes the warning and the skip button to the bottom, and keeps at least 24
 * free when the content is tall.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, alignSelf: 'stretch', alignItems: 'center' },
  text: { textAlign: 'center' },
  button: { marginTop: 24 },
  space: { flexGrow: 1, minHeight: 24 },
  skip: { marginTop: 16 },
});
