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

/** The product listing's facet key for each type of product tag */
export const productTypeToFacet: Record<string, string> = {
  BathAndBodyType: 'bathbodyType',
  FragranceFamily: 'fragranceFamily',
  FragranceType: 'fragranceType',
  FragranceFlavor: 'fragranceFlavor',
  HaircareType: 'haircareType',
  HairType: 'hairtype',
  HomeType: 'homeType',
  SkincareType: 'skincareType',
  SkinType: 'skintype',
  ConsumerConcern: 'consumerConcern',
  ProductCategory: 'productCategory',
  Collection: 'collection',
  Brand: 'brand',
  PreferredIngredient: 'preferredIngredient',
  WearTime: 'wearTime',
  MakeupType: 'makeupType',
  SkinTone: 'skintone',
  Finish: 'finish',
  Coverage: 'coverage',
  Formulation: 'formulation',
  BrushesAndTools: 'brushesTools',
  FreeOf: 'freeOf',
  Usage: 'usage',
};
