import { fill2Digit } from '@/platform/utils/text';
import type { TextParams } from './valueRules';

type SelectedTag = { facetId: string; label: string };
type Facet = { field: string; label?: string | null };

/** Numbers the facets in use and the values chosen in each. */
export function formatFilterData(
  selectedTags: readonly SelectedTag[],
  facets: readonly Facet[],
  translate: (key: string) => string | undefined,
): TextParams {
  const params: TextParams = {};
  const facetIds = [...new Set(selectedTags.map(({ facetId }) => facetId))];
  facetIds.forEach((facetId, facetIndex) => {
    const number = fill2Digit(facetIndex + 1);
    const label = facets.find(({ field }) => field === facetId)?.label;
    params[`filter_name${number}`] = (label && translate(label)) || label || facetId;
    selectedTags
      .filter((tag) => tag.facetId === facetId)
      .forEach((tag, index) => {
        params[`filter${number}_selected${fill2Digit(index + 1)}`] = translate(tag.label) || tag.label;
      });
  });
  return params;
}
