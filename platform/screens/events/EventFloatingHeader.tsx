import { EventStatus } from '@/platform/api/generated/schema';
import { HeaderAction } from '@/platform/components/headers/HeaderAction';
import { HeaderFloating } from '@/platform/components/headers/HeaderFloating';
import { getButtonsShowRules, isFullyBooked } from '@/platform/events/timing';
import { useEventProgress } from '@/platform/events/useEventProgress';
import { useTranslations } from '@/platform/translations/useTranslations';
import { useInternetContext } from '@/platform/utils/InternetContext';
import type { EventActions, EventDetailsItem } from './eventDetailsItem';

type Props = EventActions & { event: EventDetailsItem | undefined; loading: boolean };

const testID = 'event-details-floating';

/** Keeps what can be done about the event at hand further down the page. */
export function EventFloatingHeader({ event, loading, subscribeLoading, toggleRegister, onJoinLinkPress, onRecordingLinkPress }: Props) {
  const { f } = useTranslations();
  const isOffline = !useInternetContext().isInternetReachable;
  const { date, registrationClosing, registrationAvailable, status } = event ?? {};
  const { now, isRegistrationClosed } = useEventProgress(date?.start, date?.end, registrationClosing);
  const rules = getButtonsShowRules(event, isRegistrationClosed, now);
  const isBusy = loading || subscribeLoading || isOffline;
  const toggle = () => void toggleRegister();

  const getAction = () => {
    if (rules.showLinkButton) return { label: 'go', press: onJoinLinkPress } as const;
    if (rules.showJoinButton) return { label: 'join', press: onJoinLinkPress } as const;
    if (rules.showRegistrationButtonOrMessage) {
      const isRefused = isRegistrationClosed || isFullyBooked(registrationAvailable);
      return { label: rules.isDizirove23Event ? 'go' : 'register', press: toggle, isRefused } as const;
    }
    return rules.showExcludeButton ? ({ label: 'exclude', press: toggle } as const) : undefined;
  };
  const action = rules.showRecordingButton ? undefined : getAction();

  if (status === EventStatus.Cancelled || (!action && !rules.showRecordingButton))
    return <HeaderFloating showSearch={false} testID={testID} />;
  return (
    <HeaderAction
      title={action && f(`pages.event.actions.${action.label}`)}
      onAction={action?.press}
      showButton={Boolean(action)}
      isButtonDisabled={isBusy || (action && 'isRefused' in action && action.isRefused)}
      secondTitle={f('pages.event.actions.recording')}
      onSecondAction={onRecordingLinkPress}
      showSecondButton={rules.showRecordingButton}
      isSecondButtonDisabled={isBusy}
      testID={testID}
    />
  );
}
