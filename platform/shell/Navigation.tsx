import { Component, Fragment, type ReactElement } from 'react';
import { AnalyticsNavigationContextProvider } from '@/platform/analytics/AnalyticsNavigationContext';
import { reportCrash } from '@/platform/analytics/crashReports';
import { LoadFailure } from '@/platform/components/page/LoadFailure';
import { restartApp } from '@/platform/device/restart';
import { hideSplashScreen } from '@/platform/device/splashScreen';

/** Milliseconds in which a second failure shows that starting over does not help */
const RELAPSE = 30_000;

type Props = { NavigatorComponent: ReactElement };
type State = { attempt: number; hasFailed: boolean; isBroken: boolean };

/** Starts all screens over when a failure gets past their own error pages. If that fails as well, people can restart the app. */
export class Navigation extends Component<Props, State> {
  static getDerivedStateFromError = (): Partial<State> => ({ hasFailed: true });

  state: State = { attempt: 0, hasFailed: false, isBroken: false };

  lastFailure = -Infinity;

  componentDidCatch(error: Error) {
    console.error('Unexpected error', error);
    reportCrash(error);
    const now = Date.now();
    const isBroken = now - this.lastFailure < RELAPSE;
    this.lastFailure = now;
    this.setState(({ attempt }) => ({ attempt: attempt + 1, hasFailed: false, isBroken }));
    if (isBroken) void hideSplashScreen();
  }

  render() {
    const { attempt, hasFailed, isBroken } = this.state;
    if (isBroken) return <LoadFailure onRetry={() => void restartApp()} testID="app-failure" />;
    if (hasFailed) return null;
    return (
      <AnalyticsNavigationContextProvider>
        <Fragment key={attempt}>{this.props.NavigatorComponent}</Fragment>
      </AnalyticsNavigationContextProvider>
    );
  }
}
