import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { Component, type ComponentType, type ReactNode } from 'react';
import type { AllRoutes } from '@/platform/constants/routeParams';
import { addConnectivityListener } from '@/platform/device/connectivity';
import { getErrorCode } from '@/platform/utils/getErrorCode';
import { ErrorBoundaryContent } from './ErrorBoundaryContent';

type Props = { navigation: NavigationProp<AllRoutes>; children?: ReactNode };
type State = { hasError: boolean; errorCode?: string };

const working: State = { hasError: false, errorCode: '' };

/** Shows the error page in place of a screen that fails, and builds the screen anew when the internet returns. */
export class ErrorBoundary extends Component<Props, State> {
  static getDerivedStateFromError = (error: unknown): State => ({ hasError: true, errorCode: getErrorCode(error) });

  state = working;

  stopListening?: () => void;

  componentDidMount() {
    // Networks report often. Only a return may rebuild the screen, or one that always fails would start over for ever.
    let wasReachable: boolean | null = true;
    this.stopListening = addConnectivityListener(({ isInternetReachable }) => {
      const hasReturned = isInternetReachable === true && wasReachable !== true;
      wasReachable = isInternetReachable;
      if (hasReturned && this.state.hasError) this.setState(working);
    });
  }

  componentDidCatch(error: unknown) {
    console.error('A screen failed', error);
  }

  componentWillUnmount() {
    this.stopListening?.();
  }

  render() {
    const { navigation, children } = this.props;
    const { hasError, errorCode } = this.state;
    return hasError ? <ErrorBoundaryContent errorCode={errorCode} navigation={navigation} /> : children;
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
