import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import { View } from 'react-native';
import { useDashboardAnalytics } from '@/platform/analytics/useUserAnalytics';
import type { PageHandlers } from '@/platform/components/page/useScrollPageHandlersRef';
import { HomeContextProvider } from './HomeContext';
import { type HomeSections, useHomePage } from './useHomePage';

/** Lessons and pictures arrive in this time, so that the page is whole when its veil lifts. */
const SETTLING_TIME = 1000;

type Props = { sections: HomeSections; ref?: Ref<PageHandlers>; children: ReactNode };

/** Loads the home data for the page around and the sections inside. */
export function HomeScreenWrapper({ sections, ref, children }: Props) {
  const page = useHomePage(sections);
  useDashboardAnalytics();
  // What comes before the page would only be pushed down by it.
  const [isReady, setReady] = useState(false);
  useImperativeHandle(ref, () => ({
    onInit: async () => {
      await page.refetchData().finally(() => setReady(true));
      await new Promise((resolve) => setTimeout(resolve, SETTLING_TIME));
    },
    onRefresh: () => page.refetchData(),
  }));
  return (
    <View style={{ opacity: isReady ? 1 : 0 }}>
      <HomeContextProvider data={page}>{children}</HomeContextProvider>
    </View>
  );
}
