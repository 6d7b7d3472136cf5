import type { LandingPageType, LandingViewMode } from './landings';

export type LandingHeaderProps = {
  pageType: LandingPageType;
  hasFacets: boolean;
  /** Whether people choose between sections by brand and by type */
  showTabs?: boolean;
  viewMode: LandingViewMode;
  onViewModeChange: (viewMode: LandingViewMode) => void;
  testID: string;
};
