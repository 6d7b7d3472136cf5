import type { AccountConstants } from './account';
import type { AnalyticsConstants } from './analytics';
import type { CardConstants } from './cards';
import type { CommunityConstants } from './community';
import type { ContentConstants } from './content';
import type { FrameConstants } from './frame';
import type { HomeConstants } from './home';
import type { ListingConstants } from './listings';

export type { HeaderTheme } from './frame';
export type * from './values';

/** A build's settings by component. What a component reads without a fallback is required. */
export type PlatformConstants = FrameConstants &
  CardConstants &
  ListingConstants &
  HomeConstants &
  ContentConstants &
  AccountConstants &
  CommunityConstants &
  AnalyticsConstants;
