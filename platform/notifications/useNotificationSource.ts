import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent } from 'react';
import { useTargeting } from '@/platform/api/targeting';
import { platformConfigStore } from '@/platform/config/store';
import { useCurrentUser } from '@/platform/profile/currentUser';
import { useSessionContext } from '@/platform/storage/SessionContext';
import { useTranslations } from '@/platform/translations/useTranslations';
import { getSources } from './sources';
import { subscribeOnEvents } from './subscribeOnEvents';
import { getEventsUserData, type Workplace } from './workplace';

const isOn = platformConfigStore.featureToggle.notification;

/** Turns live messages into notifications while the calling screen is mounted. */
export function useNotificationSource(): void {
  const client = useApolloClient();
  const translations = useTranslations();
  const getTranslations = useEffectEvent(() => translations);
  const { tokens, language } = useSessionContext().sessionState;
  const isListening = Boolean(isOn && tokens?.access_token && tokens.owner);
  const { currentUser } = useCurrentUser();

  // As text: the user and the audience arrive anew with every screen, and each opening may miss a message.
  const workplace = JSON.stringify(getEventsUserData(currentUser));
  const audience = JSON.stringify(useTargeting());

  useEffect(() => {
    if (!isListening) return;
    const place = JSON.parse(workplace) as Workplace;
    const subscriptions = getSources().map((listen) =>
      listen(
        (document, isForWorkplace) => subscribeOnEvents(client, { language, tokens }, document, isForWorkplace ? place : {}),
        () => getTranslations(),
      ),
    );
    return () => subscriptions.forEach((subscription) => subscription.unsubscribe());
  }, [client, isListening, tokens, language, workplace, audience]);
}
