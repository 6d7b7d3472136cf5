/*
 * Renders one found entity as a card, in one type for tablets and another for smaller screens, and
 * builds the row keys that both result lists use.
 */
import type { ExtendedEntityFragment } from '@/platform/api/operations';
import { Card } from '@/platform/components/cards/Card';
import { platformConfigStore } from '@/platform/config/store';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
import { useListingConfigs } from '@/platform/utils/responsive/useListingConfigs';

const invertedColors = platformConfigStore.platformConstants.search['search-results']['card-inverted-colors'];

/** A card in the grid of what was found */
export const FoundCard = ({ item, testID }: { item: ExtendedEntityFragment; testID: string }) => (
  <Card
    type={IS_TABLET_SCREEN ? 'tertiary' : 'quaternary'}
    data={item}
    invertedColors={invertedColors}
    containerStyle={useListingConfigs().listItemStyle}
    testID={testID}
  />
);

/**
 * The index keeps keys distinct when the same uuid turns up twice in a list, as in `a 0` and `a
 * 3`.
 */
export const keyOfFound = ({ uuid }: ExtendedEntityFragment, index: number) => `${uuid} ${index}`;
