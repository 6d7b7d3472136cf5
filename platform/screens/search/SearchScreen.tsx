/*
 * Searches while the user types: the bar reports the text, `search` hands it to `useSuggestions`,
 * and the callbacks given there set `content`, which decides what stands below the bar. That is
 * either recent and trending terms, suggestions with top results, or a message that nothing was
 * found. The first callback and pressed terms lead to the results screen instead. `searchValue`
 * holds the text last asked for, and `clear` resets it together with the bar, the content and the
 * request.
 */
import { useEffect, useRef, useState } from 'react';
import { LayoutAnimation, View } from 'react-native';
import { useFocusedAE_ScreenViewed } from '@/platform/analytics/screenViews';
import type { ExtendedEntityFragment } from '@/platform/api/operations';
import { withError } from '@/platform/components/errors/ErrorBoundary';
import { Form } from '@/platform/components/form/containers';
import { ErrorInfo } from '@/platform/components/listing/ErrorInfo';
import { colors } from '@/platform/config/assets';
import { getErrorCode } from '@/platform/utils/getErrorCode';
import { useFocusedScreen } from '@/platform/utils/screenFocus';
import { safeQuery } from '@/platform/utils/text';
import { NoSearchResults } from './NoSearchResults';
import { RecentlySearched } from './RecentlySearched';
import { SearchBar, type SearchBarHandle } from './SearchBar';
import { TopResults } from './TopResults';
import { useOpenSearchResults } from './useOpenSearchResults';
import { useSearchingTrends } from './useSearchingTrends';
import { useSuggestions } from './useSuggestions';

/** Milliseconds that the content stays while the answer to a new text is on its way */
const PATIENCE = 500;

const SearchState = { Init: 'init', Suggestions: 'suggestions', NoResults: 'no_results' } as const;

/**
 * Each state carries just the data that its view needs, so suggestions can't linger once the state
 * is another one.
 */
type Content =
  | { state: typeof SearchState.Init }
  | {
      state: typeof SearchState.Suggestions;
      /**
       * At most one of `suggestions` and `autocorrect` is set, and neither when there are only top
       * results.
       */
      suggestions?: readonly string[];
      autocorrect?: readonly string[];
      topResults: readonly ExtendedEntityFragment[];
    }
  | { state: typeof SearchState.NoResults; query: string };

const start: Content = { state: SearchState.Init };

/** Finds anything by a few letters */
function Search() {
  const bar = useRef<SearchBarHandle>(null);
  const { isScreenFocused } = useFocusedScreen();
  const [searchValue, setSearchValue] = useState('');
  const [content, setContent] = useState<Content>(start);
  useFocusedAE_ScreenViewed();

  const trends = useSearchingTrends();
  const openResults = useOpenSearchResults();
  // The callbacks are told apart by position alone, so their order has to match the hook's. In the
  // first, a term without a correction is passed on for both arguments.
  const { getSuggestions, stop, retry, loading, error } = useSuggestions(
    (term, correctedTerm = term) => openResults(correctedTerm, term),
    () => setContent({ state: SearchState.NoResults, query: searchValue }),
    (suggestions, topResults) => setContent({ state: SearchState.Suggestions, suggestions, topResults }),
    (autocorrect, topResults) => setContent({ state: SearchState.Suggestions, autocorrect, topResults }),
    (topResults) => setContent({ state: SearchState.Suggestions, topResults }),
    // What the text before meant says nothing of this one.
    () => setContent(start),
  );
  // An error of the suggestions goes before one of the trends, and only the former comes with a
  // way to retry.
  const failure = error ?? trends.error;

  const search = (text: string, force: boolean) => {
    // When `safeQuery` leaves nothing, the text is dropped, and the content and the last request
    // stay as they are.
    const query = safeQuery(text);
    if (!query) return;
    setSearchValue(query);
    getSuggestions(query, force);
  };
  const clear = () => {
    // Without this, the answer to the old text could still arrive and fill the emptied screen
    // again.
    stop();
    // The bar has its own copy of the text, so resetting `searchValue` alone would leave the
    // letters in the field.
    bar.current?.clear();
    setSearchValue('');
    setContent(start);
  };
  // The term is opened as it stands; `safeQuery` merely decides whether there is anything to
  // search for.
  const openTerm = (term: string) => {
    if (safeQuery(term)) openResults(term);
  };

  const isSlow = useIsSlow(loading, searchValue);
  // The trends count only while their list is on show, so a slow answer to them doesn't hide
  // suggestions.
  const isLoading = isSlow || (content.state === SearchState.Init && trends.loading);
  // Animates the next layout when the kind of content or the loading changes, but not for each new
  // set of suggestions.
  useEffect(() => LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut), [content.state, isLoading]);

  // Suggestions bring a `FlatList` of their own, so the page's scroll view is switched off for
  // them: a list inside a scroll view of the same direction can't render just its visible rows.
  // The bar is asked to take the focus only while there is no searched text, so coming back to
  // suggestions doesn't call for it.
  return (
    <Form.ScrollView
      statusBarParams={{ type: 'black-background', background: colors.primaryWhite }}
      renderStickyHeader={() => (
        <SearchBar
          ref={bar}
          value={searchValue}
          onSearch={search}
          onClear={clear}
          isFocused={isScreenFocused && !searchValue}
          testID="search-bar"
        />
      )}
      stickyHeaderStyle={{ height: 'auto' }}
      useScrollview={content.state !== SearchState.Suggestions}
      loading={isLoading}
      testID="search-screen"
    >
      {content.state === SearchState.Init && (
        <>
          {Boolean(failure) && (
            <View>
              <ErrorInfo errorCode={getErrorCode(failure)} onRetry={error ? retry : undefined} testID="search-suggestions" />
            </View>
          )}
          <RecentlySearched trending={trends.searchTrends ?? []} onLinkPress={openTerm} />
        </>
      )}
      {content.state === SearchState.Suggestions && <TopResults {...content} searchValue={searchValue} onLinkPress={openTerm} />}
      {content.state === SearchState.NoResults && <NoSearchResults query={content.query} />}
    </Form.ScrollView>
  );
}

export const SearchScreen = withError(Search);

/** Whether the user has waited a while since the last change of the text */
function useIsSlow(isLoading: boolean, text: string): boolean {
  // Keeping the text instead of a flag makes the result false as soon as the text changes, even in
  // the render before the effect has cleaned up.
  const [slowText, setSlowText] = useState<string>();
  useEffect(() => {
    if (!isLoading) return;
    // Each new text starts the wait again: with `ro` typed 400 ms after `r`, the timer of `r` is
    // cleared, and `ro` counts as slow 500 ms after it was typed if it is still loading.
    const timer = setTimeout(() => setSlowText(text), PATIENCE);
    return () => {
      clearTimeout(timer);
      setSlowText(undefined);
    };
  }, [isLoading, text]);
  return isLoading && slowText === text;
}
