/*
 * Turns route params into the props of the common list. Title, filter, texts and test id are taken
 * from the route first and then from the page type's entry in listingPages, while toFacets adds
 * the brand and type that the route names. A list without a title or a filter can't be shown, so
 * either lack throws.
 */
import { PageType } from '@/platform/api/generated/schema';
import type { CommonListingProps } from '@/platform/components/listing/CommonListing';
import { EmptyView } from '@/platform/components/listing/EmptyView';
import type { SelectedFacets } from '@/platform/constants/filters';
import { OFFSET } from '@/platform/constants/limits';
import type { ListingParams } from '@/platform/constants/routeParams';
import { NoBookmarks } from '@/platform/screens/library/NoBookmarks';
import { listingPages } from './pageTypes';

/** The list that a route asks for. What the route names itself wins over what its page type gives. */
export function toListing(params: ListingParams, f: (key: string) => string): CommonListingProps {
  const { pageType, filter, hero, defaultFilters } = params;
  // Undefined both when the route names no page type and when the table has no entry for it, as
  // with LibraryListing.
  const page = pageType && listingPages[pageType];
  const filterId = filter?.filterId ?? page?.filterId;
  // The route's title is shown as it is, while the page type's goes through f because it may be a
  // translation key.
  const title = hero?.title || (page && f(page.title));
  if (!title) throw new Error(`No hero for ${pageType}`);
  if (!filterId) throw new Error(`No filter for ${pageType}`);

  const testID = params.testID ?? page?.testID ?? '';
  const emptyText = params.emptyPageText ?? (page?.emptyText && f(page.emptyText));
  // Used when there is no text for the empty list. For other page types this is false, which
  // renders nothing.
  const emptyLibrary = pageType === PageType.LibraryListing && <NoBookmarks testID={`${testID}-noContent`} />;
  // filterId comes after the spread so that the resolved id stands, whereas an offset in the
  // route's filter replaces OFFSET.
  return {
    filter: { offset: OFFSET, ...filter, filterId },
    facets: toFacets(params),
    defaultFilters,
    hero: { pageType: hero?.pageType ?? pageType, title, titleColor: hero?.titleColor || page?.titleColor },
    noContentComponent: emptyText ? <EmptyView title={emptyText} testID={testID} /> : emptyLibrary,
    showSort: page?.showSort,
    refreshEnabled: page?.refreshEnabled,
    testID,
  };
}

function toFacets({ pageType, facets, brandId, typeId }: ListingParams): SelectedFacets | undefined {
  const { brandField, typeField } = (pageType && listingPages[pageType]) || {};
  // Later spreads win: a brandId of '5' replaces a brand facet already in facets instead of
  // joining it. A missing id spreads to nothing, so the least result is an empty object.
  return {
    ...facets,
    ...(brandField && brandId && { [brandField]: [brandId] }),
    ...(typeField && typeId && { [typeField]: [typeId] }),
  };
}
