/*
 * Passes the banners of the home data to the carousel. An empty list still goes to `Banner`; only
 * a missing one leads to `MissingPart`.
 */
import { useHomeContext } from '@/platform/screens/home/HomeContext';
import { rootTestID } from '@/platform/screens/home/testIds';
import { MissingPart } from '@/platform/screens/home/sections/MissingPart';
import { Banner } from './Banner';

/** What the app wants everybody to see today */
export function HeroBanner() {
  const items = useHomeContext().data?.banners?.items;
  return items ? <Banner items={items} testID={`${rootTestID}-hero-banner`} /> : <MissingPart name="banners" />;
}
