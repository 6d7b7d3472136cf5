import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import type { useVideoAnalytics } from '@/platform/analytics/useVideoAnalytics';
import { useThrottledCall } from '@/platform/utils/useThrottledCall';

/** Leaves a player's screen. Whichever way the viewer goes, it is reported how far they got. */
export function useClosePlayer(analytics: ReturnType<typeof useVideoAnalytics>): () => void {
  const navigation = useNavigation();
  const report = useEffectEvent(() => analytics.onClose());
  useEffect(() => navigation.addListener('beforeRemove', () => report()), [navigation]);
  return useThrottledCall(() => navigation.goBack(), { untilQuiet: true });
}
