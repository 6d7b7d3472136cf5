/*
 * Measures visits to the social feed. A visit lasts while the tab is the social one, the app is in
 * front and the screen has focus; when one of these ends, so does the visit. The start time is
 * kept in `sessionStorage`, where both the repeated report and the closing one read it.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { tabs } from '@/platform/constants/routes';
import { addFrontListener } from '@/platform/device/appFront';
import { sessionStorage } from '@/platform/storage/sessionStorage';
import { useFocusedScreen } from '@/platform/utils/screenFocus';
import { useInterval } from '@/platform/utils/useInterval';
import { sendAnalyticsEvent } from './sender';

const REPORT_PAUSE = 15_000;

/** Only navigators of tabs keep a history. */
const getHistory = (state: object | undefined) => (state as { history?: readonly { key?: string }[] } | undefined)?.history;

function useSocialTab(): boolean {
  const navigation = useNavigation();
  // Worked out once, on the first render, from the newest history entry; later navigation does not
  // change it. The parent's history is preferred, and the own navigator's is used when the parent
  // has none.
  const [isSocialTab] = useState(() => {
    const history = getHistory(navigation.getParent()?.getState()) ?? getHistory(navigation.getState());
    return !!history?.at(-1)?.key?.includes(tabs.SOCIAL);
  });
  return isSocialTab;
}

function useForeground(): boolean {
  const [isForeground, setIsForeground] = useState(true);
  // The effect returns what `addFrontListener` gives back, which React calls on unmount.
  useEffect(() => addFrontListener(setIsForeground), []);
  return isForeground;
}

function reportVisit() {
  // Counted from the start of the visit, not from the last report, so the figures of one visit
  // grow (15, then 20) and must not be added up.
  const seconds = Math.round((Date.now() - Number(sessionStorage.getItem('socialTimeSpend'))) / 1000);
  void sendAnalyticsEvent('social_tracking', { social_time_spended: seconds }, true);
}

/** Reports how long the social feed has been looked at: every now and then, and when the user leaves it or the app. */
export function useAE_SocialFeedTimeSpend(): void {
  const isSocialTab = useSocialTab();
  const isForeground = useForeground();
  const { isScreenFocused } = useFocusedScreen();
  const isVisit = isSocialTab && isForeground && isScreenFocused;

  useEffect(() => {
    if (!isVisit) return;
    sessionStorage.setItem('socialTimeSpend', String(Date.now()));
    // Runs when the visit ends and on unmount. The report has to come before the removal, because
    // it reads the start time.
    return () => {
      reportVisit();
      sessionStorage.removeItem('socialTimeSpend');
    };
  }, [isVisit]);
  useInterval(reportVisit, REPORT_PAUSE, isVisit);
}
