import { createContext, type ReactNode, use, useRef } from 'react';
import { type HostInstance, StyleSheet, View } from 'react-native';
import { useTabNavigation } from '@/platform/shell/tab-bar/tabScroll';
import type { HomePage } from './useHomePage';

type HomeContextValue = {
  data: HomePage['data'];
  refreshing: boolean;
  trapdoors: { page: HomePage['data']['trapdoors']; loading: boolean };
  getRequest: HomePage['getRequest'];
};

export const HomeContext = createContext<Partial<HomeContextValue>>({});

export const useHomeContext = (): Partial<HomeContextValue> => use(HomeContext);

/** Shares the home data, and leads back to its top when the tab is pressed. */
export function HomeContextProvider({ data: page, children }: { data: HomePage; children: ReactNode }) {
  const top = useRef<HostInstance>(null);
  useTabNavigation(top, true);
  const trapdoors = { page: page.data.trapdoors, loading: page.trapdoorsLoading };
  return (
    <HomeContext value={{ data: page.data, refreshing: page.loading, trapdoors, getRequest: page.getRequest }}>
      <View ref={top} collapsable={false} style={styles.top} />
      {children}
    </HomeContext>
  );
}

// Well above the header, or it would stay cut off: the page can't scroll further than to its beginning.
const styles = StyleSheet.create({ top: { position: 'absolute', top: -500 } });
