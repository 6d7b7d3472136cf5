import { useIsFocused } from '@react-navigation/native';
import { type ReactElement, useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Bundle } from '@/platform/api/generated/schema';
import type { EventItem } from '@/platform/components/cards/cardItem';
import { Button } from '@/platform/components/elementary/Button';
import { Text } from '@/platform/components/elementary/Text';
import { platformConfigStore } from '@/platform/config/store';
import { isDoubleTap, noteClosedDialog } from '@/platform/events/doubleTap';
import { getButtonsShowRules, isFullyBooked, momentOf } from '@/platform/events/timing';
import { useEventProgress } from '@/platform/events/useEventProgress';
import { useOpenOutside } from '@/platform/links/useOpenWebPage';
import { useTranslations } from '@/platform/translations/useTranslations';
import { afterInteractions } from '@/platform/utils/afterInteractions';
import { readEventTime } from '@/platform/utils/dates/eventTimes';
import { useInternetContext } from '@/platform/utils/InternetContext';
import { GiftDialog } from './GiftDialog';
import { ReminderDialog } from './ReminderDialog';

type Props = {
  event: EventItem;
  /** Whether the registration is being changed */
  loading?: boolean;
  /** Registers the user or takes the registration back; gives false where the backend refused. */
  onRegisterToggle?: () => void | Promise<boolean>;
  onRecordingLinkPress?: () => void;
  onJoinLinkPress?: () => void;
  /** Whether the button is on a card, where a message replaces one that can't be pressed */
  isEventListing?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

const excludeButton = platformConfigStore.platformConstants.event['event-button'];
const linkButton = platformConfigStore.platformConstants.event['link-button'];
const { registrationMessage } = platformConfigStore.platformFonts.event['event-button'];

const GIFT_DELAY = 1000;

/** What can be done about an event now */
export function EventButton({
  event,
  loading = false,
  onRegisterToggle,
  onRecordingLinkPress,
  onJoinLinkPress,
  isEventListing = false,
  style,
  testID = '',
}: Props) {
  const { f, t } = useTranslations();
  const openOutside = useOpenOutside();
  const isFocused = useIsFocused();
  const isOffline = !useInternetContext().isInternetReachable;
  const { bundle, date, registrationClosing, registrationAvailable } = event;
  const { now, isRegistrationClosed } = useEventProgress(date?.start, date?.end, registrationClosing);
  const rules = getButtonsShowRules(event, isRegistrationClosed, now);
  const [dialog, setDialog] = useState<'reminder' | 'gift'>();
  const [isGiftComing, setGiftComing] = useState(false);
  const isFull = isFullyBooked(registrationAvailable) && bundle !== Bundle.Dizirove23;

  useEffect(() => {
    // On a shared device, a notice covers the page before the event opens.
    if (!isGiftComing || !isFocused) return;
    const timer = setTimeout(() => {
      setGiftComing(false);
      setDialog('gift');
    }, GIFT_DELAY);
    return () => clearTimeout(timer);
  }, [isGiftComing, isFocused]);
  useEffect(() => (dialog ? noteClosedDialog : undefined), [dialog]);

  const hasGiftForm = !!event.gift && !!event.addressLink;
  const offerGift = () => setDialog(hasGiftForm ? 'gift' : undefined);

  async function register() {
    // Who was refused must not be told to save the date.
    if ((await onRegisterToggle?.()) === false) return;
    const isWebinar = bundle === Bundle.Webinar || bundle === Bundle.ZoomWebinar;
    const hasBegun = Date.now() >= momentOf(date?.start);
    if (isWebinar && !hasBegun) setDialog('reminder');
    else offerGift();
  }

  function join() {
    onJoinLinkPress?.();
    const isBeforeStart = !!date?.start && Date.now() <= readEventTime(date.start).getTime();
    if (bundle === Bundle.Dizirove23 && isBeforeStart && hasGiftForm) setGiftComing(true);
  }

  function closeReminder() {
    setDialog(undefined);
    afterInteractions(offerGift);
  }

  function leaveGift(isWanted: boolean) {
    // It may have come up under the second half of a double tap.
    if (isDoubleTap()) return;
    setDialog(undefined);
    if (isWanted && event.addressLink) openOutside(event.addressLink);
  }

  const registerLabel = f(rules.isDizirove23Event ? 'pages.event.actions.go' : 'pages.event.actions.register');
  const registerButton = (isDisabled: boolean, buttonStyle?: StyleProp<ViewStyle>) => (
    <Button
      label={registerLabel}
      onPress={() => void register()}
      disabled={loading || isOffline || isDisabled}
      style={buttonStyle}
      testID={`${testID}-card-register-button`}
    />
  );

  const listedRegistration = () => {
    if (!isRegistrationClosed && !isFull) return registerButton(false, style);
    const message = isRegistrationClosed ? 'pages.events.registrationClosed' : 'pages.events.reachedParticipantsLimits';
    return <Text {...registrationMessage}>{f(message)}</Text>;
  };

  const detailedRegistration = () => (
    <View style={styles.registration}>
      {registerButton(isRegistrationClosed || isFull)}
      {isRegistrationClosed && (
        <Text type="body-small">
          {t('pages.eventDetails.registrationClosed.subtitle', { bold: (words) => <Text type="body-bold">{words}</Text> })}
        </Text>
      )}
      {isFull && <Text type="body-small">{f('pages.events.reachedParticipantsLimits')}</Text>}
    </View>
  );

  const controls: Record<string, ReactElement | false> = {
    register: rules.showRegistrationButtonOrMessage && (isEventListing ? listedRegistration() : detailedRegistration()),
    exclude: rules.showExcludeButton && (
      <Button
        label={f(excludeButton.label)}
        type={excludeButton.type}
        onPress={() => void onRegisterToggle?.()}
        disabled={loading || isOffline}
        style={style}
        testID={`${testID}-card-exclude-button`}
      />
    ),
    recording: !isEventListing && rules.showRecordingButton && (
      <Button
        label={f('pages.event.actions.recording')}
        type="secondary"
        onPress={onRecordingLinkPress}
        style={style}
        testID={`${testID}-card-recording-link-button`}
      />
    ),
    join: rules.showJoinButton && (
      <Button
        label={f('pages.event.actions.join')}
        type={linkButton?.type}
        onPress={join}
        disabled={isOffline}
        style={style}
        testID={`${testID}-card-join-link-button`}
      />
    ),
    link: rules.showLinkButton && (
      <Button label={f('pages.event.actions.go')} onPress={join} disabled={isOffline} style={style} testID={`${testID}-card-link-button`} />
    ),
  };

  return (
    <>
      <View style={styles.row}>{Object.entries(controls).map(([name, control]) => control && <View key={name}>{control}</View>)}</View>
      <ReminderDialog icsFile={event.icsFile} visible={dialog === 'reminder'} onClose={closeReminder} testID={testID} />
      <GiftDialog visible={dialog === 'gift'} onConfirm={() => leaveGift(true)} onClose={() => leaveGift(false)} testID={testID} />
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 40, rowGap: 16 },
  registration: { gap: 16, alignItems: 'flex-start' },
});
