import { CommunityFilters } from '@/platform/constants/filters';
import type { SocialPostsFiltersInput } from '@/platform/api/generated/schema';
import { useCurrentUser } from '@/platform/profile/currentUser';

/** Whose posts the user wants to see. Regions are the places that lie in no other. */
export function useSocialFeedFilters(selected: { id: string; name: string }, tagId?: string): SocialPostsFiltersInput {
  const places = useCurrentUser().currentUser?.location ?? [];
  const idsOf = (isRegion: boolean) => places.filter(({ parent }) => (parent === '0') === isRegion).map(({ id }) => id);
  const isOneOf = (filter: CommunityFilters) => selected.name === filter;
  return {
    location: isOneOf(CommunityFilters.Region) ? idsOf(true) : isOneOf(CommunityFilters.Market) ? idsOf(false) : [],
    userIds: [],
    followingOnly: isOneOf(CommunityFilters.Following),
    tagIds: tagId ? [tagId] : [],
  };
}
