import { renderHook } from '@testing-library/react';
import type { FacetDataFragment } from '@/platform/api/operations';
import { getResourceType } from './details';
import { useFilteredFacets, useStickyFacets } from './facets';

test('the tabs of a landing stay while new ones load', () => {
  const toFacets = (...counts: number[]) =>
    [{ field: 'topics', label: null, items: counts.map((count, index) => ({ id: String(index), count })) }] as FacetDataFragment[];
  const { result, rerender } = renderHook(
    ({ facets, isSticky }: { facets?: FacetDataFragment[]; isSticky: boolean }) => {
      const store = useStickyFacets();
      return useFilteredFacets(facets, 'topics', isSticky ? store : undefined)?.map(({ id }) => id);
    },
    { initialProps: { facets: toFacets(3, 0, 1), isSticky: true } as { facets?: FacetDataFragment[]; isSticky: boolean } },
  );
  expect(result.current).toEqual(['0', '2']);
  rerender({ isSticky: true });
  expect(result.current).toEqual(['0', '2']);
  rerender({ isSticky: false });
  expect(result.current).toBeUndefined();
  rerender({ facets: toFacets(0), isSticky: true });
  expect(result.current).toEqual([]);
});

test.each([
  ['image', { image: {}, video: {} }],
  ['video', { video: {} }],
  ['document', { document: { type: 'File' } }],
  ['default', { document: { type: 'Image' } }],
  ['default', undefined],
] as const)('a resource is shown as %s', (type, first) => {
  expect(getResourceType({ resource: first && [first] })).toBe(type);
});
