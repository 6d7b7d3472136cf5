import { StyleSheet, View } from 'react-native';
import { Categories } from './Categories';
import { FilterButtonsSection } from './FilterButtonsSection';
import { type ListingHero, ListingHeaderHero } from './ListingHeaderHero';

type Props = {
  hero: ListingHero;
  heroHeight: number;
  initialCategory?: string;
  isCategoriesReset?: boolean;
  showSorting?: boolean;
  testID?: string;
};

/** What a list opens with: its picture, categories and controls */
export const ListingHeader = ({ hero, heroHeight, initialCategory, isCategoriesReset, showSorting = true, testID = '' }: Props) => (
  <View>
    <ListingHeaderHero hero={hero} heroHeight={heroHeight} testID={testID}>
      <View style={styles.categories}>
        <Categories initialCategory={initialCategory} isReset={isCategoriesReset} aeMode="all" testID={`${testID}-category-`} />
      </View>
    </ListingHeaderHero>
    <FilterButtonsSection showSorting={showSorting} testID={testID} />
  </View>
);

const styles = StyleSheet.create({ categories: { position: 'absolute', bottom: 0, left: 0, right: 0 } });
