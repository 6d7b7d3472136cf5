import { type ReactNode, useEffect, useState } from 'react';
import { Loading } from '@/platform/components/elementary/Loading';
import { useRequestBrandInfo } from '@/platform/settings/brandInfo';
import { within } from '@/platform/utils/within';

/** Milliseconds that a start waits on a slow network; the answer still counts when it comes later */
const PATIENCE = 5_000;

/** Finds the build's brand before anything asks for its content. */
export function BrandInfoWrapper({ children }: { children: ReactNode }) {
  const requestBrandInfo = useRequestBrandInfo();
  const [isLoading, setLoading] = useState(true);
  useEffect(() => {
    void within(PATIENCE, requestBrandInfo())
      .catch((error: unknown) => console.warn('The brand info comes later', error))
      .then(() => setLoading(false));
  }, [requestBrandInfo]);
  return isLoading ? <Loading testID="brand-info-loading" /> : children;
}
