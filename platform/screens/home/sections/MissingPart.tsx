import { isNetworkRequestInFlight } from '@apollo/client/utilities';
import { Loading } from '@/platform/components/elementary/Loading';
import { LoadFailure } from '@/platform/components/page/LoadFailure';
import { useHomeContext } from '@/platform/screens/home/HomeContext';
import { rootTestID } from '@/platform/screens/home/testIds';
import type { HomePage } from '@/platform/screens/home/useHomePage';

/** Stands for a part of the page that has no content: it offers another try where it could not be loaded. */
export function MissingPart({ name }: { name: keyof HomePage['data'] }) {
  const { data, getRequest } = useHomeContext();
  const request = getRequest?.(name);
  if (!request || data?.[name] !== undefined) return null;
  const testID = `${rootTestID}-${name}`;
  if (isNetworkRequestInFlight(request.networkStatus)) return <Loading testID={`${testID}-loading`} />;
  return <LoadFailure onRetry={request.refetch} testID={`${testID}-failure`} />;
}
