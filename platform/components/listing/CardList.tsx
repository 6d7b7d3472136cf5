import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CardGrid, GRID_SIDE } from '@/platform/components/cards/CardGrid';
import type { CardItem } from '@/platform/components/cards/cardItem';
import { Text } from '@/platform/components/elementary/Text';
import { colors } from '@/platform/config/assets';
import type { Filters } from '@/platform/filters/useFilters';
import type { MessageKey } from '@/platform/translations/messages';
import { useTranslations } from '@/platform/translations/useTranslations';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
import { Categories } from './Categories';
import { FilterButtonsSection } from './FilterButtonsSection';
import { ListingFooter } from './ListingFooter';

type Props = Pick<Filters, 'hasNextPage' | 'loadNextPage'> & {
  /** Items loaded so far */
  items?: readonly CardItem[];
  isLoading: boolean;
  titleKey: MessageKey;
  /** Brand whose pages the cards open */
  brand?: CardItem['brand'];
  showCategories?: boolean;
  showFilters?: boolean;
  showSorting?: boolean;
  noContentComponent?: ReactNode;
  /** Id of the link to the next page in the screen's analytics */
  analyticsID?: string;
  testID?: string;
};

/** The cards of the list around it with its controls, for a part of a page */
export function CardList({
  items = [],
  hasNextPage,
  loadNextPage,
  isLoading,
  titleKey,
  brand,
  showCategories = true,
  showFilters,
  showSorting,
  noContentComponent,
  analyticsID,
  testID = '',
}: Props) {
  const { f } = useTranslations();
  return (
    <>
      <View>
        <Text type="heading-s" accessibilityRole="header" style={styles.title} testID={`${testID}-subtitle`}>
          {f(titleKey)}
        </Text>
        {showCategories && <Categories aeMode="filter" testID={`${testID}-categories`} />}
      </View>
      <View style={styles.body}>
        <FilterButtonsSection showFilters={showFilters} showSorting={showSorting} style={styles.filters} testID={testID} />
        <CardGrid items={items} cardType={IS_TABLET_SCREEN ? 'tertiary' : 'quaternary'} brand={brand} testID={testID} />
        <ListingFooter
          items={items}
          hasNextPage={hasNextPage}
          dataLoading={isLoading}
          loadNextPage={loadNextPage}
          noContentComponent={noContentComponent}
          moreTitleKey="common.lists.loadMore"
          moreAnalyticsID={analyticsID}
          testID={testID}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  title: { textAlign: 'center', marginBottom: 24 },
  body: { paddingHorizontal: GRID_SIDE, backgroundColor: colors.whiteAbsolute },
  filters: { marginHorizontal: -GRID_SIDE },
});
