import type { BrandLandingQuery } from '@/platform/api/operations';
import { BrandTabKey } from '@/platform/constants/screens';

export type Brand = NonNullable<BrandLandingQuery['brand']>;
export type BrandTab = keyof typeof BrandTabKey | 'additionalContent';

/** The parts that a brand has content for, in their order */
export function getBrandTabs(brand: Brand | null | undefined, f: (key: BrandTabKey) => string): { id: BrandTab; name: string }[] {
  if (!brand) return [];
  const { products, lessons, articles, videos, resources } = brand.contentTypeCounters ?? {};
  const has: Record<BrandTab, unknown> = {
    products,
    lessons,
    focus: articles || videos,
    story: brand.story || brand.gallery,
    resources,
    additionalContent: brand.additionalContentTitle,
  };
  const nameOf = (id: BrandTab) => (id === 'additionalContent' ? brand.additionalContentTitle! : f(BrandTabKey[id]));
  return (Object.keys(has) as BrandTab[]).filter((id) => has[id]).map((id) => ({ id, name: nameOf(id) }));
}
