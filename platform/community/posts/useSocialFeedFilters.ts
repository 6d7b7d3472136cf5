/*
 * Turns the chosen filter into the input for a posts query. Only the region and market filters
 * narrow by place, using the user's own locations; any other choice leaves location empty.
 */
import { CommunityFilters } from '@/platform/constants/filters';
import type { SocialPostsFiltersInput } from '@/platform/api/generated/schema';
import { useCurrentUser } from '@/platform/profile/currentUser';
import { isRegion } from '@/platform/utils/isRegion';

/** Filters for the posts that the user wants to see */
export function useSocialFeedFilters(selected: { id: string; name: string }, tagId?: string): SocialPostsFiltersInput {
  const places = useCurrentUser().currentUser?.location ?? [];
  // With true it keeps the regions, with false the other places.
  const idsOf = (areRegions: boolean) => places.filter((place) => isRegion(place) === areRegions).map(({ id }) => id);
  const isOneOf = (filter: CommunityFilters) => selected.name === filter;
  return {
    location: isOneOf(CommunityFilters.Region) ? idsOf(true) : isOneOf(CommunityFilters.Market) ? idsOf(false) : [],
    userIds: [],
    followingOnly: isOneOf(CommunityFilters.Following),
    tagIds: tagId ? [tagId] : [],
  };
}
