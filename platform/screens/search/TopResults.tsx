/*
 * Shows terms to search for and the best finds below them, in one scrolling list. Terms and titles
 * go in as the header of `SearchResults`, so they move along with the cards. Suggestions win over
 * corrected spellings, and a part with nothing to show is left out together with its title.
 */
import { StyleSheet, View } from 'react-native';
import type { ExtendedEntityFragment } from '@/platform/api/operations';
import { Separator } from '@/platform/components/elementary/Separator';
import { Text } from '@/platform/components/elementary/Text';
import { platformConfigStore } from '@/platform/config/store';
import { useTranslations } from '@/platform/translations/useTranslations';
import { useListingConfigs } from '@/platform/utils/responsive/useListingConfigs';
import { SIDE } from './layout';
import { LinksList } from './LinksList';
import { SearchResults } from './SearchResults';

const { platformFonts, platformStyles } = platformConfigStore;
const font = platformFonts.search['top-results'].title;
const { 'links-list': listLook, 'top-results': look } = platformStyles.search;

const SHOWN_SUGGESTIONS = 3;

type Props = {
  topResults?: readonly ExtendedEntityFragment[];
  suggestions?: readonly string[];
  /** Corrected spellings */
  autocorrect?: readonly string[];
  onLinkPress: (title: string) => void;
  /**
   * Stands out in bold within the terms; it doesn't filter them.
   */
  searchValue: string;
};

/** What the typed text may mean, above the best finds */
export function TopResults({ topResults = [], suggestions = [], autocorrect = [], onLinkPress, searchValue }: Props) {
  const { f } = useTranslations();
  const { listOutContentStyle } = useListingConfigs();
  // Picks the terms and their title alike, so the two can't disagree.
  const isSuggesting = suggestions.length > 0;
  // Five suggestions show as the first three. Corrected spellings come in only when there are no
  // suggestions, and they aren't cut.
  const terms = isSuggesting ? suggestions.slice(0, SHOWN_SUGGESTIONS) : autocorrect;

  // Called as a function while `SearchResults` renders, not mounted as a component, so it works
  // with the props of the current render and has no state of its own.
  const renderHeader = () => (
    <View style={listOutContentStyle}>
      {terms.length > 0 && (
        <>
          <LinksList
            items={terms}
            onLinkPress={onLinkPress}
            headerTitle={isSuggesting ? 'search.suggestions' : 'search.spellCheck'}
            searchValue={searchValue}
            testID="search-suggestions"
          />
          <Separator style={look?.separator} />
        </>
      )}
      {topResults.length > 0 && (
        <Text
          type={font}
          color="primary1"
          accessibilityRole="header"
          style={[styles.title, listLook.title]}
          testID="search-top-results-title"
        >
          {f('search.top.results')}
        </Text>
      )}
    </View>
  );
  // The list is there even without finds, since the terms live in its header.
  return <SearchResults items={topResults} renderHeader={renderHeader} testID="top-search-results" />;
}

const styles = StyleSheet.create({ title: { paddingHorizontal: SIDE, paddingVertical: 16 } });
