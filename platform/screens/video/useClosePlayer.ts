import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import type { useVideoAnalytics } from '@/platform/analytics/useVideoAnalytics';
import { addEscapeKeyListener } from '@/platform/device/escapeKey';

/** Leaves a player's screen. Whichever way the viewer goes, it is reported how far they got. */
export function useClosePlayer(analytics: ReturnType<typeof useVideoAnalytics>): () => void {
  const navigation = useNavigation();
  const report = useEffectEvent(() => analytics.onClose());
  useEffect(() => navigation.addListener('beforeRemove', () => report()), [navigation]);
  // The second press of a double tap may come when the screen is gone, and would close the one below.
  const close = () => {
    if (navigation.isFocused()) navigation.goBack();
  };
  const closeByKey = useEffectEvent(close);
  useEffect(() => addEscapeKeyListener(() => closeByKey()), []);
  return close;
}
