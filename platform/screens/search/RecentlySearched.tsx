/*
 * Offers terms to start from: the user's own recent ones, which can be cleared, above the trending
 * ones passed in. Both lists hand a pressed term to the same callback.
 */
import { Separator } from '@/platform/components/elementary/Separator';
import { platformConfigStore } from '@/platform/config/store';
import { LinksList } from './LinksList';
import { useRecentlySearched } from './recentlySearched';

const look = platformConfigStore.platformStyles.search['recently-searched'];

type Props = { onLinkPress: (title: string) => void; trending: readonly string[] };

/** What to search for before anything is typed */
export function RecentlySearched({ onLinkPress, trending }: Props) {
  // Clearing empties `recentlySearched`, which takes the first list away along with its separator.
  // The trending list has no such check, so its title shows even without terms.
  const { recentlySearched, clear } = useRecentlySearched();
  return (
    <>
      {recentlySearched.length > 0 && (
        <>
          <LinksList
            items={recentlySearched}
            onLinkPress={onLinkPress}
            headerTitle="search.recently.searched"
            buttonTitle="common.filters.clearAllButton"
            onClearAll={clear}
            testID="search-recently-searched"
          />
          <Separator style={look?.separator} />
        </>
      )}
      <LinksList items={trending} onLinkPress={onLinkPress} headerTitle="search.trending.searches" testID="search-trending-searches" />
    </>
  );
}
