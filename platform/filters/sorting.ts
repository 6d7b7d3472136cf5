import { SortBy, SortOrder } from '@/platform/api/generated/schema';

const preset = (by: SortBy, dir: SortOrder) => ({ by, dir });

export const sortingRelevant = preset(SortBy.SearchApiRelevance, SortOrder.Desc);
export const sortingNewest = preset(SortBy.Created, SortOrder.Desc);
export const sortingAtoZ = preset(SortBy.Title, SortOrder.Asc);
export const sortingZtoA = preset(SortBy.Title, SortOrder.Desc);
export const sortingFeatured = preset(SortBy.Featured, SortOrder.Desc);
export const sortingLastAdded = preset(SortBy.Created, SortOrder.Desc);
export const sortingPreviouslyAdded = preset(SortBy.Created, SortOrder.Asc);
export const sortingDate = preset(SortBy.Date, SortOrder.Asc);
export const sortingArrangement = preset(SortBy.Arrangement, SortOrder.Asc);
