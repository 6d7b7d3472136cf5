import { useRetailOperationsLandingQuery } from '@/platform/api/operations';

type Section = { meta?: { total: number } | null } | null;

/** Which sections of the retail operations have content */
export function useRetailOperations() {
  const { data, loading, error } = useRetailOperationsLandingQuery({ fetchPolicy: 'cache-and-network' });
  // A section that could not be counted may have content; its own list tells.
  const hasContent = (section?: Section) => Boolean(data) && (section === undefined || Boolean(section?.meta?.total));
  const sections = {
    articles: hasContent(data?.articles),
    videos: hasContent(data?.videos),
    resources: hasContent(data?.resources),
    rsm: hasContent(data?.rsm),
    lessons: hasContent(data?.lessons),
  };
  return { loading, error, ...sections, isNotEmpty: Object.values(sections).includes(true) };
}
