import type { LandingPageType, LandingViewMode } from './landings';

export type LandingHeaderProps = {
  pageType: LandingPageType;
  hasFacets: boolean;
  viewMode: LandingViewMode;
  onViewModeChange: (viewMode: LandingViewMode) => void;
  testID: string;
};
