import type { ComponentType } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { useAnalyticsNavigationContext } from '@/platform/analytics/AnalyticsNavigationContext';
import { analyticsStaticData } from '@/platform/analytics/catalogue';
import { useAnalyticsInteractionEvents } from '@/platform/analytics/interactionEvents';
import { useAE_NavigationUsed1, useAnalyticsNavigationEvents } from '@/platform/analytics/navigationEvents';
import { useCurrentScreen } from '@/platform/analytics/screenParams';
import { platformConfigStore } from '@/platform/config/store';
import { useTranslations } from '@/platform/translations/useTranslations';
import { beforeHandler } from './beforeHandler';

/** A name as it stands, or the key of one */
export type NameParams = { sourceName?: string | null; sourceNameKey?: string | null };

export type ButtonAnalyticsProps = {
  /** Id of the button in the catalogue entry of its screen; without one, presses are not reported */
  analyticsID?: string;
  analyticsParams?: NameParams;
};

type Pressable = { onPress?: ((event: GestureResponderEvent) => void) | null };

export function withButtonAnalyticsContext<Props extends Pressable>(Component: ComponentType<Props>) {
  return function ButtonWithAnalytics(props: Props & ButtonAnalyticsProps) {
    const { analyticsID, analyticsParams, onPress } = props;
    const { analyticsRoute } = useCurrentScreen();
    const { sendAE_ButtonPressed } = useAnalyticsInteractionEvents();
    const { sourceF } = useTranslations();

    function report() {
      const button = analyticsID && analyticsStaticData[analyticsRoute ?? '']?.buttonIDs?.[analyticsID];
      if (!button) return;
      const name = analyticsParams?.sourceName || sourceF(analyticsParams?.sourceNameKey || button.sourceNameKey) || button.sourceName;
      void sendAE_ButtonPressed({ button_action: button.action, button_name: name });
    }
    return <Component {...props} onPress={beforeHandler(report, onPress)} />;
  };
}

function ArrivalReport() {
  useAE_NavigationUsed1();
  return null;
}

export function withBackButtonAnalyticsContext<Props extends { onPress?: () => void }>(Component: ComponentType<Props>) {
  return function BackButtonWithAnalytics(props: Props) {
    const { navigation } = useCurrentScreen();
    const { sendAE_ClickedBackButton } = useAnalyticsNavigationEvents();
    const { setBackNavigationTarget } = useAnalyticsNavigationContext();
    // Some builds report the arrival at the screen below in place of the press.
    const reportsPress = platformConfigStore.platformConstants.analytics['analytics-hocs'].backButtonEventName === 'back_button';

    function report() {
      if (reportsPress) return sendAE_ClickedBackButton();
      const target = navigation?.getState().routes.at(-2);
      if (target) setBackNavigationTarget(target.name);
    }
    function goBack() {
      if (props.onPress) props.onPress();
      else if (navigation?.canGoBack()) navigation.goBack();
    }
    return (
      <>
        {!reportsPress && <ArrivalReport />}
        <Component {...props} onPress={beforeHandler(report, goBack)} />
      </>
    );
  };
}
