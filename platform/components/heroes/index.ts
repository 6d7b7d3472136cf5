export { HeroImage } from './HeroImage';
export { fetchHeroImages, heroImagesVar, initHeroImagesStore } from './heroImages';
export { HeroImageTitle } from './HeroImageTitle';
export { LoadingOverlay } from './LoadingOverlay';
export { useHeroImage, useHeroImageWithLoading } from './useHeroImage';
export { taxonomiesHeroImagesVar, useTaxonomiesCollectionHeroImage, useTaxonomiesHeroImage } from './useTaxonomyHeroImage';
