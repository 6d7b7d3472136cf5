import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { Component, type ComponentType, type ReactNode, useRef } from 'react';
import { reportCrash } from '@/platform/analytics/crashReports';
import { LoadFailure } from '@/platform/components/page/LoadFailure';
import type { AllRoutes } from '@/platform/constants/routeParams';
import { addReadyListener } from '@/platform/device/connectivity';
import { getErrorCode } from '@/platform/utils/getErrorCode';
import { useFocusedScreen } from '@/platform/utils/screenFocus';
import { ErrorBoundaryContent } from './ErrorBoundaryContent';

type Props = {
  navigation: NavigationProp<AllRoutes>;
  /** Draws something else than the error page. */
  renderFailure?: (retry: () => void) => ReactNode;
  children?: ReactNode;
};
type State = { hasError: boolean; errorCode?: string };

const working: State = { hasError: false, errorCode: '' };

/** Shows the error page in place of what fails, and builds that anew once the app is in front and online again. */
export class ErrorBoundary extends Component<Props, State> {
  static getDerivedStateFromError = (error: unknown): State => ({ hasError: true, errorCode: getErrorCode(error) });

  state = working;

  stopListening?: () => void;

  retry = () => {
    if (this.state.hasError) this.setState(working);
  };

  componentDidMount() {
    this.stopListening = addReadyListener(this.retry);
  }

  componentDidCatch(error: Error) {
    console.error('A screen failed', error);
    reportCrash(error);
  }

  componentWillUnmount() {
    this.stopListening?.();
  }

  render() {
    const { navigation, renderFailure, children } = this.props;
    const { hasError, errorCode } = this.state;
    if (!hasError) return children;
    return renderFailure?.(this.retry) ?? <ErrorBoundaryContent errorCode={errorCode} navigation={navigation} />;
  }
}

/** Screens are exported through it. */
export const withError = <Props extends object>(Screen: ComponentType<Props>) =>
  function ScreenWithError(props: Props) {
    return (
      <ErrorBoundary navigation={useNavigation<NavigationProp<AllRoutes>>()}>
        <Screen {...props} />
      </ErrorBoundary>
    );
  };

/**
 * For a part of a page that loads something of its own: where it fails, the rest of the page stays, and the part's title. It is
 * built anew for whoever comes back to the page, too.
 */
export const withPartError = <Props extends { title?: string; testID?: string }>(Part: ComponentType<Props>) =>
  function PartWithError(props: Props) {
    const { title, testID } = props;
    const boundary = useRef<ErrorBoundary>(null);
    useFocusedScreen(() => boundary.current?.retry());
    const renderFailure = (retry: () => void) => <LoadFailure title={title} onRetry={retry} testID={testID && `${testID}-failure`} />;
    return (
      <ErrorBoundary ref={boundary} navigation={useNavigation<NavigationProp<AllRoutes>>()} renderFailure={renderFailure}>
        <Part {...props} />
      </ErrorBoundary>
    );
  };
