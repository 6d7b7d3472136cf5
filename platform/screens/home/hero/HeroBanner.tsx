import { useHomeContext } from '../HomeContext';
import { rootTestID } from '../testIds';
import { Banner } from './Banner';

/** What the app wants everybody to see today */
export function HeroBanner() {
  const items = useHomeContext().data?.banners?.items;
  return items ? <Banner items={items} testID={`${rootTestID}-hero-banner`} /> : null;
}
