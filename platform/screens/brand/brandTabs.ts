import type { BrandLandingQuery } from '@/platform/api/operations';
import { BrandTabKey } from '@/platform/constants/screens';

export type Brand = NonNullable<BrandLandingQuery['brand']>;
export type BrandTab = keyof typeof BrandTabKey | 'additionalContent';

/** The parts that a brand has content for, in their order */
export function getBrandTabs(brand: Brand | null | undefined, f: (key: BrandTabKey) => string): { id: BrandTab; name: string }[] {
  if (!brand) return [];
  const counters = brand.contentTypeCounters;
  // What could not be counted may be there.
  const isCounted = counters !== undefined;
  const has: Record<BrandTab, unknown> = {
    products: !isCounted || counters?.products,
    lessons: !isCounted || counters?.lessons,
    focus: !isCounted || counters?.articles || counters?.videos,
    story: brand.story || brand.gallery,
    resources: !isCounted || counters?.resources,
    additionalContent: brand.additionalContentTitle,
  };
  const nameOf = (id: BrandTab) => (id === 'additionalContent' ? brand.additionalContentTitle! : f(BrandTabKey[id]));
  return (Object.keys(has) as BrandTab[]).filter((id) => has[id]).map((id) => ({ id, name: nameOf(id) }));
}
