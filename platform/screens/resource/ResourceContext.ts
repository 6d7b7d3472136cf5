import type { Maybe } from '@/platform/api/generated/schema';
import type { ResourceDetailsQuery } from '@/platform/api/operations';
import { platformConfigStore } from '@/platform/config/store';
import type { ScreenAnalyticsParams } from '@/platform/config/types/analytics';
import type { ResourceType } from '@/platform/content/details';
import { createPageContext } from '@/platform/utils/pageContext';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
import { useScreenOriented } from '@/platform/utils/responsive/useScreenOriented';

type Resource = NonNullable<ResourceDetailsQuery['resourceDetails']>;
type OnlyOfResources = 'platform' | 'commentCount' | 'points';

/** A resource, or a manual, which lacks some of it */
export type ResourceRecord = Omit<Resource, OnlyOfResources | 'category'> &
  Partial<Pick<Resource, OnlyOfResources>> & { category: Maybe<{ name: Maybe<string>; sourceName: Maybe<string> }> };

type ResourceContextValue = {
  resource: ResourceRecord;
  resourceType: ResourceType;
  /** What the page's events say of the resource */
  AE_ScreenParams: ScreenAnalyticsParams;
  onDocumentOpen: () => void;
};

export const [ResourceContextProvider, useResourceContext] = createPageContext<ResourceContextValue>('a loaded resource’s page');

const { screenHorizontalPadding } = platformConfigStore.platformConstants['resource-details'];

export const useSidePadding = (fallback: number) => useScreenOriented(screenHorizontalPadding) ?? fallback;

/** The space beside the texts, as beside the comments below them */
export const TEXT_MARGIN = IS_TABLET_SCREEN ? 48 : 24;

export const rootTestID = 'resource';
