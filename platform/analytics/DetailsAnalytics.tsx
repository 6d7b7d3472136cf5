import { useRoute } from '@react-navigation/native';
import type { ReactNode } from 'react';
import type { AnalyticsParams } from '@/platform/config/types/analytics';
import { AnalyticsContextProvider } from './AnalyticsContext';
import { useAE_ScreenViewed } from './screenViews';
import { useAE_SearchResultOpened } from './searchEvents';

type Props = {
  screenParams: AnalyticsParams;
  /** Whether the item has all that a report must say of it */
  isKnown: boolean;
  /** The same for the report that a search led here, where it says other things */
  isResultKnown?: boolean;
  children: ReactNode;
};

/** Around the content of a single item's page: reports that it is looked at, and tells the events below where they happen. */
export function DetailsAnalytics({ screenParams, isKnown, isResultKnown = isKnown, children }: Props) {
  const { bySearchQuery } = (useRoute().params ?? {}) as { bySearchQuery?: string };
  useAE_ScreenViewed(screenParams, isKnown);
  useAE_SearchResultOpened({ ...screenParams, search_term_was: bySearchQuery }, isResultKnown && Boolean(bySearchQuery));
  return <AnalyticsContextProvider screenParams={screenParams}>{children}</AnalyticsContextProvider>;
}
