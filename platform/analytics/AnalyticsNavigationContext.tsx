import { createContext, type ReactNode, use, useState } from 'react';

type AnalyticsNavigation = {
  /** Tab in front. Events read it when they are sent, so a change draws nothing again. */
  activeTab?: string;
  updateActiveTab: (name: string) => void;
  /** Route that a press on "back" is going to */
  backNavigationTarget: { current?: string };
  setBackNavigationTarget: (name?: string) => void;
};

const AnalyticsNavigationContext = createContext<AnalyticsNavigation>({
  updateActiveTab: () => undefined,
  backNavigationTarget: {},
  setBackNavigationTarget: () => undefined,
});

export const useAnalyticsNavigationContext = (): AnalyticsNavigation => use(AnalyticsNavigationContext);

function createNavigation(): AnalyticsNavigation {
  const navigation: AnalyticsNavigation = {
    updateActiveTab: (name) => {
      navigation.activeTab = name;
    },
    backNavigationTarget: {},
    setBackNavigationTarget: (name) => {
      navigation.backNavigationTarget.current = name;
    },
  };
  return navigation;
}

/** Stands once around all navigators. */
export function AnalyticsNavigationContextProvider({ children }: { children: ReactNode }) {
  const [navigation] = useState(createNavigation);
  return <AnalyticsNavigationContext value={navigation}>{children}</AnalyticsNavigationContext>;
}
